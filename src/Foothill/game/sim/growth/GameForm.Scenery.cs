namespace form;

/// <summary>What the campus is worth as scenery, and animals to liven it up. Nothing calls these.</summary>
public partial class GameForm
{
    /// <summary>How good a placed facility looks in its surroundings, 1 to 999.</summary>
    public static int CallBillSeisyun(int TIndex) => Math.Clamp(new Surroundings(TIndex).SceneryScore(), 1, 999);

    /// <summary>1 for a type that can be a sight.</summary>
    public static int SeisyunOK(int TKentikuIndex) =>
        KentikuMode[TKentikuIndex] is FacilityMode.Ordinary or 7 or 8
        && KentikuPoint[TKentikuIndex] is not (FacilityId.StaffRoom or FacilityId.GateAlongX or FacilityId.GateAlongY) ? 1 : 0;

    /// <summary>The price of what is made at a cell, by the best sight and the greenery around it. <paramref name="TMode"/>: 0 a
    /// photograph, 1 a sketch, 2 a catch of fish.</summary>
    public static int CallCameraNedan(int x, int y, int TMode)
    {
        int best = 0, green = 0;
        for (int cell = 0; cell < Surroundings.CellCount; cell++)
        {
            int facilitySlot = Surroundings.FinishedAt(x, y, cell);
            if (facilitySlot < 0)
                continue;
            best = Math.Max(best, CallBillSeisyun(facilitySlot));
            if (Facilities.ModeOf(facilitySlot) is FacilityMode.Plant or 7 or 8)
                green++;
        }

        int thousands = best switch
        {
            < 21 => 2 + Rndm(3),
            < 51 => 4 + Rndm(3),
            < 81 => 8 + Rndm(4),
            _ => 14 + Rndm(4),
        };
        (string? pastime, int factor) = TMode switch
        {
            0 => ("ｶﾒﾗ撮影 ", 2),
            1 => ("写生 ", 1),
            2 => ("釣り ", 4),
            _ => (null, 1),
        };
        int price = (thousands + green / 2) * 1000 * factor;
        if (pastime is not null)
            Print($"{pastime}{x},{y} {YEN(price)}円 最高青春{best} 木{green}");
        return price;
    }

    /// <summary>Puts an animal's figure on a cell: a small one for <paramref name="TMode"/> 0, a large one for 1.</summary>
    public static void CallAnimal(int TMode, int x, int y)
    {
        const sbyte SmallAnimal = 30, LargeAnimal = 31;

        int figure = ObjecIndex = Objects.FirstFree();
        if (figure < 0)
            return;

        ObjecEnabled[figure] = ObjecVisible[figure] = 1;
        ObjecBill[figure] = ObjecCX[figure] = ObjecCY[figure] = ObjecSY[figure] = 0;
        ObjecX[figure] = (short)(Cells.PixelX(x, y) + 20);
        ObjecY[figure] = (short)(Cells.PixelY(x, y) + 3);
        if (TMode == 0)
            (ObjecSyurui[figure], ObjecWX[figure], ObjecWY[figure]) = (SmallAnimal, 18, 18);
        else if (TMode == 1)
            (ObjecSyurui[figure], ObjecWX[figure], ObjecWY[figure]) = (LargeAnimal, 26, 18);
        ObjecMax = Math.Max(ObjecMax, figure + 1);
        ObjecRefresh = 1;
    }
}
