using static form.GameForm;
using static moriv.vanta.util.Language;

namespace form;

/// <summary>The steps by which a person joins the school and leaves it.</summary>
internal static class Enrolment
{
    /// <summary>Every value but the path, which the first walk sets.</summary>
    public static void ClearPerson(int person)
    {
        HumanStop[person] = HumanMeetWait[person] = HumanNextFuki[person] = HumanBenkyo[person] = HumanUndo[person] = 0;
        HumanGoalLong[person] = HumanZX[person] = HumanZY[person] = HumanDegree[person] = HumanWalkLong[person] = 0;
        HumanNarabuIndex[person] = HumanZatudanTime[person] = HumanZatudanHuman[person] = 0;
        HumanLastPX[person] = HumanLastPY[person] = 0;
        HumanMeetHost[person] = HumanStatus[person] = HumanStudyLock[person] = HumanTempAnime[person] = 0;
        HumanFriendMax[person] = HumanGoTime[person] = HumanZisyuMode[person] = HumanFireNow[person] = 0;
        HumanZatudanMode[person] = HumanBillWaitCount[person] = HumanNarabuNon[person] = HumanNinki[person] = 0;
        HumanDream[person] = HumanZenkaiDreamDay[person] = HumanType[person] = HumanClass[person] = 0;
        HumanGokakuDream[person] = HumanPNow[person] = HumanNarabuLock[person] = HumanNarabuDirec[person] = 0;
        HumanKigae[person] = HumanSisterDay[person] = HumanSisterIndex[person] = 0;
        HumanTime[person] = HumanRndm100[person] = HumanTanka[person] = HumanRoadCancel[person] = 0;
        HumanGoMeet[person] = HumanGoKentiku[person] = HumanBill[person] = -1;
        HumanBillMax[person] = 1;

        Array.Clear(HumanByte[person]);
        Array.Clear(HumanData[person]);
        Array.Clear(HumanDayAction[person]);
        Array.Clear(HumanMonthAction[person]);
        HumanData[person][PersonData.LastOffer] = -1;
        ForgetFriends(person);
    }

    public static void ForgetFriends(int person)
    {
        for (int i = 0; i < HumanMax; i++)
        {
            HumanFriend[person][i] = 0;
            HumanFriend[i][person] = 0;
        }
    }

    /// <summary>A teacher without a seat is added all the same, and waits for one as those do whose room is gone.
    /// </summary>
    public static void SeatTeacher(int person, int staffRoom)
    {
        int seat = Facilities.FreeSeat(staffRoom);
        if (seat < 0)
        {
            HumanHome[person] = -1;
            AddMessage(1, 0, LT("教員追加失敗"));
            return;
        }

        BillHuman[staffRoom][seat] = (short)person;
        HumanHome[person] = (short)staffRoom;
    }

    public static void FreeSeats(int person)
    {
        if (HumanHome[person] < 0)
            return;
        short[] seats = BillHuman[HumanHome[person]];
        for (int seat = 0; seat < seats.Length; seat++)
        {
            if (seats[seat] == person)
                seats[seat] = -1;
        }
    }

    public static void EndStudyAbroad(int person)
    {
        if (HumanSisterDay[person] > 0)
            HumanSisterDay[person] = HumanSisterIndex[person] = 0;
        if (SisterGoDayNow <= 0 || SisterGoHuman != person)
            return;
        Print("ｴﾗｰ 留学がキャンセルされました");
        SisterGoDayNow = SisterGoDayMax = SisterGoIndex = 0;
        SisterGoHuman = 0;
    }
}
