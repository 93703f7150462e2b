namespace form;

/// <summary>Invitations to events outside the school.</summary>
public partial class GameForm
{
    public static readonly string[] OfferName = new string[32];

    public static readonly int[] OfferPoint      = new int[32];
    public static readonly int[] OfferPointIndex = new int[32];
    public static readonly int[] OfferHousyu     = new int[32];

    public static readonly sbyte[] OfferEnabled = new sbyte[32];
    public static readonly sbyte[] OfferSyurui  = new sbyte[32];
    public static readonly sbyte[] OfferYasumi  = new sbyte[32];

    public static readonly short[] OfferKentikuPoint = new short[32];
    public static readonly short[] OfferKentikuUse   = new short[32];

    public static int OfferMax;
    public static int OfferIndex;
}
