using static form.DressingSheet;
using static form.GameForm;

namespace form;

/// <summary>What a map looks like beyond its layout; none of it matters to the rules.</summary>
/// <param name="Damp">The patch on damp ground; <paramref name="Dry"/> likewise.</param>
/// <param name="Weeds">The row of things that grow here and there.</param>
/// <param name="Finds">The row of things on the cells that the layout marks as stony.</param>
/// <param name="Plan">A sign for each cell, row by row: scenery on the rim; within it drifts, boats and a few bushes,
/// which give way to whatever is built.</param>
internal sealed record Town(int Damp, int Dry, int Weeds, int Finds, string Plan)
{
    private readonly string[] rows_ = Plan.Split('\n', StringSplitOptions.TrimEntries);

    public bool HasBeaches { get; init; }

    public bool IsRocky { get; init; }

    public char SignAt(int x, int y) => (uint)y < (uint)rows_.Length && (uint)x < (uint)rows_[y].Length ? rows_[y][x] : '.';
}

/// <summary>A stretch of free ground with a patch and plants of its own; the density is of 100.</summary>
internal readonly record struct Drift(char Sign, int Patch, int Plants, int Density);

/// <summary>The five towns. In their plans, capitals and digits need flat land, small letters stand on slopes too:
/// <code>
/// X Y C  street along x, along y, crossroads    K J B  the same with a car, a van, a bus    V W  zebra crossings
/// L Z    lane, with a pole      R  railway    E D  its two carriages
/// P      paddy     T  tea        F  wheat       G  vegetables    O  hay
/// H I M  houses    S  shrine     N  barn        Q  windmill      A  cabin    U  lighthouse
/// 1 2 3  villas    4  fountain   5  shop        6  tent          7  halt     8  pasture
/// f g    firs      o p  groves   b  bamboo      c  cherry        w  birches  y  cypresses   m n  crags   h  bushes
/// 9      chapel    0  flats      j  ridge      k x  peaks     v  waterfall   l  poplars   e  hedgerow
/// s r d  sailing boat, rowing boat, ducks: on water anywhere
/// </code></summary>
internal static class Towns
{
    public const char SandSign = '_', BrookSign = '~';

    public static readonly Drift[] Drifts =
    [
        new('+',       Clover,        Dandelions, 14),
        new('/',       DryGrass,      TallGrass,  45),
        new('*',       FieldFlowers,  Blooms,     75),
        new(';',       Moss,          Ferns,      55),
        new(':',       Scree,         Boulders,   50),
        new('&',       Clover,        Cushions,   70),
        new('!',       ParkFlowers,   Lavender,   100),
        new('?',       BorderFlowers, Daisies,    80),
        new('=',       Swaths,        TallGrass,  0),
        new('-',       GardenWalk,    Dandelions, 0),
        new(BrookSign, BrookBed,      Boulders,   9),
        new(SandSign,  Sand,          Flotsam,    14),
    ];

    private static readonly Town[] ByMap =
    [
        // A village among paddies, with a shrine in the bamboo.
        new(LushPatch, PalePatch, Dandelions, Stones, """
            bbbbbbbScbbHIMHpoogffgfogffg
            boppbc..hbTTGGTThoppofoppogf
            bo..........hh............og
            go........................pf
            oh..........++............oo
            Mh...+......++........++..hp
            IGh.+++..............+++..oo
            HGh.++..................+.ho
            oh........................pp
            cP..........++............ho
            HP.........++++...........oh
            IP..........++.......**..hTT
            oP..................****..TT
            MP...................***..TM
            bP...............++.......Go
            bP..............++++++....GH
            HP.+.............+++++++..PP
            5G.++..........**.........PP
            IG.............***........PP
            oP..+++........**......+..PP
            HP.+++++......++......+++.PI
            cP..++.**.....++.......++.Pc
            IP..*****.....+++.........PP
            oG...***.......++..*****..PP
            XXXXXXXKXXXXXBXXXXXXXXKXXXXX
            PPPPGH5IhGPPPPPPPPGMHopPPPPP
            """),

        // A lake with beaches, boats and birches.
        new(LushPatch, PalePatch, Flowers, Shrubs, """
            fgffgfAAwwww66hwwwfgfgfgwwhU
            g.....s..........r..........
            f.........d..........s......
            w.r........................w
            p...h.......................
            w......._____.......__..s..w
            f..s....___..........._.....
            g.......__............._...h
            w........_.............._...
            w...d...__...........___.r..
            g.......__............__...w
            w.r....___..................
            f.....____..++.............h
            g....._____.+++.............
            w....____....+......._____..
            A...____.....+++.......____h
            w...___......+++..........CX
            wh.__....++..+++..........Yh
            fwh......+++..............Yw
            gw..;;..........******....JA
            fw.;;;;........********...Yw
            gwhh;;;.........***..++...Y5
            fwhh.;..............++++..Yw
            gh..hh...............++...Yw
            fhhhhhhhh.......hhh.hh.hhhYh
            gfgffgAwoopoh.hwww66hwwwwwYw
            """) { HasBeaches = true },

        // A plain of high grass and wheat, with a railway.
        new(LushPatch, DryGrass, TallGrass, TallGrass, """
            RLoNlllFFFFeMNopoe...llllopo
            RLOFF88FFQFFGGpo...........p
            RZ........................ho
            RL...................~....Fl
            EL...................~....FF
            D7................//.~....FF
            RZ...............///~~....FF
            RL...............//~~.....FQ
            RL.................~..====FF
            RL.................~..====FQ
            RZ................~~..====FF
            RL................~...====GG
            RL.******.........~...====NM
            RL.******........~~...====po
            RZ.******......~~~....====oo
            RL.******....~~~//........8h
            RL.******.~~~~////........88
            RL.......~~.//............88
            RZ......~~................FF
            RL.....~~.................FF
            RL....~~..................OF
            RL....~...................FF
            RZ.......======...........Fh
            RL.......======...........ho
            RLFFFFOFFFFFGGh88hFFOFFFFhop
            RLFFFFFFQFFFGMNop8FFFFFFhopo
            """),

        // A gorge between crags and firs.
        new(Moss, LushPatch, Ferns, Stones, """
            kxkjgffgfgfjxkkxkjfgfgfjxkxj
            kjfgpofghShAfgjvjfgop..fgmfg
            xf....................hh..hf
            jg.....::.................hg
            gp....:::;..............::.f
            fg......;;.....&&+++:..:::hj
            ff.......;;;..;;..........hf
            gf...........;;;;.......;;hg
            fo............;;:..++..;;;.f
            jg............:::..++...;;hj
            x..............:...++..;;..g
            kg.................&......hf
            xf............;;...&..:::.hg
            kp.&&........;;;.......::.hA
            jm.&&.........;;...........f
            ff.&&........::.....+++...hj
            gg........;;.:::....+++...hg
            ff.......................hhf
            fp.......++++............h.g
            jfh.......................hj
            kmh................&&.....hf
            xf.................&&.....hg
            jg....++++..&&.............f
            ff........................hg
            gfh.hh.h.hh..hh.h.hh.h.hhh.f
            jgfpjfgofgAfgpjfgfopmfgfpgjg
            """) { IsRocky = true },

        // Villas round a park.
        new(LushPatch, PalePatch, Lavender, Cushions, """
            oY000y12popy9y4y5531poc21yYo
            XCXXXXKXXXXXXXXKXXXXBXXXXXCX
            2Y........................Yo
            1Y....................-...Yp
            3Y.................!!.-.??Yh
            pJ.................!!.-.??J.
            oY.................!!.-.??Y.
            pY.................!!.-.??Y4
            9Y.................!!.-.??Y.
            0Y.................!!.-.??Yh
            0Y.................!!.-.??Y3
            0Y....................-...Y1
            yY.................&&.-...Y2
            4J.................&&.-...Yy
            yY....................-.!!J.
            1Y........&&.-------..-.!!Y.
            2Y........&&.-.....-..-.!!Yh
            3Y...........-.!!!.-..-.!!Yc
            pY.......-----.!!!.----.!!Yc
            oY...........-.!!!.-..-.!!Yo
            5Y........&&.-.....-..-.!!Y1
            5Y........&&.-------..-.!!Y3
            3Y..............-.....-...Yh
            oY..??????????..-..&&.-...Yh
            XCXXXKXXXXXXXXXBXXXXXXKXXXCX
            hYh213yh...e4e...h5521och.Yh
            """),
    ];

    private static readonly Town Nameless = new(LushPatch, PalePatch, Flowers, Stones, "");

    public static Town Current =>
        MapFieldPoint[MapFieldIndex] is var map && map >= 0 && map < ByMap.Length ? ByMap[map] : Nameless;
}
