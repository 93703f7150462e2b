using static form.GameForm;
using static form.MyFormBase;
using static form.WindowColours;

namespace form;

/// <content>A student's last pages: the friends, and how close each one is.</content>
internal sealed partial class PersonWindow
{
    private const int FriendsPerPage = 6;

    /// <summary>At least one, which says that there are none.</summary>
    private static int FriendsPages => (FriendListMax - 1) / FriendsPerPage + 1;

    private static void ListFriends()
    {
        FriendListMax = 0;
        for (int other = 0; other < HumanMax; other++)
        {
            if (other != HumanIndex && HumanEnabled[other] > 0 && HumanFriend[HumanIndex][other] > 0)
                FriendList[FriendListMax++] = other;
        }
    }

    private static void DrawFriends(Graphics g)
    {
        Portrait.DrawHead(g, HumanIndex, 27, 65);
        Column.DrawHeadings(g, Column.From(48, LT("<0>と", People.NameOf(HumanIndex))), Column.UpTo(206, LT("親しさ")));
        if (FriendListMax == 0)
        {
            g.Left(LT("友達はいません"), 48, 94, Vacant);
            return;
        }

        Card.DrawFooter(g, LT("友達が <0>人います", HumanFriendMax[HumanIndex]), Blue);
        int first = (FormY - FirstFriendsPage) * FriendsPerPage;
        for (int row = 0; row < FriendsPerPage && first + row < FriendListMax; row++)
            DrawFriend(g, FriendList[first + row], 89 + ScrollList.Pitch * row);
    }

    private static void DrawFriend(Graphics g, int friend, int y)
    {
        int stars = HumanFriend[HumanIndex][friend] switch { >= 10 => 4, >= 6 => 3, >= 3 => 2, _ => 1 };
        Portrait.DrawHead(g, friend, 27, y);
        g.Left(ZyuminName[HumanZyumin[friend]], 48, y + 5, Dark, 85);
        Icons.SchoolYear(g, friend, 136, y + 6);
        Icons.Stars(g, stars, stars, 164, y + 7);
    }
}
