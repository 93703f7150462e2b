using static form.GameForm;

namespace form;

/// <summary>Draws the stage of a scene from the back to the front: backdrop, onlookers, the walkers between the layers of the
/// scenery, the audience, and the balloons.</summary>
internal static class ScenePicture
{
    /// <summary>The rows of the audience, the front one first: from which to which size of the school each is there, where it
    /// sits, and whether its outer benches are the boys'.</summary>
    private static readonly (int From, int To, int X, int Y, bool BoysOutside)[] Audience =
    [
        ( 0,  5, 22, 137, true),
        ( 6, 99, 38, 137, false),
        (11, 15, 30, 148, true),
        (16, 99, 46, 148, false),
    ];

    public static void Draw(Graphics g, SceneScript script)
    {
        Span<int> order = stackalloc int[HumanSceneMax];
        SortByDepth(order);

        Stage.Clip(g);
        Stage.DrawBackdrop(g);
        script.DrawOnlookers(g);
        DrawArches(g, 38);
        DrawWalkers(g, order, behindWall: true);
        if (SceneGraph == EventPicture.Gate)
            g.DrawImage(imgEvent[0], Stage.Left, 108, 0, 81, Stage.Width, 29);
        DrawWalkers(g, order, behindWall: false);
        DrawArches(g, 20);
        if (SceneHumanBack == 1)
            DrawAudience(g);
        if (SceneGraph == EventPicture.Classroom)
            DrawDesks(g);

        // In lessons the balloons of the outer desks reach beyond the picture.
        if (ZyugyoIndex >= 0)
            g.ClearClip();
        foreach (int slot in order)
            DrawBalloon(g, new Walker(slot));
        g.ClearClip();
    }

    /// <summary>Draws all teachers in a row, the first at <paramref name="x"/>.</summary>
    public static void DrawTeachers(Graphics g, int x, int y, int step, int pose)
    {
        for (int person = 0; person < HumanMax; person++)
        {
            if (!People.IsTeacher(person))
                continue;
            DrawHuman(g, x, y, HumanFace[person], HumanBody(person), pose);
            x += step;
        }
    }

    /// <summary>Equals keep the order of their slots.</summary>
    private static void SortByDepth(Span<int> order)
    {
        for (int slot = 0; slot < order.Length; slot++)
        {
            int at = slot;
            for (; at > 0 && HumanSceneY[order[at - 1]] > HumanSceneY[slot]; at--)
                order[at] = order[at - 1];
            order[at] = slot;
        }
    }

    private static void DrawWalkers(Graphics g, ReadOnlySpan<int> order, bool behindWall)
    {
        foreach (int slot in order)
        {
            var walker = new Walker(slot);
            if (walker.PixelY - 2 < SceneZenmenHumanY != behindWall)
                continue;
            int person = walker.Person;
            DrawHuman(g, walker.PixelX - 8, walker.PixelY - 28, HumanSceneFaceG[slot], HumanBody(person), walker.Pose,
                People.IsTeacher(person) ? 0 : HumanFireNow[person]);
        }
    }

    /// <summary>Draws the outer <paramref name="width"/> pixels of the arches: walkers pass between their two posts.</summary>
    private static void DrawArches(Graphics g, int width)
    {
        if (SceneArchLeft == 1)
            g.DrawImage(imgEvent[0], 33, 98, 180, 0, width, 41);
        if (SceneArchRight == 1)
            g.DrawImage(imgEvent[0], 207 - width, 98, 218 - width, 41, width, 41);
    }

    private static void DrawAudience(Graphics g)
    {
        int students = SchoolHumanMax[PersonKind.Student];
        foreach ((int From, int To, int X, int Y, bool BoysOutside) row in Audience)
        {
            if (students < row.From || students > row.To)
                continue;
            for (int bench = 0; bench < 3; bench++)
            {
                bool boys = SchoolBoy switch { 100 => true, 0 => false, _ => row.BoysOutside == (bench != 1) };
                g.DrawImage(imgHumanBack, row.X + 66 * bench, row.Y, 0, boys ? 16 : 0, 48, 16);
            }
        }
    }

    private static void DrawDesks(Graphics g)
    {
        g.DrawImage(imgEvent[0], 41, 132, 23, 81, 17, 13);
        for (int desk = 0; desk < 4; desk++)
            g.DrawImage(imgEvent[0], 71 + 35 * desk, 133, 0, 81, 22, 13);
    }

    private static void DrawBalloon(Graphics g, Walker walker)
    {
        if (!walker.HasBalloon)
            return;
        int top = walker.PixelY + HumanSceneFukiY[walker.Slot] - 52;
        if (walker.ShowsPoints)
            DrawPoints(g, walker.PixelX, top, HumanSceneFukiIndex[walker.Slot], HumanSceneFukiPlus[walker.Slot]);
        else
            DrawFuki(g, walker.PixelX, top, HumanSceneFukiIndex[walker.Slot], false);
    }

    private static void DrawPoints(Graphics g, int x, int top, int researchKind, int points)
    {
        g.DrawImage(imgMain, x - 22, top, 0, 195, 23, 18);
        g.DrawImage(imgMain, x, top, 50, 195, 22, 18);
        g.DrawImage(imgMain, x - 2, top + 16, 72, 195, 5, 5);

        int left = x - (points == 0 ? 14 : 8 * $"{points}".Length + 24) / 2;
        if (points != 0)
        {
            g.DrawImage(imgMain, left + 15, top + 5, 223, points > 0 ? 66 : 75, 8, 9);
            DrawYen(g, left + 24, top + 4, points, YenMarks.None, YenAlign.Left);
        }

        Icons.Research(g, researchKind, left - 2, top);
    }
}
