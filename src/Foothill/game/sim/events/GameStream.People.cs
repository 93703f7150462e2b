using static form.GameForm;

namespace form;

/// <content>The town's residents, the people on the campus, and what goes on between them.</content>
internal static partial class GameStream
{
    /// <summary>Names and looks come from the tables, but for the first resident: the player made that one.</summary>
    private static void Residents(StateWalk walk)
    {
        int residents = walk.Rows(ZyuminMax);
        walk.Text(ref ZyuminName[0]);
        walk.Byte(ref ZyuminFace[0]);
        walk.Byte(ref ZyuminBody[0]);
        walk.Byte(ref ZyuminSeibetu[0]);
        for (int i = 0; i < residents; i++)
            Resident(walk, i);
    }

    private static void Resident(StateWalk walk, int i)
    {
        walk.Byte(ref ZyuminEnabled[i]);
        walk.Byte(ref ZyuminHuman[i]);
        walk.Byte(ref ZyuminZikkaDream[i]);
        walk.Byte(ref ZyuminNextYear[i]);
        for (int trait = 0; trait < ZyuminSeikakuLevel[i].Length; trait++)
        {
            walk.Byte(ref ZyuminSeikakuLevel[i][trait]);
            walk.Short(ref ZyuminSeikakuNow[i][trait]);
        }

        walk.Int(ref ZyuminKyuyo[i]);
        walk.Byte(ref ZyuminSyurui[i]);
        if (ZyuminSyurui[i] == PersonKind.Student)
        {
            walk.Bytes(ZyuminZenkaiZyuni[i]);
            walk.Bytes(ZyuminTestTen[i]);
        }

        for (int subject = 0; subject < ZyuminKamokuNow[i].Length; subject++)
        {
            walk.Short(ref ZyuminKamokuNow[i][subject]);
            walk.Short(ref ZyuminKamokuUp[i][subject]);
        }
    }

    private static void Meetings(StateWalk walk)
    {
        for (int i = 0; i < MeetEnabled.Length; i++)
        {
            if (!walk.Slot(ref MeetEnabled[i]))
                continue;
            walk.Int(ref MeetMode[i]);
            walk.Int(ref MeetTime[i]);
            walk.Int(ref MeetFirstTime[i]);
            walk.Int(ref MeetHumanNow[i]);
            walk.Count(ref MeetHumanMax[i], MeetHumanMaxList[i]);
            for (int j = 0; j < MeetHumanMax[i]; j++)
            {
                walk.Short(ref MeetHumanNowList[i][j]);
                walk.Short(ref MeetHumanMaxList[i][j]);
            }

            walk.Int(ref MeetPointX[i]);
            walk.Int(ref MeetPointY[i]);
            walk.Int(ref MeetNextKigae[i]);
        }
    }

    private static void Persons(StateWalk walk)
    {
        walk.Count(ref HumanMax, HumanEnabled);
        walk.Int(ref HumanIndex);
        for (int i = 0; i < HumanMax; i++)
        {
            if (!walk.Slot(ref HumanEnabled[i]))
                continue;
            Whereabouts(walk, i);
            Doings(walk, i);
            Route(walk, i);
            walk.Byte(ref HumanClass[i]);
            walk.Int(ref HumanRoadCancel[i]);
            walk.Byte(ref HumanNinki[i]);
            if (HumanSyurui[i] == PersonKind.Student)
                Career(walk, i);
        }
    }

    private static void Whereabouts(StateWalk walk, int i)
    {
        walk.Short(ref HumanDegree[i]);
        walk.Short(ref HumanWalkLong[i]);
        walk.Short(ref HumanGoalLong[i]);
        walk.Int(ref HumanTime[i]);
        walk.Short(ref HumanStop[i]);
        walk.Byte(ref HumanAnime[i]);
        walk.Byte(ref HumanTempAnime[i]);
        walk.Byte(ref HumanFriendMax[i]);
        walk.Byte(ref HumanGoTime[i]);
        walk.Short(ref HumanX[i]);
        walk.Short(ref HumanY[i]);
        walk.Short(ref HumanHome[i]);
        walk.Short(ref HumanBill[i]);
        walk.Short(ref HumanGoKentiku[i]);
        walk.Short(ref HumanNextFuki[i]);
        walk.Byte(ref HumanMode[i]);
        walk.Short(ref HumanBackTime[i]);
        walk.Byte(ref HumanStudyLock[i]);
        walk.Byte(ref HumanFireNow[i]);
        walk.Int(ref HumanChokin[i]);
        walk.Byte(ref HumanBillWaitCount[i]);
        walk.Short(ref HumanBillMax[i]);
    }

    private static void Doings(StateWalk walk, int i)
    {
        walk.Short(ref HumanZyumin[i]);
        walk.Byte(ref HumanFace[i]);
        walk.Byte(ref HumanKigae[i]);
        walk.Byte(ref HumanSisterDay[i]);
        walk.Byte(ref HumanSisterIndex[i]);
        walk.Byte(ref HumanZatudanMode[i]);
        walk.Short(ref HumanZatudanTime[i]);
        walk.Short(ref HumanZatudanHuman[i]);
        walk.Short(ref HumanObjec[i]);
        walk.Int(ref HumanTanka[i]);
        walk.Bytes(HumanByte[i]);
        walk.Shorts(HumanData[i]);
        walk.Bytes(HumanDayAction[i]);
        walk.Bytes(HumanMonthAction[i]);
        walk.Byte(ref HumanStatus[i]);
        walk.Byte(ref HumanZisyuMode[i]);
        walk.Short(ref HumanBenkyo[i]);
        walk.Short(ref HumanUndo[i]);
        walk.Byte(ref HumanMeetHost[i]);
        walk.Short(ref HumanGoMeet[i]);
        walk.Short(ref HumanMeetWait[i]);
        walk.Byte(ref HumanSyurui[i]);
    }

    private static void Route(StateWalk walk, int i)
    {
        walk.Byte(ref HumanPNow[i]);
        walk.Byte(ref HumanNarabuLock[i]);
        walk.Short(ref HumanNarabuIndex[i]);
        walk.Byte(ref HumanNarabuDirec[i]);
        walk.Byte(ref HumanNarabuNon[i]);
        walk.Short(ref HumanLastPX[i]);
        walk.Short(ref HumanLastPY[i]);
        walk.Count(ref HumanPMax[i], HumanPX[i]);
        for (int j = 0; j < HumanPMax[i]; j++)
        {
            walk.Int(ref HumanPX[i][j]);
            walk.Int(ref HumanPY[i][j]);
        }

        walk.Short(ref HumanZX[i]);
        walk.Short(ref HumanZY[i]);
    }

    private static void Career(StateWalk walk, int i)
    {
        walk.Byte(ref HumanDream[i]);
        walk.Byte(ref HumanZenkaiDreamDay[i]);
        walk.Byte(ref HumanType[i]);
        walk.Int(ref HumanRndm100[i]);
        walk.Byte(ref HumanGokakuDream[i]);
    }

    /// <summary>Between students only. It comes after all people, so that the reader knows who they are.</summary>
    private static void Friendships(StateWalk walk)
    {
        for (int i = 0; i < HumanMax; i++)
        {
            if (!People.IsStudent(i))
                continue;
            for (int j = 0; j < HumanMax; j++)
            {
                if (j != i && People.IsStudent(j))
                    walk.Byte(ref HumanFriend[i][j]);
            }
        }
    }
}
