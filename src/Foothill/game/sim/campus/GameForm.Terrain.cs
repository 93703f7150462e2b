namespace form;

/// <summary>Land is raised and lowered.</summary>
public partial class GameForm
{
    [Pending("land")]
    public static void SimTakasa(int TX, int TY, int TMode, int TSaiki) => throw new NotImplementedException();

    [Pending("land")]
    public static int TakasaSyuui(int TX, int TY) => throw new NotImplementedException();

    [Pending("land")]
    public static int TakasaY(int THumanIndex) => throw new NotImplementedException();
}
