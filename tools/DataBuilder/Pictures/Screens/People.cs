using System.Linq;
using DataBuilder.Kit;
using DataBuilder.Pictures.People;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Screens;

/// <summary>People as the game puts them together, on the four grounds on which they are seen most.</summary>
public static class People
{
    private const int Duck = 45, Quilt = 5, JumpRow = 64, Step = 25;

    /// <summary>How a body and a head lie in the figure's box. The head's view counts from behind right, front right, front left,
    /// from behind left.</summary>
    private sealed record Pose(int X, int Y, int Column, int Row, int HeadX, int HeadY, int View, bool BodyOverHead = false);

    private static readonly Pose[] Poses =
    [
        new(0, 13, 0, 16, 0, 1, 1), new(0, 13, 16, 16, 0, 2, 1), new(0, 13, 32, 16, 0, 2, 1), new(0, 13, 0, 32, 0, 1, 2),
        new(0, 13, 0, 0, 0, 1, 0), new(0, 13, 16, 0, 0, 2, 0), new(0, 13, 32, 0, 0, 2, 0),
        new(0, 13, 48, 0, 1, 5, 1), new(0, 13, 48, 32, 0, 5, 3), new(0, 13, 64, 32, 0, 5, 0),
        new(0, 13, 48, 16, 0, 1, 1), new(2, 13, 64, 48, 2, 2, 0), new(-1, 13, 48, 48, -1, 2, 3),
        new(0, 8, 0, 64, 0, -2, 1), new(0, 8, 16, 64, 0, -2, 1),
        new(-1, 12, 0, 85, 0, 5, 3), new(-1, 12, 16, 85, 0, 4, 3),
        new(-1, 12, 32, 85, 0, 5, 3, true), new(-1, 12, 48, 85, 0, 4, 3, true),
    ];

    /// <summary>A head for each body, as the game pairs them where it does.</summary>
    private static readonly (int Body, int Head)[] Pairs =
    [
        (0, 0), (1, 35), (2, 3), (4, 43), (5, 75), (6, 4), (7, 23), (8, 1), (9, 2), (10, 5), (11, 6), (12, 8), (13, 9), (14, 11),
        (15, 13), (16, 14), (17, 15), (18, 16), (19, 21), (20, 22), (21, 24), (22, 25), (23, 26), (24, 27), (25, 28), (26, 29),
        (27, 30), (28, 31), (29, 48), (30, 46), (31, 7), (32, 10), (33, 56), (34, 77), (35, 47), (36, 61), (37, 62), (38, 17),
        (39, 33), (40, 18), (41, 34), (42, 66), (43, 64), (44, 67), (45, 0), (46, 63), (47, 65), (49, 52), (50, 55), (51, 53),
        (52, 80), (53, 54), (54, 36), (55, 19), (56, 49), (60, 74), (61, 26),
    ];

    /// <summary>A row for each outfit: walking, sitting, crouching, holding, reaching, jumping, at a desk.</summary>
    [Screen("people")]
    internal static Canvas DrawPoses(SheetBook sheets)
    {
        const int Height = 40;
        Canvas screen = Grounds(Poses.Length * Step + 4, Pairs.Length * Height, Height);
        for (int row = 0; row < Pairs.Length; row++)
        {
            for (int column = 0; column < Poses.Length; column++)
                DrawFigure(sheets, screen, 5 + Step * column, 6 + Height * row, Pairs[row], Poses[column]);
        }

        return screen;
    }

    /// <summary>Every head from the front and from behind.</summary>
    [Screen("heads")]
    internal static Canvas DrawHeads(SheetBook sheets)
    {
        const int Columns = 12, Width = 38, Height = 26;
        var heads = Enumerable.Range(0, 84).Where(head => !Head(sheets, head, 1).IsEmpty()).ToList();
        Canvas screen = Grounds(Columns * Width, (heads.Count + Columns - 1) / Columns * Height, Height);
        for (int number = 0; number < heads.Count; number++)
        {
            int x = number % Columns * Width + 2, y = number / Columns * Height + 5;
            screen.Draw(Head(sheets, heads[number], 1), x, y).Draw(Head(sheets, heads[number], 0), x + 18, y);
        }

        return screen;
    }

    private static Canvas Grounds(int width, int height, int stripe)
    {
        Colour[] grounds = [Leaf3, Soil3, Stone3, Snow1];
        return Blank(width, height).Each((_, y, _) => grounds[y / stripe % grounds.Length]);
    }

    private static void DrawFigure(SheetBook sheets, Canvas screen, int x, int y, (int Body, int Head) person, Pose pose)
    {
        Canvas sheet = sheets["body", person.Body];
        bool isGrownUp = sheet.Part(0, 64, 80, 42).IsEmpty();
        if (isGrownUp && pose.Row >= 64)
            return;
        Canvas body = sheet.Part(pose.Column, pose.Row, 16, pose.Row < 64 ? 16 : 21);
        if (!pose.BodyOverHead)
            screen.Draw(body, x + pose.X, y + pose.Y);
        if (person.Body != Duck)
        {
            int lift = person.Body == Quilt ? -1 : isGrownUp ? 2 : 0;
            Canvas head = Head(sheets, person.Head, pose.View, pose.Row == JumpRow ? Heads.LaughsY : 0);
            screen.Draw(head, x + pose.HeadX, y + pose.HeadY - lift);
        }

        if (pose.BodyOverHead)
            screen.Draw(body, x + pose.X, y + pose.Y);
        if (pose.Row == JumpRow)
            screen.Draw(sheet.Part(64 + pose.Column / 16 * 24, JumpRow, 24, 21), x - 4, y);
    }

    /// <summary>The pupils' sheet holds two blocks of seven rows, the other one columns of fourteen.</summary>
    private static Canvas Head(SheetBook sheets, int head, int view, int down = 0)
    {
        (int sheet, int cell, int rows, int top) = head < 42 ? (0, head % 21, 7, head / 21 * 112) : (2, head - 42, 14, 0);
        return sheets["face", sheet].Part(cell / rows * 64 + view * 16, cell % rows * 16 + top + down, 16, 16);
    }
}
