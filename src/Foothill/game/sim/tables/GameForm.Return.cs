/*
 * Resets the static state of a school in place before the title comes back. Backtitle calls one
 * private method per group of fields, and these hand their arrays to the two Clear overloads at
 * the bottom, one for flat columns and one for jagged tables. Arrays are emptied, not replaced, so
 * their lengths and references to them stay valid. A field that no method here names keeps its
 * value, which is how the player's lasting achievements survive.
 */
namespace form;

/// <summary>The way back from a school to the title. What the player achieved stays: records, uniforms, known combinations,
/// levels and visits of facility types, cleared maps. Texts and fixed columns of the tables come anew with the build that must
/// follow.</summary>
public partial class GameForm
{
    /// <summary>Clears the school. <see cref="NewGamePara"/> has to run before the next one starts.</summary>
    public static void Backtitle()
    {
        // The calls may run in any order, since each resets its own fields and reads no value that
        // another writes. New state of a school needs a line in one of them, or it carries over
        // into the next school unless the build sets it.
        ClearTitleScreen();
        ClearSchoolRecords();
        ClearSchoolYear();
        ClearEventsAndMoney();
        ClearNotices();
        ClearMap();
        ClearFacilities();
        ClearTownsfolk();
        ClearMeetings();
        ClearPeople();
        ClearObjects();
    }

    private static void ClearTitleScreen()
    {
        TitleTime = TitleCMTime = TitleMenuTime = 0;
        // Starts at 600, not 0, so it can't join the chain above.
        TitleStringY = 600;
        Clear(TitleSakuraX, TitleSakuraY, TitleSakuraPowerX, TitleSakuraPowerY, TitleSakuraTime, TitleSakuraOmote);
        Clear(TitleHumanTime, TitleHumanX, TitleHumanY, TitleHumanMode, TitleHumanAnime, TitleHumanFace, TitleHumanBody);
    }

    private static void ClearSchoolRecords()
    {
        Clear(MenuZenkaiY, MenuNew);
        MenuSubY = 0;
        SchoolName = "";
        TimeDay = 0;
        GameClear = GameSpeed = SetDrawAlpha = SetDrawWall = PointingDevicePower = MapFieldIndex = 0;
        Clear(ReportPoint, ReportMaxPoint);

        // The first uniforms, and the first face and uniform in the window for a new school.
        SeifukuKigae[0][0] = 0;
        // Row 1 starts at 1, so a Clear of the table would not do: it would give both rows 0 and
        // also wipe the other entries, which stay here.
        SeifukuKigae[1][0] = 1;
        Clear(SetSeifukuIndex);
        SetFaceIndex = 0;

        Clear(SchoolKamokuTest);
        Clear(SchoolSeiseki, SchoolRank, SchoolData, SchoolSeitoMax, SchoolClassMax);
        SchoolMaxRank = SchoolZenkaiRank = SchoolKenMax = SchoolBoy = SchoolSotugyoMax = 0;
        SchoolStar = 0;
        SchoolKakoNinki = 0;
        Clear(SchoolNinki);
        Clear(SenmonPointList);
        SchoolZenkaiGokakuPer = SchoolFireMax = 0;
    }

    private static void ClearSchoolYear()
    {
        CalenListMax = CalenIndex = GyouziMax = 0;
        // CalenEnabled has to be 0 before the calendar is built again. AddCalen takes the first
        // free slot and BuildSchoolEvents empties none, so its 17 rows would pile up and the
        // eighth build would run out of the 128 slots.
        Clear(CalenList, CalenEnabled, CalenDay, CalenRest);
        ZyugyoMax = ZyugyoZikkoIndex = ZyugyoZikkoHuman = 0;
        Clear(ZyugyoEnabled, ZyugyoKaisai);
        // BuildTasks resets KadaiMax itself but leaves KadaiChosenMax alone, so the count of
        // challenges goes back to 0 here.
        KadaiMax = KadaiChosenMax = 0;
        Clear(KadaiEnabled, KadaiLevelNow, KadaiLevelMax);

        GakuenMode = GakuenTeacherMode = GakuenSeason = GakuenDayTimeNow = GakuenBillKoumon = GakuenBillTeacher = 0;
        Clear(GakuenMonth, GakuenFukiTalk);
        KenkyuMode = KenkyuIndex = KenkyuNow = KenkyuMax = 0;
        Clear(KenkyuPoint, KenkyuZenkaiPoint);
    }

    private static void ClearEventsAndMoney()
    {
        Clear(HelpTalk, NewsTalk);
        Clear(EventCall, EventDayCall, EventMonthCall, EventYearCall, EventMode, EventTemp, EventTemp2, TenkoList);
        EventMax = 0;
        Shikin = ZenkaiShikin = 0;
        // This table is one level deeper than the Clear overload for rows expects. Passing it
        // whole would set its innermost arrays to null instead of zeroing their numbers.
        foreach (int[][] kind in SyusiList)
            Clear(kind);
    }

    private static void ClearNotices()
    {
        Clear(MessageTime);
        TargetBoxTime = TimeBarTime = ReportTime = 0;
    }

    private static void ClearMap()
    {
        // 0 is a valid index, so these take -1 to point at nothing.
        PointerHuman = PointerBill = MarkedX = MarkedY = -1;
        MarkTime = 0;
        CameraX = CameraY = CameraZenkaiX = CameraZenkaiY = HosokuTime = 0;
        PointX = PointY = PointerMode = PointerIndex = PointerTime = 0;
        PointerX = PointerY = PointerZenkaiX = PointerZenkaiY = 0;
        MapMaxX = MapMaxY = 0;
        Clear(MapIndex);
        Clear(MapData);
        Clear(MapTakasa);
    }

    private static void ClearFacilities()
    {
        KentikuMax = 0;
        Clear(KentikuEnabled, KentikuBillMax, KentikuNumber, KentikuRieki, KentikuSyukaku, KentikuUse, KaishaPListNew);

        BillMax = BillIndex = 0;
        // Array.Clear would leave null in a string array; the fill keeps each name an empty
        // string.
        Array.Fill(BillName, "");
        Clear(BillEnabled, BillPointX, BillPointY, BillTime, BillRieki, BillNumber, BillKentiku, BillObjec, BillInNow, BillInMax,
            BillKouzi, BillWaitMax, BillRaikyaku, BillKadai, BillMast, BillPlusObjecMax, BillGraph, BillSeichoNow, BillSeichoMax,
            BillDayTeacher, BillClass, BillGoBack, BillKaburi, BillPlantStep, BillPlantIndex, BillPlantTime, BillPlantNedan,
            BillPlantMost);
        Clear(BillPlusObjec);
        Clear(BillSenmon);
        Clear(BillPlantKakoIndex);
        Clear(BillPlantKakoNedan);
        Clear(BillHuman);
    }

    private static void ClearTownsfolk()
    {
        PlantMax = DreamMax = OfferMax = SisterMax = 0;
        Clear(PlantEnabled, DreamEnabled, DreamOB, DreamZyumin, OfferEnabled, SisterEnabled, SisterStarNow);
        SisterGoDayNow = SisterGoDayMax = 0;
        SisterGoIndex = 0;
        SisterGoHuman = 0;
        SisterGoRndm100 = 0;

        ZyuminMax = 0;
        // Only slot 0 of these four columns is reset. The other slots keep their old values, while
        // ZyuminEnabled below goes to 0 in all slots.
        ZyuminName[0] = "";
        ZyuminFace[0] = 0;
        ZyuminBody[0] = 0;
        ZyuminSeibetu[0] = 0;
        Clear(ZyuminEnabled, ZyuminHuman, ZyuminZikkaDream, ZyuminNextYear, ZyuminKyuyo, ZyuminSyurui);
        Clear(ZyuminSeikakuLevel);
        Clear(ZyuminSeikakuNow);
        Clear(ZyuminZenkaiZyuni);
        Clear(ZyuminTestTen);
        Clear(ZyuminKamokuNow);
        Clear(ZyuminKamokuUp);
    }

    private static void ClearMeetings()
    {
        Clear(MeetEnabled, MeetMode, MeetTime, MeetFirstTime, MeetHumanNow, MeetHumanMax, MeetPointX, MeetPointY, MeetNextKigae);
        Clear(MeetHumanNowList);
        Clear(MeetHumanMaxList);
    }

    private static void ClearPeople()
    {
        HumanMax = HumanIndex = 0;
        // Only flat columns belong in this list. A jagged table added to it would lose its rows,
        // so it needs a call of its own.
        Clear(HumanEnabled, HumanDegree, HumanWalkLong, HumanGoalLong, HumanTime, HumanStop, HumanAnime, HumanTempAnime,
            HumanFriendMax, HumanGoTime, HumanX, HumanY, HumanHome, HumanBill, HumanGoKentiku, HumanNextFuki, HumanMode,
            HumanBackTime, HumanStudyLock, HumanFireNow, HumanChokin, HumanBillWaitCount, HumanBillMax, HumanZyumin, HumanFace,
            HumanKigae, HumanSisterDay, HumanSisterIndex, HumanZatudanMode, HumanZatudanTime, HumanZatudanHuman, HumanObjec,
            HumanTanka, HumanStatus, HumanZisyuMode, HumanBenkyo, HumanUndo, HumanMeetHost, HumanGoMeet, HumanMeetWait,
            HumanSyurui, HumanPNow, HumanNarabuLock, HumanNarabuIndex, HumanNarabuDirec, HumanNarabuNon, HumanLastPX,
            HumanLastPY, HumanPMax, HumanZX, HumanZY, HumanClass, HumanRoadCancel, HumanNinki, HumanDream, HumanZenkaiDreamDay,
            HumanType, HumanRndm100, HumanGokakuDream, HumanZenkaiX, HumanZenkaiY, HumanAyasiTime, HumanUndoTime);
        Clear(HumanByte);
        Clear(HumanData);
        Clear(HumanDayAction);
        Clear(HumanMonthAction);
        Clear(HumanPX);
        Clear(HumanPY);
        Clear(HumanFriend);
        Clear(HumanAverageX);
        Clear(HumanAverageY);
        Clear(HumanPlusPara);
    }

    private static void ClearObjects()
    {
        ObjecMax = 0;
        Clear(ObjecEnabled, ObjecHuman, ObjecSyurui, ObjecKentiku, ObjecBill, ObjecX, ObjecY, ObjecCX, ObjecCY, ObjecTX, ObjecTY,
            ObjecWX, ObjecWY, ObjecSY, ObjecVisible);
        Clear(ObjecFukidasiTime);
        Clear(ObjecFukidasiIndex);
        Clear(ObjecFukidasiPlus);
    }

    /// <summary>
    /// Sets whole columns to their default, 0 for numbers and null for references. The element type
    /// Array lets sbyte, short and int columns share one call. A jagged table passed alone goes to
    /// the overload below, which is the better match.
    /// </summary>
    private static void Clear(params ReadOnlySpan<Array> columns)
    {
        foreach (Array column in columns)
            Array.Clear(column);
    }

    /// <summary>
    /// Empties the rows but keeps them: a table of 32 by 6 numbers still has its 32 rows
    /// afterwards, with 192 zeros. A null row would throw.
    /// </summary>
    private static void Clear<T>(T[][] rows)
    {
        foreach (T[] row in rows)
            Array.Clear(row);
    }
}
