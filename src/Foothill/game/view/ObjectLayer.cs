using static form.GameForm;

namespace form;

/// <summary>All that stands or walks on the campus, from the back to the front: facilities, building sites, walls, fences and
/// people, with the bars, crops and balls that go with them.</summary>
internal static class ObjectLayer
{
    private const int WallSheet = 21;
    private const int RipeCrop = 3, ProduceReady = 1;

    /// <summary>How high a ball flies, by the step of the exercise.</summary>
    private static ReadOnlySpan<sbyte> BallHeights => [0, 2, 4, 6, 8, 10, 12, 13, 14, 14, 13, 12, 10, 8, 6, 4, 2, 0];

    /// <summary>Also plays the sounds that objects in view have asked for, and drops all others.</summary>
    public static void Draw(Graphics g)
    {
        Sort();
        foreach (int slot in Order)
        {
            if (ObjecEnabled[slot] != 1)
                continue;
            bool inView = IsInView(slot);
            if (inView && ObjecSound[slot] >= 0 && ModeForm == WindowId.None)
                SoundPlay(1, ObjecSound[slot]);
            ObjecSound[slot] = Effect.None;
            if (inView && ObjecVisible[slot] == 1)
                DrawObject(g, slot);
        }

        if (SetDrawAlpha == 1)
            DrawPeopleThroughWalls(g);
    }

    /// <summary>The slots in drawing order.</summary>
    public static Span<short> Order => ObjecUpDown.AsSpan(0, ObjecMax);

    /// <summary>Orders the objects by their base lines. The order is kept from frame to frame: so equal ones never change places,
    /// and an insertion sort has little to do.</summary>
    public static void Sort()
    {
        Span<short> order = Order;
        for (int i = 1; i < order.Length; i++)
        {
            short slot = order[i];
            int baseLine = BaseLine(slot), place = i;
            for (; place > 0 && baseLine < BaseLine(order[place - 1]); place--)
                order[place] = order[place - 1];
            order[place] = slot;
        }
    }

    public static bool IsInView(int slot) =>
        ObjecX[slot] + ObjecWX[slot] >= CameraX && ObjecX[slot] < CameraX + DisplayX
        && ObjecY[slot] + ObjecWY[slot] > CameraY && ObjecY[slot] < CameraY + DisplayY;

    /// <summary>The picture of anything but a person, at its place on the map.</summary>
    public static Piece PictureOf(int slot)
    {
        var piece = new Piece(null, ObjecCX[slot], ObjecCY[slot], ObjecWX[slot], ObjecWY[slot], ObjecX[slot], ObjecY[slot]);
        int typeSlot = ObjecKentiku[slot];
        return ObjecSyurui[slot] switch
        {
            ObjectKind.Wall when SetDrawWall == 1 => piece with { Sheet = imgBill[WallSheet] },
            ObjectKind.Fence when SetDrawWall == 1 => piece with { Sheet = imgFence },
            ObjectKind.BuildingSite when KentikuGraph[typeSlot]
                is >= 0 or FacilityPicture.OnSeasonSheet or FacilityPicture.OnSmallThingsSheet =>
                piece with { Sheet = imgKouzi, SourceX = 0, SourceY = ObjecTY[slot] },
            ObjectKind.Facility => KentikuGraph[typeSlot] switch
            {
                FacilityPicture.OnSeasonSheet => piece with
                {
                    Sheet = imgSeason,
                    SourceX = KentikuShort[typeSlot][0],
                    SourceY = KentikuShort[typeSlot][1],
                },
                FacilityPicture.OnSmallThingsSheet => piece with { Sheet = imgBill[FacilityPicture.SmallThingsSheet] },
                _ when BillGraph[ObjecBill[slot]] >= 0 => piece with { Sheet = imgBill[BillGraph[ObjecBill[slot]]] },
                _ => piece,
            },
            _ => piece,
        };
    }

    /// <summary>The frame of a bar that is <paramref name="width"/> long, filled from the left.</summary>
    public static void DrawGauge(Graphics g, int x, int y, int width, int filled)
    {
        g.DrawImage(imgMain, x, y, 0, 115, width, 5);
        g.DrawImage(imgMain, x + width, y, 0, 115, 1, 5);
        if (filled > 0)
            g.DrawImage(imgMain, x, y, 0, 120, filled, 5);
    }

    /// <summary>One of the three steps of the dog's walk, towards the right or the left.</summary>
    public static void DrawDog(Graphics g, int x, int y, int step, bool toRight) =>
        g.DrawImage(imgAnimal[0], x, y, 15 * step, toRight ? 17 : 34, 15, 17);

    private static int BaseLine(int slot) => ObjecY[slot] + ObjecSY[slot];

    private static void DrawObject(Graphics g, int slot)
    {
        int x = ObjecX[slot] - CameraX, y = ObjecY[slot] - CameraY;
        if (ObjecSyurui[slot] == ObjectKind.Person)
        {
            DrawPerson(g, ObjecHuman[slot], x, y);
            return;
        }

        PictureOf(slot).Draw(g, -CameraX, -CameraY);
        int facilitySlot = ObjecBill[slot];
        if (ObjecSyurui[slot] == ObjectKind.Facility && BillObjec[facilitySlot] == slot)
            DrawGrowth(g, facilitySlot, x + ObjecWX[slot] / 2, y + KentikuBarY[BillKentiku[facilitySlot]]);
    }

    private static void DrawPerson(Graphics g, int person, int x, int y)
    {
        if (HumanSyurui[person] == PersonKind.Visitor)
        {
            DrawDog(g, x, y, KeyAnimeT % 12 / 4, HumanDegree[person] is < 135 or > 315);
            return;
        }

        DrawHuman(g, x, y, HumanFace[person], HumanBody(person), HumanAnime[person], HumanFireNow[person]);
        if (HumanUndoTime[person] <= 0 || HumanBill[person] < 0)
            return;
        int ball = Facilities.IdOf(HumanBill[person]) switch
        {
            FacilityId.BasketballCourt => 0,
            FacilityId.SoccerGround    => 1,
            FacilityId.BaseballGround  => 2,
            FacilityId.TennisCourt     => 3,
            _                          => -1,
        };
        int height = BallHeights[HumanUndoTime[person] % BallHeights.Length];
        if (ball >= 0)
            g.DrawImage(imgDataIcon, x, y - 12 - height, 64 + 16 * (ball % 2), 16 * (ball / 2), 16, 16);
    }

    /// <summary>How far the work in a farm or a hut has come, and what waits there to be fetched.</summary>
    private static void DrawGrowth(Graphics g, int facilitySlot, int centre, int top)
    {
        int now = BillSeichoNow[facilitySlot], full = BillSeichoMax[facilitySlot];
        if (full < 2 || now < 1)
            return;
        if (now < full && BillInNow[facilitySlot] >= 1)
            DrawGauge(g, centre - 16, top + 6, 40, now * 40 / full);

        int facilityId = Facilities.IdOf(facilitySlot), bob = KeyAnimeT / 10 % 2;
        if (facilityId == FacilityId.Farm && BillPlantStep[facilitySlot] == RipeCrop)
            Icons.Produce(g, PlantGraph[BillPlantIndex[facilitySlot]], centre - 4, top + 18 - bob);
        else if (FacilityId.IsAnimalHut(facilityId) && BillPlantStep[facilitySlot] == ProduceReady)
            Icons.Produce(g, ProduceOf(facilityId), centre - 4, top + 1 - bob);
    }

    private static int ProduceOf(int facilityId) => facilityId switch
    {
        FacilityId.ChickenHut => 23,
        FacilityId.RabbitHut => 20,
        FacilityId.PigHut => 26,
        FacilityId.CowHut => 24,
        _ => 18,
    };

    /// <summary>Everybody once more, faintly and over everything: who is in plain view looks the same, who is hidden shines
    /// through.</summary>
    private static void DrawPeopleThroughWalls(Graphics g)
    {
        foreach (int slot in Order)
        {
            if (ObjecSyurui[slot] != ObjectKind.Person || ObjecEnabled[slot] != 1 || ObjecVisible[slot] != 1 || !IsInView(slot))
                continue;
            int person = ObjecHuman[slot];
            if (HumanSyurui[person] == PersonKind.Visitor)
                continue;
            DrawHuman2(g, ObjecX[slot] - CameraX, ObjecY[slot] - CameraY, HumanFace[person], HumanBody(person),
                HumanAnime[person], 0);
        }
    }
}
