namespace DataBuilder.Pictures.People;

/// <summary>What each head is made of. Every one has a silhouette of its own and one small accent (a, A), so that players
/// find their people again from afar.</summary>
internal static class HeadTable
{
    /// <summary>Hair colours: shade, base and light.</summary>
    public const string Hair = """
        black     g=hair0   h=hair0  H=hair1
        dusk      g=hair0   h=hair1  H=stone1
        plum      g=hair0   h=hair1  H=violet1
        brown     g=wood1   h=hair2  H=hair3
        auburn    g=soil0   h=skin0  H=hair3
        chestnut  g=hair2   h=hair3  H=soil2
        sandy     g=soil1   h=soil2  H=soil3
        straw     g=gold1   h=straw  H=honey
        corn      g=gold1   h=gold2  H=gold3
        orange    g=wood3   h=wood4  H=straw
        violet    g=violet0 h=violet1 H=violet2
        lilac     g=violet1 h=violet2 H=pink3
        silver    g=snow0   h=snow1  H=white
        grey      g=stone1  h=stone2 H=stone3
        white     g=stone2  h=stone3 H=white
        stubble   g=stone0  h=stone0 H=stone1
        """;

    /// <summary>Number, hair, other colours, then the parts from the skull outwards.</summary>
    public const string Rows = """
         0 | brown    |                             | skull eyes crown trim wisps tuft
         1 | black    |                             | skull eyes crown bowl
         2 | chestnut |                             | skull eyes trim spikes
         3 | black    |                             | skull brows trim sweep
         4 | brown    |                             | skull eyes freckles crown trim waves wavetop
         5 | chestnut | a=navy A=blue1 b=soot       | skull eyes curls flatcap
         6 | black    |                             | skull thinbrows trim sweep nape
         7 | dusk     |                             | skull narrow crown chin parted
         8 | brown    |                             | skull eyes crop sweatband
         9 | sandy    |                             | skull eyes mop over
        10 | black    | a=stone1 A=skin3            | skull eyes combed squareglasses
        11 | black    |                             | skull eyes sweep trim parting
        12 | black    |                             | skull heavybrows thick
        13 | corn     |                             | skull eyes crown trim wisps cob
        14 | brown    |                             | skull eyes crown trim visor
        15 | dusk     | a=blue1 A=skin3             | skull eyes crown trim glasses
        16 | chestnut |                             | skull eyes crown chin parted
        17 | black    |                             | skull eyes ruffled
        18 | brown    |                             | skull eyes curtains
        19 | black    |                             | skull eyes receding sides
        20 | stubble  |                             | skull eyes crop
        21 | straw    | s=skin3 d=skin2 a=blue2     | skull eyes crown chin parted braid
        22 | black    | a=red1                      | skull eyes crown trim wisps sidebuns
        23 | chestnut | a=pink1 A=pink2 b=pink0     | skull eyes crown bob wisps ribbons
        24 | brown    | a=gold2 A=gold1             | skull eyes crown trim sidefringe clip
        25 | black    |                             | skull eyes crown straight backlong
        26 | chestnut | w=white W=snow0             | skull eyes crown bob bow
        27 | corn     | a=blue1 A=blue2             | skull eyes crown curls band
        28 | plum     |                             | skull eyes crown bob
        29 | brown    | a=pink1                     | skull eyes crown trim wisps ponytail
        30 | black    | a=leaf2                     | skull eyes crown trim straight lowtails
        31 | sandy    | a=gold2 b=wood1             | skull eyes crown long sunflower
        32 | auburn   | a=pink1 A=pink2 b=pink0     | skull eyes crown bob scarf
        33 | black    | a=red1 A=skin3              | skull eyes crown trim glasses
        34 | brown    | a=leaf3                     | skull eyes crown trim wisps coils
        35 | chestnut | a=red1 A=red2               | skull eyes crown long wisps band
        36 | black    | a=water2                    | skull eyes crown trim sidefringe sidetail
        37 | orange   | a=leaf2 A=leaf3             | skull eyes crown bob leafclip
        38 | black    | a=gold1 A=gold2             | skull eyes crown straight chin thinband
        39 | brown    | a=pink2 b=gold2             | skull eyes crown long flower
        40 | violet   | b=gold2                     | skull eyes crown trim wisps pile earrings
        41 | silver   |                             | skull eyes crown long parted
        43 | black    |                             | skull beady flattop moustache
        44 | white    | a=stone0 A=water3           | skull wild tinyglasses
        45 | sandy    |                             | skull eyes receding sides whiskers
        46 | brown    | s=skin1 d=skin0 c=red2      | skull jaw brows crop
        47 | black    | a=red1 A=red2               | skull eyes crown bumps trim broadband
        48 | black    |                             | skull eyes crown chin over
        49 | black    | a=navy A=blue1 w=stone2 W=stone0 | kendomask
        52 | black    | a=navy A=blue1 b=blue1      | ninjahood
        53 | black    | a=leaf2 A=leaf3 b=gold2     | wrestlermask
        54 | black    |                             | skull brows shavedsides topknot
        55 | grey     | a=stone0 A=water3           | skull eyes sweep trim thickglasses
        56 | auburn   | a=red0 A=red1 b=soot        | skull eyes trim beard beret
        57 | grey     |                             | skull beady sides moustache
        60 | black    | a=leaf2 A=leaf3 b=gold2     | skull eyes crown trim broadband earrings
        61 | brown    | a=gold0 A=skin3             | skull eyes crown trim parted bun glasses
        62 | chestnut |                             | skull eyes halo
        63 | brown    | h=soil0 H=soil1 a=soil3 A=cream | ape
        64 | brown    | h=soil1 H=soil2 g=soil0 a=gold2 A=gold3 b=gold1 f=soil3 | bear
        65 | brown    | h=soil1 H=soil2 w=cream W=wood5 a=red1 b=pink1 y=gold2 Y=gold0 | goat
        66 | black    | s=soil1 d=soil0 c=soil0     | skull eyes crown bumps trim sweatband
        67 | black    | s=paper d=stone2 c=blush W=stone2 | skull eyes rings crown long parted
        71 | grey     | a=pink1 b=gold2             | skull eyes crown trim parted bun smallflower
        73 | lilac    | w=white c=red2              | skull eyes smile crown curls bumps
        74 | black    | a=red1 c=red1               | skull eyes rouge crown trim wisps highbuns
        75 | brown    | a=wood4 A=honey L=leaf2     | skull sleepy ruffled mandarin
        77 | brown    | a=navy A=skin3              | skull eyes crown trim glasses
        78 | black    | a=white b=gold2             | skull eyes crown backlong straight smallflower
        79 | black    | a=leaf2 w=white W=stone2    | skull eyes trim beard turban
        80 | grey     | a=gold2 A=gold3 b=gold1 w=white W=stone2 | skull eyes beard crownking
        """;
}
