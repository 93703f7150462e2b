using static form.GameForm;
using static form.MyFormBase;
using static form.WindowColours;

namespace form;

/// <content>What the pages of a student share: keys, frame and the line with name and class.</content>
internal sealed partial class PersonWindow
{
    private const int ProfilePage = 0, MarksPage = 1, FirstFriendsPage = 2;

    private static int StudentPages => FirstFriendsPage + FriendsPages;

    private static void UpdateStudent()
    {
        if (Cursor.WrapAcross(ref StatusX, SeitoListMax) && SeitoListMax > 1)
            FormTime2 = 0;
        FollowCursor();
        FormY = Math.Clamp(FormY + Cursor.StepDown, ProfilePage, StudentPages - 1);
        StatusY = 0;

        if (FormX == ChairChoice)
            UpdateChoice(WindowId.SchoolEvent, ElectChair);
        else if (FormX == ChallengerChoice)
            UpdateChoice(WindowId.Subjects, SendChallenger);
        else if (!FollowOrGoBack() && Cursor.Select())
            PressButtonOfPage();
    }

    private static void PressButtonOfPage()
    {
        if (FormY == ProfilePage)
            GiveCareerAdvice();
        else if (FormY == MarksPage)
            GoToClassroom();
    }

    private static void DrawStudent(Graphics g)
    {
        DrawStudentFrame(g);
        Card.DrawPanel(g);
        if (FormY >= FirstFriendsPage)
        {
            DrawFriends(g);
            return;
        }

        DrawNameAndClass(g);
        if (FormX == ChallengerChoice)
            DrawTaskChance(g);
        if (FormY == ProfilePage)
            DrawProfile(g);
        else
            DrawMarks(g);
    }

    private static void DrawStudentFrame(Graphics g)
    {
        string title = FormX switch
        {
            Transfer         => LT("転校生の情報"),
            ChairChoice      => LT("<0>委員長", ZyugyoName[ZyugyoIndex]),
            ChallengerChoice => LT("課題に挑戦"),
            _                => LT("生徒の情報"),
        };
        Card.DrawFrame(g, title, StatusX, SeitoListMax, left: 24, right: 212);
        if (FormX != Transfer)
        {
            ScrollList.AddPageBar(g, StudentPages);
            return;
        }

        DrawScrollBarY(g, 219, 86, 107, 1, 0, 1);
        ScrollList.AddPageBar(g, 1);
        Cursor.AddAnywhere();
    }

    private static void DrawNameAndClass(Graphics g)
    {
        const int YearRoom = 100;
        int student = HumanIndex;
        if (!People.HasClass(student))
        {
            string year = LT("<0>年 無所属", People.YearOf(student) + 1);
            g.Right(year, 212, Card.HeadingY, Red, YearRoom);
            g.Left(People.NameOf(student), 28, Card.HeadingY, Blue, 180 - Math.Min(g.StringWidth(year), YearRoom));
        }
        else
        {
            g.Centre(JClass(HumanClass[student]), 182, Card.HeadingY, HumanHome[student] < 0 ? Red : Dark);
            g.Left(People.NameOf(student), 28, Card.HeadingY, Blue, 122);
        }
    }
}
