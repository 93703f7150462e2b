/*
 * Keeps the invitations in parallel arrays, one slot for each. BuildOffers, called by NewGamePara,
 * sets the count back to 0 and passes the rows of OfferRows to AddOffer, which takes the next slot
 * and records it under the id in OfferPointIndex. Slots follow the order of the rows and saved
 * games name them, so that order must stay stable.
 */
namespace form;

/// <summary>Invitations to events outside the school.</summary>
public partial class GameForm
{
    public static readonly string[] OfferName         = new string[32];
    public static readonly int[]    OfferPoint        = new int[32];
    /// <summary>
    /// Slot by id; an id must be below 32.
    /// </summary>
    public static readonly int[]    OfferPointIndex   = new int[32];
    public static readonly int[]    OfferHousyu       = new int[32];    // reward in yen
    public static readonly sbyte[]  OfferEnabled      = new sbyte[32];
    public static readonly sbyte[]  OfferSyurui       = new sbyte[32];
    public static readonly sbyte[]  OfferYasumi       = new sbyte[32];  // weeks away
    /// <summary>
    /// An id, not a slot: KentikuPointIndex turns it into the slot of the type. As 0 means none,
    /// type id 0 can't be asked for.
    /// </summary>
    public static readonly short[]  OfferKentikuPoint = new short[32];  // facility type id it asks for, 0 none
    public static readonly short[]  OfferKentikuUse   = new short[32];  // how many of them
    public static int               OfferMax;
    public static int               OfferIndex;

    /// <summary>Adds an invitation: reward in yen, weeks away, and the facilities it asks for: type id and number.</summary>
    public static void AddOffer(
        int TPoint, int TEnabled, string TName, int THousyu, int TYasumi, int TKentikuPoint, int TKentikuUse)
    {
        // The 32 slots leave room for 12 more than the 20 rows below.
        int slot = OfferMax++;
        OfferPointIndex[TPoint] = slot;
        OfferPoint[slot] = TPoint;
        OfferEnabled[slot] = (sbyte)TEnabled;
        OfferName[slot] = TName;
        OfferHousyu[slot] = THousyu;
        OfferYasumi[slot] = (sbyte)TYasumi;
        OfferKentikuPoint[slot] = (short)TKentikuPoint;
        OfferKentikuUse[slot] = (short)TKentikuUse;
    }

    private static void BuildOffers()
    {
        // Without this a second build would start at slot 20 and run past the 32 slots.
        OfferMax = 0;
        for (var row = new TableText(OfferRows); row.Next();)
            AddOffer(row.Int(), 2, LT(row.Text()), row.Int(), row.Int(), row.Int(), row.Int());
    }

    /// <summary>
    /// Columns are read from left to right in the header's order. The enabled state has none, as
    /// BuildOffers passes 2 for each row.
    /// </summary>
    private const string OfferRows = """
        # id name             reward weeks type number
           0 "学生ｸｲｽﾞ大会"   120000     6    0      0
           1 "ピアノ発表会"   160000     6   45     60  # 音楽室
           2 "ﾜﾝﾆｬﾝｶｰﾆﾊﾞﾙ"    160000     6    0      0
           3 "学生作文ｺﾝｸｰﾙ"  120000     6    0      0
           4 "少年少女合唱団" 180000     6    0      0
           5 "海外ﾌｧｯｼｮﾝｼｮｰ"  300000     6   48     70  # 家庭科室
           6 "美術展覧会"     200000     6   47     60  # 美術室
           7 "学生ｽﾎﾟｰﾂ大会"  160000     5   17     50  # ｸﾞﾗｳﾝﾄﾞ
           8 "学生ﾌﾞﾛｸﾞ大会"  220000     5   30     40  # ﾊﾟｿｺﾝﾙｰﾑ
           9 "屋外ﾛｯｸﾗｲﾌﾞ"    250000     6   45    100  # 音楽室
          10 "ﾊﾟｯﾁﾜｰｸ発表会"  260000     5   25     80  # 多目的室
          11 "ｱｶﾃﾞﾐｯｸ映画祭"  300000     7   73     50  # ｼｱﾀｰﾙｰﾑ
          12 "全国学生交流会" 220000     6   31     60  # 体育館
          13 "盆栽を愛する会" 350000     6   10     80  # 農作業場
          14 "野鳥を数える会" 160000     6   39     10  # 飼育小屋ｱﾋﾙ
          15 "学生ｸﾞﾙﾒﾌｪｽﾀ"   280000     8   46    120  # 食堂
          16 "学生ﾊﾞｽｹｯﾄ大会" 250000     7   44     30  # ﾊﾞｽｹｯﾄｺｰﾄ
          17 "学生ｻｯｶｰ選手権" 250000     7   29     30  # ｻｯｶｰｸﾞﾗﾝﾄﾞ
          18 "全日本ﾎﾟｴﾑ大会" 320000     8   20    250  # 茶室
          19 "科学技術発表会" 400000     8   42    150  # ﾃﾆｽｺｰﾄ
        """;
}
