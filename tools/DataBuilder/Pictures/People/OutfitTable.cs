namespace DataBuilder.Pictures.People;

/// <summary>What the people of the game wear.</summary>
internal static class OutfitTable
{
    /// <summary>Number; p for the height of pupils, g for that of grown-ups; cloth of the chest; of the sleeves and of the legs,
    /// from the top to the bottom where it changes; other colours; parts on the chest; parts from the hips.</summary>
    public const string Rows = """
         0 | p | raven   | raven       | navy          | y=gold2 L=raven m=hair0 N=hair0 I=hair0 | buttons        |
         1 | p | white   | white       | raven/fair    | a=raven A=blue1 y=red1 Y=red2            | sailor         | pleats
         2 | g | soil1   | soil1       | stone0        | w=cream a=red1 y=soil0                  | blazer         |
         4 | g | white   | white       | stone0        | a=navy A=navy                           | tie            |
         6 | p | leaf2   | leaf2       | soil1         | a=wood3 A=wood4 Y=wood1                 | rucksack       |
         7 | p | red2    | red2        | stone1        | a=blue1 A=blue2 Y=navy                  | rucksack       |
         8 | p | white   | white       | white         | W=snow0 k=fair K=skin1                  | crossed        | belt
         9 | p | leaf1   | leaf1       | cream         | a=gold2 y=gold2                         | blazer         |
        10 | p | cream   | cream       | soil1         | a=soil1                                 | cardigan       |
        11 | p | wine1   | wine1       | stone1        | a=navy y=gold2                          | blazer         |
        12 | p | stone1  | stone1      | stone0        | a=red1 y=white                          | blazer         |
        13 | p | white   | white       | raven         | a=navy y=gold1                          | lapels         |
        14 | p | violet1 | violet1     | stone1        | a=gold2 y=gold2                         | blazer         |
        15 | p | raven   | blue3       | stone0        | a=red1                                  | vest           |
        16 | p | wood4   | wood4       | raven         | a=navy y=white                          | blazer         |
        17 | p | ink1    | ink1        | ink1          | a=red1 y=gold2                          | doublebreasted |
        18 | p | white   | white       | white         | y=gold1                                 | gala           |
        19 | p | leaf1   | leaf1       | cream/fair    | a=gold2 y=gold2                         | blazer         | pleats
        20 | p | cream   | cream       | soil1/fair    | a=soil1                                 | cardigan       | pleats
        21 | p | wine1   | wine1       | stone1/fair   | a=navy y=gold2                          | blazer         | pleats
        22 | p | stone1  | stone1      | stone0/fair   | a=red1 y=white                          | blazer         | pleats
        23 | p | white   | white       | raven/fair    | a=navy y=gold1                          | lapels         | pleats
        24 | p | violet1 | violet1     | stone1/fair   | a=gold2 y=gold2                         | blazer         | pleats
        25 | p | raven   | blue3       | stone0/fair   | a=red1                                  | vest           | pleats
        26 | p | wood4   | wood4       | raven/fair    | a=navy y=white                          | blazer         | pleats
        27 | p | ink1    | ink1        | ink1/fair     | a=red1 y=gold2                          | doublebreasted | pleats
        28 | p | white   | white       | white/fair    | y=gold1                                 | gala           | pleats
        29 | g | stone1  | stone1      | stone0        | a=leaf1 y=stone0                        | blazer         |
        30 | g | white   | skin1       | stone0        | s=skin1                                 | undershirt     |
        31 | g | leaf1   | leaf1       | soil0         | a=leaf4                                 | cardigan       |
        32 | g | plum    | plum        | plum          | a=violet2 y=gold2                       | doublebreasted |
        33 | g | blue3   | blue3       | stone0        | a=red1 y=gold2 Y=leaf1                  | spots          | hem
        34 | g | white   | white       | stone0        | a=blue2                                 | opencoat       | opentails
        35 | g | red1    | red1        | red1          |                                         | zip            | stripe
        36 | g | leaf1   | leaf1       | leaf1/fair    | w=cream y=gold2                         | blouse         | skirt
        37 | g | pink1   | pink1       | stone0/fair   | a=white                                 | cardigan       | skirt
        38 | p | white   | white/fair  | blue1/fair    | a=blue1 k=white K=white                 | gymcollar      |
        39 | p | white   | white/fair  | red1/fair     | a=red1 k=white K=white                  | gymcollar      |
        40 | p | fair    | fair        | blue1/fair    | k=fair K=skin1                          |                |
        41 | p | raven   | fair        | raven/fair    | k=fair K=skin1                          | swimsuit       |
        42 | p | gold2   | soil1       | leaf1/soil1   | s=soil1 a=red1 k=white K=white          | singlet        |
        43 | p | blue1   | soil1       | blue1/soil1   | s=soil1 w=blue1 y=gold2                 | bib            | belly
        44 | p | white   | white       | stone0        | a=soil1 A=water2 y=red1 Y=stone1        | camera         |
        46 | p | leaf1   | leaf1/nut0  | nut0          | s=soil3 y=gold2 k=soil3 K=soil2         | jacket         |
        47 | p | blue2   | blue2       | cream         | s=soil1 y=gold2 Y=gold3 a=gold1                | bell           | fluff
        49 | p | raven   | raven       | raven         | a=blue1 y=gold2                         | sword          | belt
        50 | p | stone3  | stone3      | stone0        | a=stone1                                | closedcoat     | tails
        51 | p | wine1   | wine1       | stone0        | y=gold2 a=gold1 w=white W=stone3        | clasp          | cape
        52 | p | white   | white       | white         | y=gold1                                 | robe           | gown
        53 | p | raven   | raven       | raven         | a=cream w=white W=cream y=soil1 Y=soil2 | kimono         | wrap
        54 | p | wine1   | white       | wine1/fair    | y=red1                                  | pinafore       | skirt
        55 | p | soil1   | white       | raven         | a=red1                                  | bowtie         |
        56 | p | ink1    | white       | white         | a=red1 y=gold2 W=stone3                 | armour         | plates
        60 | g | gold2   | fair        | gold2/fair    | a=red1 A=red2 k=red1 K=red1             | leotard        |
        61 | g | violet1 | fair        | violet1/fair  | y=gold2 s=gold2                         | dancer         | wide
        """;
}
