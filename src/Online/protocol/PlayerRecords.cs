namespace online;

// The parts of LarkinPlayerData.

public class PlayerBasicData
{
    public string Name = "", AvatarName = "", FleetName = "";
    public int Gender;
    public string GenderName = "";
    public int CountryID;
    public string CountryName = "";
    public int CampID;
    public string CampName = "";
    public long CurrentExp, PreCurrentExp, NextLevelExp;
    public int LevelRole;
}

public class PlayerWealthData
{
    public int BossBattleCash, ArmyCash, PVPCash, ConveyCash, Money, PreMoney, GoldIngot;
    public int Oil, PreOil, MaxOil;
    public int AlterationValue, PreTechnologyValue, TechnologyValue, TechnologyLevel, PlayerLevel;
    public int i_oil, i_metal, i_tin, MaxStorageOil, MaxStorageMetal, MaxStorageTin;
    public int Gain_Oil_1, Gain_Oil_2, Gain_Oil_3, Gain_Oil_4;
    public int Gain_Metal_1, Gain_Metal_2, Gain_Metal_3, Gain_Metal_4;
    public int Gain_Tin_1, Gain_Tin_2, Gain_Tin_3, Gain_Tin_4;
    public int Gained_Oil, Gained_Metal, Gained_Tin;
}

public class PlayerVipData
{
    /// <summary>-1 until the server has told.</summary>
    public int Level = -1;

    /// <summary>How far the player has come towards the next level.</summary>
    public readonly int[] Progress = new int[5];
}

/// <summary>Which parts of a game are open to the player.</summary>
public class PlayerModelData
{
    public readonly Dictionary<int, PlayerModelNode> ModelData = [];

    public void SetModelNode(int id, bool open)
    {
        ModelData.TryAdd(id, new PlayerModelNode { ModelID = id });
        ModelData[id].Open = open;
    }

    public bool isModelOpen(int id) => ModelData.GetValueOrDefault(id) is { Open: true };
}

public class PlayerModelNode
{
    public int ModelID;
    public bool Open;
}

public enum EN_PlayerGetGameEvent_Type { EventPlayerLog = 1, EventWorldLog }

/// <summary>A log of events, by their numbers.</summary>
public class PlayerEventData
{
    public EN_PlayerGetGameEvent_Type eventType = EN_PlayerGetGameEvent_Type.EventPlayerLog;
    public readonly Dictionary<int, string> eventContent = [];
    public int minNum, maxNum;
}

/// <summary>A letter from the game server, perhaps with gifts.</summary>
public class Mail(long mailId = 0)
{
    public readonly List<MailAwardItem> MailItemList = [];

    public string Avatar { get; set; } = "";
    public long MailID { get; set; } = mailId;
    public int MailType { get; set; }
    public bool IsHaveItem { get; set; }
    public bool IsRead { get; set; }
    public string Name { get; set; } = "";
    public string Text { get; set; } = "";
    public long SendTime { get; set; }
}

public class MailAwardItem
{
    public int nLogicID, nItemAmount;
}
