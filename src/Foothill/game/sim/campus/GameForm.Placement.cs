namespace form;

/// <summary>Facilities are placed on the campus and demolished.</summary>
public partial class GameForm
{
    [Pending("placing and demolishing facilities")]
    public static int SimKentiku(int TPoint, int TX, int TY, int TMode, int TKansei) => throw new NotImplementedException();

    [Pending("names of placed facilities")]
    public static string BillName_(int TBill) => BillName[TBill];

    [Pending("the build check")]
    public static int CheckBuild() => throw new NotImplementedException();

    [Pending("land prices")]
    public static int HakaiCost(int TX, int TY) => throw new NotImplementedException();

    [Pending("land prices")]
    public static int MapNedan(int TX, int TY) => 0;
}
