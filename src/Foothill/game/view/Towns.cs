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
/// 9      chapel    0  flats      j k  ridge, peak    v  waterfall     l  poplars    e  hedgerow
/// s r d  sailing boat, rowing boat, ducks: on water anywhere
/// </code></summary>
internal static class Towns
{
    public const char SandSign = '_';

    public static readonly Drift[] Drifts =
    [
        new('+',      Clover,    Dandelions, 40),
        new('/',      DryGrass,  TallGrass,  50),
        new('*',      LushPatch, Blooms,     100),
        new(';',      Moss,      Ferns,      70),
        new(':',      Scree,     Boulders,   45),
        new('&',      Clover,    Cushions,   70),
        new('!',      Moss,      Lavender,   100),
        new(SandSign, Sand,      Flotsam,    12),
    ];

    private static readonly Town[] ByMap =
    [
        // A village among paddies, with a shrine in the bamboo.
        new(LushPatch, PalePatch, Dandelions, Stones, """
            bbfogbbScbpHIoMpcogffgfogffg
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
            PPhHGe5GhGPPhGIePPPMoPPPPGPP
            """),

        // A lake with beaches, boats and birches.
        new(LushPatch, PalePatch, Flowers, Shrubs, """
            fgfwwAwfgfww6wwfgfwwfgfwwgfU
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
            w...___......+++..........Y5
            wh.__....++..+++..........Yh
            fwh......+++..............Yw
            gw..;;..........******....JA
            fw.;;;;........********...Yw
            gwhh;;;.........***..++...Y6
            fwhh.;..............++++..Yw
            gh..hh...............++...Yw
            fhhhhhhhh.......hhh.hh.hhhYh
            gfwwfwAwoogwwfwwfw6wwfwwfwYw
            """) { HasBeaches = true },

        // A plain of high grass and wheat, with a railway.
        new(LushPatch, DryGrass, TallGrass, TallGrass, """
            RLoNllFQFeeMollOpeeQellNoleo
            RLOFF88FFGGGFFFO...........p
            RZ........................hl
            RL..........///.......//..Fl
            EL..........////..../////.FF
            D7...............///////..FF
            RZ................////....FF
            RL.................//...**FQ
            RL.....................***FF
            RL.....................***GF
            RZ...............//.....*.Gh
            RL..***.........////......GG
            RL.****..........////.....OM
            RL..**............/////...Fo
            RZ.............**...////..Fh
            RL...///.....*****..../...8F
            RL.//////...*****.........88
            RL../////....***..........FF
            RZ....//..................Fh
            RL........///.........../.FN
            RL.......//////........///OF
            RL........./////.......///.F
            RZ......**...//......////.Fh
            RL.....****.........////..FF
            RLFFFFOFFFGGGGF88FFOFFFFFFFF
            RLFFoeeeQFFGGMo88eeFFFOeeFFo
            """),

        // A gorge between crags and firs.
        new(Moss, LushPatch, Ferns, Stones, """
            kmfjgnkfjgfmkgnkgjkfmgfjnkgm
            mgfgpmfghShAfhjvhfgopgnfgpfg
            kf....................hh..hf
            jg.....::.................hg
            gp....:::;..............::.f
            fg......;;.....&&+++:..:::hj
            nf.......;;;..;;..........hf
            kf...........;;;;.......;;hg
            go............;;:..++..;;;.f
            fg............:::..++...;;hj
            k..............:...++..;;..g
            kg.................&......hf
            ff............;;...&..:::.hg
            jp.&&........;;;.......::.hA
            gm.&&.........;;...........f
            mf.&&........::.....+++...hj
            kg........;;.:::....+++...hg
            ff.......................hhf
            gp.......++++............h.g
            jfh.......................hj
            nmh................&&.....hf
            ff.................&&.....hg
            kg....++++..&&.............f
            jf........................hg
            gfh.hh.h.hh..hh.h.hh.h.hhh.f
            jgfpjfgofgAfgpjfgfopmfgfpgjg
            """) { IsRocky = true },

        // Villas round a park.
        new(LushPatch, PalePatch, Lavender, Cushions, """
            oY00y12po9y4y553oc21py400yYo
            XCXXXXKXXXXXXXXKXXXXBXXXXXCX
            2Y........................Yh
            1Y......!.................Y1
            oY................!!!!!!..Y2
            pJ................!!!!!!..Jh
            yY........................Y4
            9Y................&&&&&&..Yh
            cY........................Y.
            0Y.....!!.................Yc
            0Y........................Yh
            yY................&&&&&&..Y3
            4Y........................Yh
            oJ...............!!!..!!!.Yy
            3Y.!!!!..........!!!..!!!.J.
            1Y.......&&&&....!!!..!!!.Y4
            2Y........................Yh
            pY.......!!!!.............Y2
            cY.......!!!!....!!!..!!!.Y1
            yY...............!!!..!!!.Yh
            5Y.......&&&&....!!!..!!!.Y.
            5Y........................Yc
            3Y..!!!!.!!!!.....&&&&&&..Yh
            oY........................Y3
            XCXXXKXXXXXXXXXBXXXXXXKXXXCX
            hYh21h4hh.ce3h4e.yh55e.c1hYh
            """),
    ];

    private static readonly Town Nameless = new(LushPatch, PalePatch, Flowers, Stones, "");

    public static Town Current =>
        MapFieldPoint[MapFieldIndex] is var map && map >= 0 && map < ByMap.Length ? ByMap[map] : Nameless;
}
