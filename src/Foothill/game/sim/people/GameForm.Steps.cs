namespace form;

/// <summary>Small operations on people that walking, events and building share.</summary>
public partial class GameForm
{
    /// <summary>Ends whatever the person does and puts it outside, at the main gate, unseen.</summary>
    public static void BackToHome(int t)
    {
        if (Config.PRINT && HumanZyumin[t] >= 0)
            Print(LT("<0> 強制送還", ZyuminName[HumanZyumin[t]]));
        if (HumanSyurui[t] == PersonKind.Teacher && HumanBill[t] >= 0)
            Teaching.BreakOff(t, HumanBill[t]);
        CallHumanNarabuUp(t);

        HumanBill[t] = -1;
        HumanMode[t] = PersonMode.Idle;
        HumanTime[t] = 0;
        People.StandAtGate(t);
        HumanLastPX[t] = HumanLastPY[t] = HumanZX[t] = HumanZY[t] = 0;
        HumanStop[t] = HumanMeetWait[t] = HumanBackTime[t] = HumanBillMax[t] = HumanWalkLong[t] = 0;
        HumanNarabuIndex[t] = HumanNextFuki[t] = 0;
        HumanMeetHost[t] = HumanStudyLock[t] = HumanBillWaitCount[t] = HumanNarabuNon[t] = 0;
        HumanStatus[t] = PersonStatus.AtHome;
        HumanRoadCancel[t] = 0;
        HumanGoMeet[t] = -1;
        ObjecVisible[HumanObjec[t]] = 0;
    }

    /// <summary>Gives back the person's claim on its facility, and the queue there moves up.</summary>
    public static void CallHumanNarabuUp(int THumanIndex)
    {
        if (HumanBill[THumanIndex] >= 0)
            WaitingLine.Leave(THumanIndex);
        HumanZX[THumanIndex] = 0;
        HumanZY[THumanIndex] = 0;
    }

    /// <summary>The direction from the first point to the second in degrees: 0 right, 90 up the screen. It goes in the steps of
    /// a small table.</summary>
    public static int Atan2(int tx1, int ty1, int tx2, int ty2)
    {
        int dx = tx2 - tx1, dy = ty2 - ty1;
        int longer = Math.Max(Math.Abs(dx), Math.Abs(dy));
        if (longer == 0)
            return 0;

        int up = -15 * dy / longer, right = 15 * dx / longer;
        int angle = atantbl[Math.Abs(up)][Math.Abs(right)] * 360 / 4096;
        return (up >= 0, right >= 0) switch
        {
            (true, true) => angle,
            (true, false) => 180 - angle,
            (false, false) => 180 + angle,
            (false, true) => 360 - angle,
        } % 360;
    }

    /// <summary>Counts everybody's friends anew.</summary>
    public static void CheckFriend()
    {
        for (int i = 0; i < HumanMax; i++)
        {
            int friends = 0;
            for (int j = 0; j < HumanMax; j++)
            {
                if (j != i && HumanEnabled[i] > 0 && HumanEnabled[j] > 0 && HumanFriend[i][j] > 0)
                    friends++;
            }

            HumanFriendMax[i] = (sbyte)friends;
        }
    }

    /// <summary>A distance in which steps down the screen count one and a half times.</summary>
    public static int Distan(int tx1, int ty1, int tx2, int ty2) =>
        Math.Abs(tx2 - tx1) + Math.Abs(ty2 - ty1) * 150 / 100;
}
