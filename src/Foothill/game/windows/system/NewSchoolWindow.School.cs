using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <content>The second page: the school's name, and a row for the uniform of each sex.</content>
internal sealed partial class NewSchoolWindow
{
    private const int FirstUniformRow = 1, SchoolNameLength = 16;

    private static readonly string[] SchoolHints =
        ["↑↓ｷｰで移動 決定で学校名変更", "← → キーで制服を変更", "← → キーで制服を変更", "決定キーで次の画面へ"];

    private static void UpdateSchool(SubForm host)
    {
        if (StatusY - FirstUniformRow is var sex and (Boy or Girl))
            ChangeUniform(sex);
        Cursor.Wrap(ref StatusY, FormRows);

        if (Cursor.Back())
        {
            LoadForm(WindowId.NewSchool);
        }
        else if (StatusY == NameRow && Cursor.Select())
        {
            AskForName(host, SubForm.KEYBOARDINPUT_ID_SCHOOLNAME, "学校名", SchoolName, SchoolNameLength);
        }
        else if (StatusY == ButtonRow && Cursor.Select())
        {
            DressStudent();
            TurnTo(StudentPage, NameRow);
        }
    }

    /// <summary>Steps through the uniforms that have been unlocked.</summary>
    private static void ChangeUniform(int sex)
    {
        TListMax = 0;
        for (int uniform = 0; uniform < SeifukuEnabled[sex].Length; uniform++)
        {
            if (SeifukuEnabled[sex][uniform] == 1)
                TList[TListMax++] = uniform;
        }

        if (Cursor.Turn(ref SetSeifukuIndex[sex], TListMax))
            SeifukuKigae[sex][0] = SeifukuGraph[sex][TList[SetSeifukuIndex[sex]]];
    }

    private static void DrawSchool(Graphics g)
    {
        DrawForm(g, "学校名と制服を決めましょう", SchoolHints);
        ScrollList.AddIdleBar(g, 106, 75);
        g.DrawImage(imgMain, 28, 83, 38, 68, 19, 16);
        g.Left(LT("学校名"), 54, 85, WindowColours.Blue, 48);
        DrawField(g, NameRow, SchoolName, 104, 85, 100);
        if (StatusY == NameRow)
            DrawHand(g, 202, 86);

        DrawUniform(g, Boy, "男子の制服", 0);
        DrawUniform(g, Girl, "女子の制服", 35);
        DrawButton(g, "次へ >>");
    }

    private static void DrawUniform(Graphics g, int sex, string label, int face)
    {
        int row = FirstUniformRow + sex, y = 110 + 26 * sex;
        DrawHuman(g, 32 + 22 * sex, 115, face, SeifukuKigae[sex][0], Pose.StandSouth + Stride);
        g.Left(LT(label), 80, y, WindowColours.Blue, 62);
        DrawField(g, row, LT("その <0>", SetSeifukuIndex[sex] + 1), 157, y, 46);
        PageArrows.AddSteppers(g, y + 2, 150, 206, row, TouchOption.FLAG_MAX_PRIORITY);
    }
}
