namespace form;

/// <summary>Careers that students dream of and leave the school for.</summary>
public partial class GameForm
{
    public static readonly string[] DreamName = new string[96];

    public static readonly int[] DreamPoint          = new int[96];
    public static readonly int[] DreamPointIndex     = new int[96];
    public static readonly int[] DreamPointMax       = new int[96];
    public static readonly int[] DreamFavoriteKamoku = new int[96];
    public static readonly int[] DreamFavoriteSiken  = new int[96];

    public static readonly sbyte[] DreamEnabled   = new sbyte[96];
    public static readonly sbyte[] DreamHomeGraph = new sbyte[96];
    public static readonly sbyte[] DreamRank      = new sbyte[96];
    public static readonly sbyte[] DreamSyurui    = new sbyte[96];
    public static readonly sbyte[] DreamHard      = new sbyte[96];

    public static readonly short[] DreamOB     = new short[96];
    public static readonly short[] DreamZyumin = new short[96];
    public static readonly short[] DreamTempOB = new short[96];
    public static readonly short[] DreamNenpo  = new short[96];
    public static readonly short[] DreamSiken  = new short[96];

    public static readonly short[][] DreamHakkenPara = JTool.MakeArray<short[][]>(96, 5);

    public static int DreamMax;
    public static int DreamIndex;
    public static int DreamGokakuMax;
}
