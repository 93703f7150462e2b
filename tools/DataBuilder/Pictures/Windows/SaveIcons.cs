using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Windows;

/// <summary>A saved game: a disk, with a pencil when the player wrote it, with a running arrow when the game did.</summary>
public static class SaveIcons
{
    [Sheet("com", 0)]
    internal static void Draw(Canvas sheet)
    {
        sheet.Part(0, 26, 20, 17).Draw(Disk, 0, 0).Draw(Pencil, 9, 6);
        sheet.Part(20, 26, 20, 17).Draw(Disk, 0, 0).Draw(RunningArrow, 8, 5);
    }

    private static readonly Canvas
        Disk = Icon.Lined("""
            CCCwWWWWWWsB..
            CBBWWWWnnWsBB.
            CBBWWWWnnWsBBb
            CBBWWWWnnWsBBb
            CBBssssssssBBb
            CBBBBBBBBBBBBb
            CBBBBBBBBBBBBb
            CBRRRRRRRRRRBb
            CBwwwwwwwwwwBb
            CBwSSSSSSSwwBb
            CBwwwwwwwwwwBb
            CBwSSSSSwwwwBb
            CnwwwwwwwwwWnb
            bbWWWWWWWWWWbb
            """, Navy),
        Pencil = Icon.Lined("""
            ......IP.
            .....wIPR
            ....YyWR.
            ...Yyyg..
            ..Yyyg...
            .Fyyg....
            .Ffg.....
            kkf......
            kk.......
            """),
        RunningArrow = Icon.Lined("""
            ...LLLL...
            .LLwwwwLw.
            .LwwLLwww.
            LwwLLLwwwl
            LwLLLwwwwl
            LwLLLLLLLl
            LwwLLLLwwl
            .LwwLLwwl.
            .llwwwwll.
            ...llll...
            """, Leaf0);
}
