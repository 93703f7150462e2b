namespace DataBuilder.Pictures.People;

/// <summary>What each head is made of. Every one has a silhouette and a look of its own and one small accent (a, A), so that
/// players find their people again from afar.</summary>
internal static class HeadTable
{
    /// <summary>Hair colours: line, shade, base, light and glint; and the eyes that go with them.</summary>
    public const string Hair = """
        black     q=ink0  g=hair0   h=ink1    H=ink2    J=ink3    i=ink2
        raven     q=ink0  g=navy    h=raven   H=blue1   J=blue3   i=blue1
        dusk      q=ink0  g=ink1    h=plum    H=violet1 J=violet2 i=violet1
        coffee    q=wood0 g=mocha   h=soil0   H=soil1   J=soil2   i=soil1
        tea       q=wood0 g=hair2   h=wood2   H=wood3   J=honey   i=leaf1
        wine      q=ink0  g=wine0   h=wine1   H=pink0   J=pink2   i=wine1
        brown     q=wood0 g=wood1   h=nut0    H=hair3   J=wood5   i=nut0
        auburn    q=wood0 g=rust0   h=rust1   H=rust2   J=red3    i=rust1
        chestnut  q=wood0 g=nut0    h=nut1    H=nut2    J=honey   i=nut0
        sandy     q=soil0 g=soil1   h=soil2   H=soil3   J=paper   i=water0
        straw     q=gold0 g=wood3   h=straw   H=honey   J=white   i=water0
        corn      q=gold0 g=gold1   h=gold2   H=gold3   J=white   i=blue1
        orange    q=rust0 g=rust2   h=wood4   H=gold2   J=gold3   i=leaf1
        violet    q=ink0  g=plum    h=violet1 H=violet2 J=pink3   i=violet1
        lilac     q=plum  g=violet1 h=violet2 H=pink3   J=white   i=violet1
        silver    q=ink2  g=snow0   h=snow1   H=white   J=white   i=blue1
        grey      q=stone0 g=stone1 h=stone2  H=stone3  J=white   i=stone0
        white     q=stone0 g=stone2 h=stone3  H=white   J=white   i=stone0
        bark      q=wood0 g=soil0   h=soil1   H=soil2   J=soil3   i=soil0
        moss      q=ink0  g=leaf0   h=pine1   H=leaf2   J=leaf4   i=leaf0
        rose      q=wine0 g=wine1   h=pink0   H=pink1   J=pink3   i=wine1
        stubble   q=ink0  g=ink2    h=slate   H=ink3    J=snow1   i=ink1
        """;

    /// <summary>Number, hair, the jaw and the look on the face (none for masks and animals), parts from there
    /// outwards, other colours.</summary>
    public const string Rows = """
         0 | brown    | oval   | dots grin     | tuft trim                         |
         1 | black    | chubby | big open      | bowl                              |
         2 | chestnut | slim   | bright toothy | crop spikes                       |
         3 | raven    | slim   | gentle grin   | sweep trim                        |
         4 | tea      | chubby | dots open     | freckles waves                    |
         5 | chestnut | oval   | round grin    | ringlets flatcap                  | a=blue1 A=blue2 b=navy
         6 | black    | slim   | arched smirk  | trim tiedback                     | a=snow0 A=white
         7 | dusk     | slim   | narrow smirk  | lank                              |
         8 | black    | oval   | big grin      | crop short sweatband | a=water1 s=skin1 z=nut1 d=skin0 c=rust2 m=red0
         9 | sandy    | oval   | big toothy    | mop                               |
        10 | coffee   | slim   | slight        | quiff trim squareglasses          | f=ink1
        11 | black    | square | narrow grin   | parting                           |
        12 | coffee   | square | bold toothy   | thick                             |
        13 | corn     | chubby | bright open   | cob trim                          |
        14 | auburn   | oval   | big smirk     | brush trim visor                  | a=leaf2 A=leaf3 b=leaf1
        15 | sandy    | oval   | slight        | sprout roundglasses               | f=water0
        16 | moss     | slim   | big grin      | flick                             |
        17 | raven    | slim   | wink grin     | ruffled                           |
        18 | straw    | slim   | arched toothy | curtains                          |
        19 | coffee   | chubby | arched open   | receding short                    |
        20 | stubble  | chubby | big open      | stubble                           |
        21 | straw    | slim   | lashes grin   | parted braid                      | a=blue1 A=blue3
        22 | black    | chubby | round grin    | crown trim sidebuns               | a=red1 A=red2
        23 | chestnut | oval   | round open    | crown bob ribbons                 | a=pink1 A=pink2 b=pink0
        24 | auburn   | slim   | catlike grin  | pixie                             | a=gold1 A=gold2
        25 | black    | slim   | lashes lips   | hime                              |
        26 | tea      | oval   | round grin    | aside bob bow                     | a=pink0 A=pink1
        27 | corn     | oval   | lashes open   | crown curls band                  | a=blue1 A=blue2 b=navy
        28 | wine     | oval   | big smile     | aside flipped                     |
        29 | brown    | slim   | lashes open   | aside trim ponytail               | a=pink1 A=pink2 b=pink0
        30 | coffee   | oval   | gentle grin   | parted lowtails                   | a=leaf2 A=leaf4
        31 | sandy    | oval   | lashes open   | aside long sunflower              | a=gold2 A=gold3 b=nut0
        32 | auburn   | chubby | smiling smile | crown bob scarf                   | a=pink1 A=pink2 b=pink0
        33 | black    | oval   | slight        | crown pageboy topbun roundglasses | f=red1 a=red1 A=red2
        34 | rose     | oval   | catlike lips  | parted coils                      | a=leaf2 A=leaf4
        35 | chestnut | oval   | lashes grin   | crown long band                   | a=red1 A=red2 b=red0
        36 | raven    | slim   | round open    | aside trim sidetail               | a=water2 A=water3
        37 | orange   | oval   | round open    | orb leafclip                      | a=leaf2 A=leaf3 b=leaf1
        38 | black    | slim   | gentle smile  | crown locks thinband              | a=gold1 A=gold2 b=gold0
        39 | brown    | oval   | lashes lips   | aside wavy flower                 | a=pink1 A=pink2 b=gold2
        40 | violet   | slim   | wink lips     | pile short earrings               |
        41 | silver   | slim   | lashes small  | parted long                       | s=skin3 z=blush c=pink2
        43 | black    | square | brows         | flattop short moustache           |
        44 | white    | oval   | grin          | wild tinyglasses                  | f=gold0
        45 | sandy    | oval   | brows smile   | whiskers                          |
        46 | stubble  | square | bold toothy   | crop short                        | s=skin1 z=nut1 d=skin0 m=red0
        47 | coffee   | oval   | big toothy    | bumps trim broadband              | a=red1 A=red2 b=red0
        48 | raven    | slim   | gentle smirk  | over                              |
        49 | black    |        |               | kendomask | a=raven A=blue1 b=navy r=red1 w=stone3 W=stone1
        52 | black    |        |               | ninjahood                         | a=raven A=blue1 b=navy r=red1
        53 | black    |        |               | wrestlermask                      | a=leaf2 A=leaf3 b=leaf1
        54 | black    | square | keen smile    | topknot short                     |
        55 | grey     | oval   | slight        | sweep trim thickglasses           | f=stone1
        56 | auburn   | oval   | beady         | crown trim beard beret            | a=leaf1 A=leaf2 b=leaf0
        57 | grey     | chubby | smiling       | bald moustache                    |
        60 | black    | oval   | lashes grin   | crop short broadband earrings     | a=leaf2 A=leaf4 b=leaf1
        61 | coffee   | slim   | slight        | parted trim bun roundglasses      | f=plum
        62 | chestnut | oval   | gentle lips   | halo                              |
        63 | brown    |        |               | ape                               | a=soil3 A=cream b=soil2
        64 | bark     |        |               | bear | a=gold2 A=gold3 b=gold1 r=leaf1 f=soil3 F=cream c=skin1
        65 | bark     |        |               | goat | w=cream W=soil3 S=white a=red1 b=pink1 n=pink0 c=pink2
        66 | black    | oval   | big toothy    | bumps short sweatband | s=hair3 z=skin0 d=soil0 c=rust1 m=red0 a=gold2 i=ink0
        67 | black    | slim   | weary small   | parted long                       | s=paper z=stone3 c=blush W=violet2
        71 | grey     | chubby | smiling lips  | parted trim bun smallflower       | a=pink0 A=pink1 b=gold2
        73 | lilac    | chubby | smiling grin  | bumps perm                        | m=red1
        74 | wine     | slim   | lashes open   | parted short highbuns             | a=gold2 A=gold3 b=gold1 c=red2
        75 | brown    | chubby | sleepy small  | ruffled mandarin                  | a=wood4 A=honey b=rust2 L=leaf2
        77 | tea      | slim   | slight        | aside trim squareglasses          | f=raven
        78 | raven    | slim   | lashes smile  | parted tiedlong smallflower       | a=snow0 A=white b=gold2
        79 | black    | oval   | bright        | trim beard turban | a=leaf1 A=leaf3 s=skin1 z=nut1 d=skin0 c=skin1
        80 | grey     | oval   | smiling       | beard crownking                   | a=gold2 A=gold3 b=gold1 r=red1
        """;
}
