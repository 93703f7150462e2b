using Engine.Scenes;
using qvm;

namespace online;

public enum UserDeviceMode { Android, Apple }

/// <summary>The player as the servers know them. The record is the publisher's for all of their games: this one fills in the
/// account, the server and the time, and leaves the rest as it begins.</summary>
public class LarkinPlayerData
{
    /// <summary>The account's id from the proof on, the role's once the game server is entered.</summary>
    public long PlayerID;

    /// <summary>A secret: never log or show it.</summary>
    public string SessionKey = "";

    public string ServerVersion = "";
    public string PresentServerID = "", PresentServerName = "", PresentPlayerName = "";
    public int PresentServerPort, PresentPlayerLv;
    public string PresentPlayerIcon = "";
    public bool isNeedBackToMain;
    public UserDeviceMode DeviceMode;
    public string ResVersion = "";
    public int ResNode, PortID;

    // The guild.
    public bool isJoinCustomSociaty;
    public int SociatyID;
    public bool isSociatyLeader;

    public PlayerBasicData BasicData = new();

    /// <summary>Without one the player owns nothing.</summary>
    public PlayerWealthData? WealthData;

    public PlayerVipData VipData = new();
    public PlayerModelData MPlayerModelOpenData = new();
    public List<int> DoubleEXPList = [], DoubleDropList = [];
    public int PlayerShipCount, PlayerMaxUpgradingBuildingCount, PlayerFlagShipID, RestChangeNameTimes;

    /// <summary>The server's time in seconds when the program started.</summary>
    public long Fixedtime;

    public long FixedServerTime;

    // Recruiting and activities.
    public int GeneralCardPos = 2;
    public bool isFirstRefresh = true, isRefreshSuccess, isRecruitSuccess, isShipBuilded;
    public int generalCRefreshTime, generalSRefreshTime, generalSeniorTimes;
    public bool isCanTrain = true, isNeedCountPlayerGamingTime;
    public int curCountingGamingTimeActivityID = -1;
    public bool isSendAskActivityMessage, isLevelUpInCopy;
    public string fightTacticsStr = "";

    public PlayerEventData MPlayerWorldEventData = new(), MPlayerLifeEventData = new();

    // The arena and the day's rewards.
    public int RankingBattleNum;
    public long RankingRewardReciveTime;
    public int RewardArenaHonor, RewardArenaMoney, RoleRanking;
    public long RankingBattleCD;
    public int TodayBuyBattleNum, TodayBuyBattleNumMax, RoleBestRanking;
    public bool isCanReceiveArenaReward, isCanReceiveDailyMoneyReward, isCanReceiveDailyOilReward;

    public static LarkinPlayerData Current => Globals.Instance.MGameDataManager.MActorData;

    public long FixedtimeNow
    {
        get => Fixedtime;
        set => Fixedtime = value;
    }

    public int Gold => WealthData?.GoldIngot ?? 0;

    private int Silver => WealthData?.Money ?? 0;

    public void UpdateFromServerData(Player_Role role) =>
        (Fixedtime, PlayerID, DeviceMode) = (role.currTime - (long)Scene.RealTime, role.roleId, UserDeviceMode.Android);

    /// <summary>Seconds from the server's present until a time of its clock; negative when that has passed.</summary>
    public int GetTime(int timePoint) => unchecked(timePoint - (int)Scene.RealTime - (int)Fixedtime);

    public bool GetSilverResult(int silver, int unused) => Silver >= silver;

    public bool GetCoinResult(int coin) => Gold >= coin;

    public string GetMoneyFormattedText() => HelpUtil.GetMoneyFormattedText(Silver);

    /// <summary>Adds a line to one of the two logs, under its next number.</summary>
    public void UpdatePlayerWorldEventData(EN_PlayerGetGameEvent_Type type, string content)
    {
        PlayerEventData? log = type switch
        {
            EN_PlayerGetGameEvent_Type.EventWorldLog  => MPlayerWorldEventData,
            EN_PlayerGetGameEvent_Type.EventPlayerLog => MPlayerLifeEventData,
            _                                         => null,
        };
        log?.eventContent.TryAdd(++log.maxNum, content);
    }

    public class WarshipAttributeBase
    {
        public int ShipLife, ShipDefence, ShipAttack;

        public int ShipPower => ShipLife + (ShipDefence + ShipAttack) * 4;
    }
}
