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
        bark      g=soil0   h=soil1  H=soil2
        fur       g=soil0   h=soil0  H=soil1
        stubble   g=stone0  h=stone0 H=stone1
        """;

    /// <summary>Number, hair, parts from the skull outwards, other colours. From 90 on: the principal and the vice-principal,
    /// who are seen in scenes only.</summary>
    public const string Rows = """
         0 | brown    | skull eyes crown trim wisps tuft               |
         1 | black    | skull eyes crown bowl                          |
         2 | chestnut | skull eyes trim spikes                         |
         3 | black    | skull brows trim sweep                         |
         4 | brown    | skull eyes freckles crown trim waves wavetop   |
         5 | chestnut | skull eyes curls flatcap                       | a=navy A=blue1 b=soot
         6 | black    | skull thinbrows trim sweep nape                |
         7 | dusk     | skull narrow crown chin parted                 |
         8 | brown    | skull eyes crop sweatband                      |
         9 | sandy    | skull eyes mop over                            |
        10 | black    | skull eyes combed squareglasses                | a=stone1 A=skin3
        11 | black    | skull eyes sweep trim parting                  |
        12 | black    | skull heavybrows thick                         |
        13 | corn     | skull eyes crown trim wisps cob                |
        14 | brown    | skull eyes crown trim visor                    |
        15 | dusk     | skull eyes crown trim glasses                  | a=blue1 A=skin3
        16 | chestnut | skull eyes crown chin parted                   |
        17 | black    | skull eyes ruffled                             |
        18 | brown    | skull eyes curtains                            |
        19 | black    | skull eyes receding sides                      |
        20 | stubble  | skull eyes crop                                |
        21 | straw    | skull eyes crown chin parted braid             | s=skin3 d=skin2 a=blue2
        22 | black    | skull eyes crown trim wisps sidebuns           | a=red1
        23 | chestnut | skull eyes crown bob wisps ribbons             | a=pink1 A=pink2 b=pink0
        24 | brown    | skull eyes crown trim sidefringe clip          | a=gold2 A=gold1
        25 | black    | skull eyes crown straight backlong             |
        26 | chestnut | skull eyes crown bob bow                       | w=white W=snow0
        27 | corn     | skull eyes crown curls band                    | a=blue1 A=blue2
        28 | plum     | skull eyes crown bob                           |
        29 | brown    | skull eyes crown trim wisps ponytail           | a=pink1
        30 | black    | skull eyes crown trim straight lowtails        | a=leaf2
        31 | sandy    | skull eyes crown long sunflower                | a=gold2 b=wood1
        32 | auburn   | skull eyes crown bob scarf                     | a=pink1 A=pink2 b=pink0
        33 | black    | skull eyes crown trim glasses                  | a=red1 A=skin3
        34 | brown    | skull eyes crown trim parted coils             | a=leaf3
        35 | chestnut | skull eyes crown long wisps band               | a=red1 A=red2
        36 | black    | skull eyes crown trim sidefringe sidetail      | a=water2
        37 | orange   | skull eyes crown bob leafclip                  | a=leaf2 A=leaf3
        38 | black    | skull eyes crown straight chin thinband        | a=gold1 A=gold2
        39 | brown    | skull eyes crown long flower                   | a=pink2 b=gold2
        40 | violet   | skull eyes crown trim wisps pile earrings      | b=gold2
        41 | silver   | skull eyes crown long parted                   |
        43 | black    | skull beady flattop moustache                  |
        44 | white    | skull wild tinyglasses                         | a=stone0 A=water3
        45 | sandy    | skull eyes receding sides whiskers             |
        46 | brown    | skull jaw brows crop                           | s=skin1 d=skin0 c=red2
        47 | black    | skull eyes crown bumps trim broadband          | a=red1 A=red2
        48 | black    | skull eyes crown chin over                     |
        49 | black    | kendomask                                      | a=navy A=blue1 w=stone2 W=stone0
        52 | black    | ninjahood                                      | a=navy A=blue1 b=blue1
        53 | black    | wrestlermask                                   | a=leaf2 A=leaf3 b=gold2
        54 | black    | skull brows shavedsides topknot                |
        55 | grey     | skull eyes sweep trim thickglasses             | a=stone0 A=water3
        56 | auburn   | skull eyes trim beard beret                    | a=red0 A=red1 b=soot
        57 | grey     | skull beady sides moustache                    |
        60 | black    | skull eyes crown trim broadband earrings       | a=leaf2 A=leaf3 b=gold2
        61 | brown    | skull eyes crown trim parted bun glasses       | a=gold0 A=skin3
        62 | chestnut | skull eyes halo                                |
        63 | fur      | ape                                            | a=soil3 A=cream
        64 | bark     | bear                                           | a=gold2 A=gold3 b=gold1 f=soil3
        65 | bark     | goat                                           | w=cream W=wood5 a=red1 b=pink1 y=gold2 Y=gold0
        66 | black    | skull eyes crown bumps trim sweatband          | s=soil1 d=soil0 c=skin0
        67 | black    | skull eyes rings crown long parted             | s=paper d=stone2 c=blush W=stone2
        71 | grey     | skull eyes crown trim parted bun smallflower   | a=pink1 b=gold2
        73 | lilac    | skull eyes smile crown curls bumps             | w=white c=red2
        74 | black    | skull eyes crown trim wisps highbuns           | a=red1 c=red1
        75 | brown    | skull sleepy ruffled mandarin                  | a=wood4 A=honey L=leaf2
        77 | brown    | skull eyes crown trim glasses                  | a=navy A=skin3
        78 | black    | skull eyes crown backlong straight smallflower | a=white b=gold2
        79 | black    | skull eyes trim beard turban                   | a=leaf2 w=white W=stone2
        80 | grey     | skull eyes beard crownking                     | a=gold2 A=gold3 b=gold1 w=white W=stone2
        90 | grey     | longskull eyes fringeofhair                    |
        91 | brown    | skull eyes crown trim parted bun halfmoons     | a=stone1
        """;
}
