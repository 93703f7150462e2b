/*
 * Holds the poses as rows of 13 numbers that say how to put a figure together from a piece of body
 * and a piece of face. BuildPoses, called by NewGamePara, sets the count back to 0 and hands each
 * row of PoseRows to AddBodyFace. A pose has no id: its number is the position of its row, so
 * moving a row changes what other code gets for a number.
 */
using static java.util.JTool;

namespace form;

/// <summary>Poses of a figure: where face and body are cut from and how they join.</summary>
public partial class GameForm
{
    /// <summary>
    /// First index the pose, second the parameter P0 to P12.
    /// </summary>
    public static readonly int[][] BodyFace = MakeArray<int[][]>(64, 13);

    /// <summary>
    /// Poses in use, 46 after a build; also the number that the next one gets.
    /// </summary>
    public static int BodyFaceMax;

    /// <summary>Adds the next pose. P0 to P5: the body's offset, source and size. P6 to P11: the same for the face. P12: 1 draws
    /// the body over the face. A width of 0 draws nothing.</summary>
    public static void AddBodyFace(
        int P0, int P1, int P2, int P3, int P4, int P5, int P6, int P7, int P8, int P9, int P10, int P11, int P12)
    {
        // Each number goes through sbyte although the table holds int, so it must lie between -128
        // and 127. The largest source position now is 85.
        int[] pose = BodyFace[BodyFaceMax++];
        (pose[0], pose[1], pose[2], pose[3], pose[4], pose[5]) =
            ((sbyte)P0, (sbyte)P1, (sbyte)P2, (sbyte)P3, (sbyte)P4, (sbyte)P5);
        (pose[6], pose[7], pose[8], pose[9], pose[10], pose[11]) =
            ((sbyte)P6, (sbyte)P7, (sbyte)P8, (sbyte)P9, (sbyte)P10, (sbyte)P11);
        pose[12] = (sbyte)P12;
    }

    private static void BuildPoses()
    {
        // Without this a second build would add 46 poses to the 46 there and overrun the 64 rows.
        BodyFaceMax = 0;
        for (var row = new TableText(PoseRows); row.Next();)
        {
            AddBodyFace(
                row.Int(), row.Int(), row.Int(), row.Int(), row.Int(), row.Int(),
                row.Int(), row.Int(), row.Int(), row.Int(), row.Int(), row.Int(), row.Int());
        }
    }

    /// <summary>
    /// Poses 0 to 11 are three steps for each direction, so direction 2, step 1 is pose 7. Pose 28
    /// cuts a body of 16 by 21 at (0, 64) and puts it at (0, 8); it ends at 8 + 21 = 29, level with
    /// the walking bodies at 13 + 16.
    /// </summary>
    private const string PoseRows = """
        #              body             face over
           0 13  0  0 16 16  0  2  0 0 16 16    0  # walking, four directions
           0 13 16  0 16 16  0  3  0 0 16 16    0
           0 13 32  0 16 16  0  3  0 0 16 16    0
           0 13  0 16 16 16  0  2 16 0 16 16    0
           0 13 16 16 16 16  0  3 16 0 16 16    0
           0 13 32 16 16 16  0  3 16 0 16 16    0
           0 13  0 32 16 16  0  2 32 0 16 16    0
           0 13 16 32 16 16  0  3 32 0 16 16    0
           0 13 32 32 16 16  0  3 32 0 16 16    0
           0 13  0 48 16 16  0  2 48 0 16 16    0
           0 13 16 48 16 16  0  3 48 0 16 16    0
           0 13 32 48 16 16  0  3 48 0 16 16    0
           0 13 64 32 16 16  0  6  0 0 16 16    0
           2 13 64 48 16 16  2  3  0 0 16 16    0
           0 13 48  0 16 16  1  6 16 0 16 16    0
           0 13 48 16 16 16  0  2 16 0 16 16    0
           0 13 64  0 16 16 -1  6 32 0 16 16    0
           0 13 64 16 16 16  0  2 32 0 16 16    0
           0 13 48 32 16 16  0  6 48 0 16 16    0
          -1 13 48 48 16 16 -1  3 48 0 16 16    0
           0 13  0  0 16 16 -1  2 48 0 16 16    0
           0 13  0  0 16 16  0  2 16 0 16 16    0
           0 13  0 16 16 16  0  2  0 0 16 16    0
           0 13  0 16 16 16 -1  2 32 0 16 16    0
           0 13  0 32 16 16  1  2 16 0 16 16    0
           0 13  0 32 16 16  0  2 48 0 16 16    0
           0 13  0 48 16 16  1  2  0 0 16 16    0
           0 13  0 48 16 16  0  2 32 0 16 16    0
           0  8  0 64 16 21  0 -1 16 0 16 16    0
           0  8 16 64 16 21  0 -1 16 0 16 16    0
           0  8 32 64 16 21  0 -1 32 0 16 16    0
           0  8 48 64 16 21  0 -1 32 0 16 16    0
          -1 12  0 85 16 21  0  6 48 0 16 16    0
          -1 12 16 85 16 21  0  5 48 0 16 16    0
          -1 12 32 85 16 21  0  6 48 0 16 16    1
          -1 12 48 85 16 21  0  5 48 0 16 16    1
           0 13 64 32 16 16 -1  6 48 0 16 16    0
           0 13 64 32 16 16 -1  6 16 0 16 16    0
           0 13 48  0 16 16  1  6  0 0 16 16    0
           0 13 48  0 16 16  0  6 32 0 16 16    0
           0 13 64  0 16 16 -1  6 48 0 16 16    0
           0 13 64  0 16 16  0  6 16 0 16 16    0
           0 13 48 32 16 16  0  6 32 0 16 16    0
           0 13 48 32 16 16  1  6  0 0 16 16    0
           0 13 48 32 16 16  0  6 32 0 16 16    0
           0 13 48 32 16 16  1  6  0 0 16 16    0
        """;
}
