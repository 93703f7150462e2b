namespace form;

/// <summary>Residents of the town come to the school and leave it. A resident's state is 2 while it may come, 3 at the school and
/// 4 once it has left.</summary>
public partial class GameForm
{
    private const int CanCome = 2, IsAtSchool = 3, HasLeft = 4;

    private const int NewestPupil = 29;  // in EventCall

    /// <summary>Enrols a resident, or one chosen by the wanted share of boys when <paramref name="TZyuminIndex"/> is below 0, in
    /// the first class of the school year (from 0) with a free seat. Answers the person's slot, -1 when nobody came.</summary>
    public static int CallNyugakuZyumin(int TZyuminIndex, int TGakunen)
    {
        var resident = TZyuminIndex < 0 ? ChooseNewPupil(TGakunen) : IsCandidate(TZyuminIndex) ? TZyuminIndex : -1;
        var classroom = ClassroomWithSeat(TGakunen);
        var person = -1;
        if (resident >= 0 && classroom >= 0)
        {
            Print($"{BillName[classroom]} {BillClass[classroom]} へ人の追加を実行");
            person = AddHuman(ZyuminPoint[resident], PersonKindPupil, 0, BillClass[classroom]);
        }

        if (resident < 0)
            Print("住民が見つからず");
        if (classroom < 0)
            Print("クラスが見つからず");
        return person;
    }

    /// <summary>Brings a person to the school: the resident with id <paramref name="TZyuminPoint"/>, or below 0 a visitor.
    /// <paramref name="TSyurui"/>: 0 pupil, 1 teacher, 2 visitor. Pupils go to class <paramref name="TClass"/>, teachers to the
    /// staff room <paramref name="THome"/>. Answers the person's slot, -1 when nobody came.</summary>
    public static int AddHuman(int TZyuminPoint, int TSyurui, int THome, int TClass)
    {
        var resident = TZyuminPoint >= 0 ? ZyuminPointIndex[TZyuminPoint] : -1;
        ObjecIndex = Array.IndexOf(ObjecEnabled, (sbyte)0);
        ObjecGenkai = ObjecIndex < 0 ? 1 : 0;
        HumanIndex = Array.IndexOf(HumanEnabled, (sbyte)0);
        if (ObjecIndex < 0 || HumanIndex < 0 || resident >= 0 && ZyuminEnabled[resident] != CanCome)
        {
            if (resident >= 0)
                Print(LT("<0> 追加失敗", ZyuminName[resident]));
            return -1;
        }

        int person = HumanIndex, figure = ObjecIndex;
        if (resident >= 0)
        {
            ZyuminEnabled[resident] = IsAtSchool;
            ZyuminHuman[resident] = (sbyte)person;
            HumanZyumin[person] = (short)resident;
            Array.Clear(ZyuminZenkaiZyuni[resident]);
            Array.Fill(ZyuminTestTen[resident], (sbyte)-1);
        }

        ClearPerson(person);
        HumanEnabled[person] = 1;
        HumanChokin[person] = 3000;
        HumanSyurui[person] = (sbyte)TSyurui;
        HumanHome[person] = (short)THome;
        HumanFace[person] = (sbyte)ZyuminFace[Math.Max((int)HumanZyumin[person], 0)];
        StandAtGate(person);

        HumanObjec[person] = (short)figure;
        ObjecHuman[figure] = (short)person;
        if (TClass >= 0)
            ObjecVisible[figure] = 0;

        if (TSyurui == PersonKindPupil && TClass >= 0)
        {
            SyozokuHuman(person, TClass);
            EventCall[NewestPupil] = person;
        }
        else if (TSyurui == PersonKindTeacher)
        {
            SeatTeacher(person, THome);
        }

        ObjecEnabled[figure] = 1;
        ObjecSY[figure] = 28;
        ObjecSyurui[figure] = 0;
        ObjecMax = Math.Max(ObjecMax, figure + 1);
        ObjecRefresh = 1;
        HumanMax = Math.Max(HumanMax, person + 1);
        return person;
    }

    /// <summary>Gives a pupil the first free seat of a class. The old seat stays the caller's to free.</summary>
    public static void SyozokuHuman(int THumanIndex, int TClass)
    {
        var classroom = ClassroomWithSeat(TClass, out var seat);
        if (classroom < 0)
        {
            Print(LT("<0> 所属失敗", ZyuminName[HumanZyumin[THumanIndex]]));
            return;
        }
        HumanClass[THumanIndex] = (sbyte)TClass;
        BillHuman[classroom][seat] = (short)THumanIndex;
        HumanHome[THumanIndex] = (short)classroom;
    }

    /// <summary>Takes a person out of the school. A pupil may come back after years, a teacher at once.</summary>
    public static void DelHuman(int THumanIndex)
    {
        var person = THumanIndex;
        BackToHome(person);
        FreeSeats(person);
        EndStudyAbroad(person);
        if (PointerMode == 2 && PointerHuman == person)
            PointerMode = 0;

        var figure = HumanObjec[person];
        FreeObject(figure);
        ObjecHuman[figure] = -1;
        ForgetFriends(person);
        CheckFriend();

        if (HumanSyurui[person] is PersonKindPupil or PersonKindTeacher)
        {
            var resident = HumanZyumin[person];
            var isPupil = HumanSyurui[person] == PersonKindPupil;
            ZyuminHuman[resident] = -1;
            ZyuminEnabled[resident] = (sbyte)(isPupil ? HasLeft : CanCome);
            ZyuminNextYear[resident] = (sbyte)(isPupil ? 6 : 0);
        }

        HumanEnabled[person] = 0;
        HumanMode[person] = 0;
        HumanStop[person] = 0;
        ObjecRefresh = 1;
    }

    /// <summary>Every value but the path, which the first walk sets.</summary>
    private static void ClearPerson(int person)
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
        HumanData[person][3] = -1;
        ForgetFriends(person);
    }

    private static void ForgetFriends(int person)
    {
        for (var i = 0; i < HumanMax; i++)
        {
            HumanFriend[person][i] = 0;
            HumanFriend[i][person] = 0;
        }
    }

    /// <summary>A teacher without a seat is added all the same, and the player told.</summary>
    private static void SeatTeacher(int person, int staffRoom)
    {
        var seat = FreeSeat(staffRoom);
        if (seat < 0)
        {
            Dialog.Ask(Dialog.DIALOG_INFO, "エラー", "教員追加失敗");
            return;
        }
        BillHuman[staffRoom][seat] = (short)person;
        HumanHome[person] = (short)staffRoom;
    }

    private static void FreeSeats(int person)
    {
        if (HumanHome[person] < 0)
            return;
        var seats = BillHuman[HumanHome[person]];
        for (var seat = 0; seat < seats.Length; seat++)
        {
            if (seats[seat] == person)
                seats[seat] = -1;
        }
    }

    private static void EndStudyAbroad(int person)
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
