namespace DataBuilder.Pictures.People;

/// <summary>What each head is made of. Every one has a silhouette of its own and one small accent (a, A), so that players
/// find their people again from afar.</summary>
internal static class HeadTable
{
    /// <summary>Hair colours: shade, base and light.</summary>
    public const string Hair = """
        black     g=soot    h=hair0  H=hair1
        raven     g=hair0   h=navy   H=blue1
        dusk      g=hair0   h=hair1  H=violet1
        coffee    g=wood0   h=wood1  H=soil1
        tea       g=hair2   h=wood2  H=wood3
        wine      g=hair0   h=red0   H=pink0
        brown     g=wood1   h=hair2  H=hair3
        auburn    g=soil0   h=skin0  H=skin1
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
        stubble   g=stone0  h=stone1 H=stone2
        """;

    /// <summary>Number, hair, parts from the skull outwards, other colours.</summary>
    public const string Rows = """
         0 | brown    | skull eyes tuft trim                      |
         1 | black    | skull eyes bowl                           |
         2 | chestnut | skull eyes crop spikes                    |
         3 | raven    | skull brows sweep trim                    |
         4 | tea      | skull eyes freckles waves                 |
         5 | chestnut | skull eyes curls flatcap                  | a=navy A=blue1 b=soot
         6 | black    | skull eyes tiedback                       | a=white A=snow0
         7 | dusk     | skull narrow lank                         |
         8 | brown    | skull eyes grin crop short sweatband      | a=red1 s=skin1 d=skin0 c=red2
         9 | sandy    | skull eyes mop                            |
        10 | coffee   | skull eyes quiff trim squareglasses       | a=stone1 A=skin3
        11 | black    | skull beady parting                       |
        12 | black    | skull heavybrows thick                    |
        13 | corn     | skull eyes crop cob trim                  |
        14 | auburn   | skull eyes brush trim visor               | a=leaf1 A=leaf3
        15 | dusk     | skull eyes sprout glasses                 | a=blue2 A=skin3
        16 | chestnut | skull eyes flick                          |
        17 | raven    | skull eyes grin ruffled                   |
        18 | bark     | skull eyes curtains                       |
        19 | coffee   | skull eyes receding short                 |
        20 | stubble  | skull eyes stubble                        |
        21 | straw    | skull eyes parted braid                   | s=skin3 d=skin2 a=blue2
        22 | black    | skull eyes crown trim sidebuns            | a=red1 A=red2
        23 | chestnut | skull eyes crown bob ribbons              | a=pink1 A=pink2 b=pink0
        24 | auburn   | skull eyes pixie                          | a=gold2 A=gold3
        25 | black    | skull eyes crown hime                     |
        26 | tea      | skull eyes aside bob bow                  | a=pink1
        27 | corn     | skull eyes crown curls band               | a=blue1 A=blue2
        28 | dusk     | skull eyes aside bob                      |
        29 | brown    | skull eyes aside trim ponytail            | a=pink1 A=pink2
        30 | coffee   | skull eyes parted lowtails                | a=leaf2 A=leaf3
        31 | sandy    | skull eyes aside long sunflower           | a=gold2 b=wood1
        32 | auburn   | skull eyes crown bob scarf                | a=pink1 A=pink2 b=pink0
        33 | black    | skull eyes crown pageboy glasses          | a=red2 A=skin3
        34 | bark     | skull eyes parted coils                   | a=leaf3
        35 | chestnut | skull eyes crown long band                | a=red1 A=red2
        36 | raven    | skull eyes aside trim sidetail            | a=water2 A=water3
        37 | orange   | skull eyes round leafclip                 | a=leaf2 A=leaf3 b=leaf1
        38 | dusk     | skull eyes crown locks thinband           | a=gold1 A=gold2
        39 | brown    | skull eyes aside wavy flower              | a=pink2 b=gold2
        40 | violet   | skull eyes pile short earrings            | b=gold2
        41 | silver   | skull eyes parted long                    |
        43 | black    | skull beady flattop short moustache       |
        44 | white    | skull wild tinyglasses                    | a=stone0 A=water3
        45 | sandy    | skull eyes whiskers                       |
        46 | stubble  | skull jaw brows crop short                | s=skin1 d=skin0 c=red2
        47 | coffee   | skull eyes bumps trim broadband           | a=red1 A=red2
        48 | raven    | skull eyes crown over                     |
        49 | black    | kendomask                                 | a=navy A=blue1 w=stone2 W=stone0
        52 | black    | ninjahood                                 | a=navy A=blue1 b=blue1
        53 | black    | wrestlermask                              | a=leaf2 A=leaf3 b=gold2
        54 | black    | skull brows topknot trim                  |
        55 | grey     | skull eyes sweep trim thickglasses        | a=stone0 A=water3
        56 | auburn   | skull eyes trim beard beret               | a=red0 A=red1 b=soot
        57 | grey     | skull beady bald moustache                |
        60 | black    | skull eyes crop short broadband earrings  | a=leaf2 A=leaf3 b=gold2
        61 | coffee   | skull eyes parted trim bun glasses        | a=violet1 A=skin3
        62 | chestnut | skull eyes halo                           |
        63 | fur      | ape                                       | a=soil3 A=cream
        64 | bark     | bear                                      | a=gold2 A=gold3 b=gold1 f=soil3
        65 | bark     | goat                           | w=cream W=wood5 S=white a=red1 b=pink1 n=soil0 y=gold2 Y=gold3 g=gold1
        66 | black    | skull eyes bumps short sweatband          | s=soil1 d=soil0 c=skin0 a=gold2
        67 | black    | skull eyes rings parted long              | s=paper d=stone2 c=blush W=stone2
        71 | grey     | skull beady parted trim bun smallflower   | a=pink1 b=gold2
        73 | lilac    | skull eyes smile bumps curls              | w=white c=red2
        74 | wine     | skull eyes parted short highbuns          | a=gold2 A=gold3 c=red1
        75 | brown    | skull sleepy ruffled mandarin             | a=wood4 A=honey L=leaf2
        77 | tea      | skull eyes aside trim squareglasses       | a=navy A=skin3
        78 | raven    | skull eyes parted tiedlong smallflower    | a=white b=gold2
        79 | black    | skull eyes trim beard turban              | a=leaf2 w=white W=stone2
        80 | grey     | skull eyes beard crownking                | a=gold2 A=gold3 b=gold1 w=white W=stone2
        """;
}
