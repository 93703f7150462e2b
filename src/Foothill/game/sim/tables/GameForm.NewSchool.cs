namespace form;

/// <summary>The first day of a new school. It starts from a cleared game with fresh tables: <see cref="Backtitle"/> and then
/// <see cref="NewGamePara"/> make one.</summary>
public partial class GameForm
{
    /// <summary>Half the height and width of the view at the first zoom.</summary>
    private const int HalfView = 120;

    /// <summary>Lays out the chosen map with its first facilities, and hires a teacher.</summary>
    public static void StartNewSchool()
    {
        SeadonChange();
        int map = MapFieldPoint[MapFieldIndex];
        ReadLayout(map);
        if (map >= 0 && map < StartingFacilities.Length)
            OpenSchool(map);

        CameraX = PointerX - HalfView;
        CameraY = PointerY - HalfView;
        GrowEdges();
        (SchoolClassMax[0], SchoolClassMax[1], SchoolClassMax[2]) = (1, 0, 0);
        (SchoolSeitoMax[0], SchoolSeitoMax[1], SchoolSeitoMax[2]) = (2, 0, 0);

        HireFirstTeacher();
        AllowWhatStands();
        CheckSchool();
        NameClassrooms();

        SetDrawWall = 1;
        SetDrawAlpha = 1;
        PointingDevicePower = 3;
        MainMode = PlayMode.Playing;
        ModeForm = WindowId.None;
        SoundPlay(0, Music.Campus);
    }

    /// <summary>The pieces of a text between separators, trimmed and without the empty ones.</summary>
    public static string[] Split(string text, string separator) =>
        text.Split(separator, StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);

    private static void OpenSchool(int map)
    {
        if (map == 4)
            Shikin = 2500000;
        (PointerX, PointerY) = StartingCursors[map];

        // The first one is the gate, where everybody enters the school.
        bool isGate = true;
        for (var row = new TableText(StartingFacilities[map]); row.Next();)
        {
            SimKentiku(row.Int(), row.Int(), row.Int(), 0, 1);
            if (isGate)
                GakuenBillKoumon = BillIndex;
            isGate = false;
        }

        for (var row = new TableText(OpenedTypes[map]); row.Next();)
        {
            int type = KentikuPointIndex[row.Int()];
            if (row.Int() is var enabled and > 0)
                KentikuEnabled[type] = (sbyte)enabled;
            if (row.Int() is var limit and > 0)
                KentikuBillMax[type] = (sbyte)limit;
        }
    }

    /// <summary>Walls and fences for the whole map, which placing the first facilities left out.</summary>
    private static void GrowEdges()
    {
        for (int y = 0; y < MapMaxY; y++)
        {
            for (int x = 0; x < MapMaxX; x++)
            {
                if (MapIndex[x][y] != Ground.Walkable)
                    continue;
                SimWall(x, y, 0, 0);
                SimFence(x, y, 0, 0);
            }
        }
    }

    private static void HireFirstTeacher()
    {
        TListMax = 0;
        for (int id = 110; id <= 119; id++)
        {
            if (ZyuminSyurui[ZyuminPointIndex[id]] == PersonKind.Teacher)
                TList[TListMax++] = id;
        }

        int home = -1;
        for (int facilitySlot = 0; facilitySlot < BillEnabled.Length; facilitySlot++)
        {
            if (BillEnabled[facilitySlot] == 1 && Facilities.IsStaffRoom(facilitySlot) && Facilities.FreeSeat(facilitySlot) >= 0)
                home = facilitySlot;
        }

        if (home >= 0 && TListMax > 0)
            AddHuman(TList[Rndm(TListMax)], PersonKind.Teacher, home, 0);
    }

    /// <summary>A type that stands can also be built, and what stands doesn't use up its limit.</summary>
    private static void AllowWhatStands()
    {
        Facilities.Recount();
        for (int type = 0; type < KentikuMax; type++)
        {
            short standing = KaishaPListMax[KentikuPoint[type]];
            if (standing < 1)
                continue;
            KentikuEnabled[type] = Math.Max(KentikuEnabled[type], (sbyte)3);
            if (KentikuFormX[type] == 2)
                KentikuBillMax[type] += (sbyte)standing;
        }
    }

    private static void NameClassrooms()
    {
        for (int facilitySlot = 0; facilitySlot < BillMax; facilitySlot++)
        {
            if (BillEnabled[facilitySlot] >= 1 && Facilities.IsClassroom(facilitySlot))
                BillName[facilitySlot] = JClass(BillClass[facilitySlot]);
        }
    }
}
