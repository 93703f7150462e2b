namespace form;

/// <summary>Every person of the game is drawn here: a pose says how body and face lie to each other, the body number which
/// clothes, the face number which head.</summary>
public partial class GameForm
{
    // Columns of a pose.
    private const int BodyDX = 0, BodyDY = 1, BodySX = 2, BodySY = 3, BodyW = 4, BodyH = 5;
    private const int FaceDX = 6, FaceDY = 7, FaceSX = 8, FaceSY = 9, FaceW = 10, FaceH = 11;
    private const int Stacking = 12, BodyUnder = 0, BodyOver = 1;

    /// <summary>The principal's body: broad shoulders, on which the head sits differently.</summary>
    private const int BroadBody = 5;

    /// <summary>An animal costume, which hides the head.</summary>
    private const int CostumeBody = 45;

    private const int TallFace = 63;
    private const int FacesOnFirstSheet = 42, FaceRowHeight = 16, FaceColumnWidth = 64;

    /// <summary>So far below each face lies the same one laughing.</summary>
    private const int LaughsY = 224;

    // The raised arms of the four jumps, two by two on the body's sheet.
    private const int ArmsDX = -4, ArmsSX = 64, ArmsSY = 64, ArmsW = 24, ArmsH = 21;

    /// <summary>What a person wears: students the uniform they chose, all others their own clothes.</summary>
    public static int HumanBody(int t) => HumanBody(t, 0);

    public static int HumanBody(int t, int TMode)
    {
        int resident = HumanZyumin[t];
        return HumanSyurui[t] != PersonKind.Student ? ZyuminBody[resident] : SeifukuKigae[ZyuminSeibetu[resident]][HumanKigae[t]];
    }

    public static void DrawHuman(Graphics g, int x, int y, int TFace, int TBody, int TMode) =>
        DrawHuman(g, x, y, TFace, TBody, TMode, 0);

    /// <summary>Draws a figure in a pose; with <paramref name="TFire"/> above 0 its aura burns behind it.</summary>
    public static void DrawHuman(Graphics g, int x, int y, int TFace, int TBody, int TMode, int TFire)
    {
        int pose = TMode;
        if (TMode is Pose.Swim or Pose.Swim2)
        {
            DrawSwimmer(g, x, y, TBody, TMode);
        }
        else
        {
            if (TFire > 0)
                g.DrawImage(imgFire, x - 2, y, 19 * (KeyAnimeT / 3 % 2), GetFlameRow(TFire), 19, 26);
            pose = GetPose(TBody, TMode);
            DrawFigure(g, x, y, TFace, TBody, TMode, pose, TMode is Pose.EastLookSouth or Pose.SouthLookWest);
        }

        if (DebugVisNumber == 1)
            DrawPoseNumber(g, x, y, pose);
    }

    /// <summary>The same figure, half seen through, without an aura and never seated.</summary>
    public static void DrawHuman2(Graphics g, int x, int y, int TFace, int TBody, int TMode, int TFire)
    {
        g.SetRenderMode(Graphics.OP_ADD, 80, 175);
        if (TMode is not (Pose.Swim or Pose.Swim2))
            DrawFigure(g, x, y, TFace, TBody, TMode, GetPose(TBody, TMode), false);
        g.SetRenderMode(Graphics.OP_REPL, 255, 0);
    }

    private static void DrawSwimmer(Graphics g, int x, int y, int body, int pose)
    {
        int[] row = BodyFace[pose];
        g.DrawImage(imgBill[18], x + row[FaceDX], y + row[FaceDY], 120, (pose - Pose.Swim) * 40 + BodySeibetu[body] * 20, 23, 20);
    }

    /// <summary>Draws body and face of a pose. The head's place follows the pose asked for, not the one drawn instead.</summary>
    private static void DrawFigure(Graphics g, int x, int y, int face, int body, int asked, int pose, bool lowerHead)
    {
        int[] row = BodyFace[pose];
        bool isJumping = pose is >= Pose.JumpEast and <= Pose.JumpSouth2;
        if (row[Stacking] == BodyUnder)
            DrawBody(g, x, y, body, row);
        if (row[FaceW] > 0 && row[FaceH] > 0 && body != CostumeBody)
        {
            (int dx, int dy) = GetHeadShift(body, asked);
            if (body == BroadBody && lowerHead)
                dy++;
            if (face == TallFace)
                dy++;
            DrawFace(g, x + row[FaceDX] + dx, y + row[FaceDY] + dy, face, row, isJumping ? LaughsY : 0);
        }

        if (row[Stacking] == BodyOver)
            DrawBody(g, x, y, body, row);
        if (isJumping)
            DrawRaisedArms(g, x, y, body, pose - Pose.JumpEast);
    }

    /// <summary>Arms in the air are wider than the figure and lie before its hair, so they have cells of their own.</summary>
    private static void DrawRaisedArms(Graphics g, int x, int y, int body, int jump) => g.DrawImage(
        imgBody[body], x + ArmsDX, y, ArmsSX + jump % 2 * ArmsW, ArmsSY + jump / 2 * ArmsH, ArmsW, ArmsH);

    private static void DrawBody(Graphics g, int x, int y, int body, int[] row)
    {
        if (row[BodyW] > 0 && row[BodyH] > 0)
            g.DrawImage(imgBody[body], x + row[BodyDX], y + row[BodyDY], row[BodySX], row[BodySY], row[BodyW], row[BodyH]);
    }

    /// <summary>The first sheet holds its faces in two blocks of seven rows, the later ones in columns of fourteen.</summary>
    private static void DrawFace(Graphics g, int x, int y, int face, int[] row, int down)
    {
        bool first = face < FacesOnFirstSheet;
        int sheet = first ? 0 : (face - FacesOnFirstSheet) / FacesOnFirstSheet + 2;
        int rows = first ? 7 : 14;
        int cell = first ? face % 21 : (face - FacesOnFirstSheet) % FacesOnFirstSheet;
        int block = first && face >= 21 ? 7 * FaceRowHeight : 0;
        g.DrawImage(imgFace[sheet], x, y, row[FaceSX] + FaceColumnWidth * (cell / rows),
            row[FaceSY] + FaceRowHeight * (cell % rows) + block + down, row[FaceW], row[FaceH]);
    }

    private static (int X, int Y) GetHeadShift(int body, int pose)
    {
        int y = BodySyurui[body] != 1 ? -1 : body == BroadBody ? 0 : -3;
        if (body != BroadBody)
            return (0, y);
        return pose switch
        {
            15 or 17 => (0, y + 1),
            20 or 36 or 39 => (2, y),
            23 => (4, y),
            24 => (-4, y),
            26 or 41 or 43 => (-2, y),
            _ => (0, y),
        };
    }

    /// <summary>Clothes of the second kind have no pictures for some poses and take similar ones.</summary>
    private static int GetPose(int body, int pose) => BodySyurui[body] != 1 ? pose : pose switch
    {
        28 => 4,
        29 => 5,
        30 => 7,
        31 => 8,
        >= 32 and <= 35 => 18,
        _ => pose,
    };

    private static int GetFlameRow(int strength) => strength switch
    {
        <= 3 => 0,
        <= 7 => 29,
        <= 9 => 58,
        _ => 87,
    };

    private static void DrawPoseNumber(Graphics g, int x, int y, int pose)
    {
        g.SetColor(255, 255, 255);
        g.DrawString(pose, x - 7, y);
        g.DrawString(pose, x - 5, y);
        g.DrawString(pose, x - 6, y + 1);
        g.DrawString(pose, x - 6, y - 1);
        g.SetColor(255, 30, 30);
        g.DrawString(pose, x - 6, y);
    }
}
