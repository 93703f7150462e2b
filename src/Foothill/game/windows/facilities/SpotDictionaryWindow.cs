using System.Linq;
using static form.GameForm;
using static form.MyFormBase;
using static form.WindowColours;

namespace form;

/// <summary>The popular spots known from any game, one a page: <c>List[StatusX]</c>. A spot needs its first two members, and the
/// third or the fourth, which take turns in one place as <c>FormTime</c> runs.</summary>
internal sealed class SpotDictionaryWindow : GameWindow
{
    private const int Known = 1, LastColumn = 2;

    /// <summary>Frames that one of two members shows, and that its turn lasts with the "or" after it.</summary>
    private const int ShownFrames = 15, TurnFrames = 20;

    private static readonly int CanBuildColour = Graphics.GetColorOfRGB(0, 36, 170);
    private static readonly int CannotBuildColour = Graphics.GetColorOfRGB(205, 26, 39);

    /// <summary>While no spot is known the deputy head says so instead.</summary>
    public static void Open()
    {
        ScrollList.Fill(SenmonMax, spot => SenmonEnabled[spot] == Known);
        if (ListMax == 0)
        {
            AddKaiwa(LT("見れる辞典がありません…"), WindowId.None);
            return;
        }

        FormTime = StatusX = StatusY = FormX = FormY = 0;
        ModeForm = WindowId.SpotDictionary;
    }

    public static bool CanBeBuilt(int spot) =>
        Stands(spot)
        || (CanHave(Member(spot, 0)) && CanHave(Member(spot, 1)) && (CanHave(Member(spot, 2)) || CanHave(Member(spot, 3))));

    public override void Update(SubForm host)
    {
        if (Cursor.WrapAcross(ref StatusX, ListMax))
            FormTime = 0;
    }

    public override void Draw(SubForm host, Graphics g)
    {
        int spot = List[StatusX];
        Card.DrawFrame(g, LT("人気ｽﾎﾟｯﾄ辞典"), StatusX, ListMax, right: 210);
        Card.DrawStillPanel(g);
        FacilityPicture.DrawGround(g, 20, 107, 196);
        DrawHeading(g, spot);
        int third = DrawAlternatives(g, Member(spot, 2), Member(spot, 3));
        DrawMember(g, Member(spot, 0), 0);
        DrawMember(g, Member(spot, 1), 1);
        DrawNames(g, spot, third);
        DrawBonuses(g, spot);
        if (Stands(spot))
            Card.DrawFooter(g, LT("学校内に存在します"), Blue);
        else
            Card.DrawFooter(g, LT("学校内に存在してません"), Dark);
    }

    private static bool Stands(int spot) => Standing.HasSpot(SenmonPoint[spot]);

    /// <summary>The slot of a member's type; 0 where the spot has no such member.</summary>
    private static int Member(int spot, int place) => KentikuPointIndex[SenmonKentikuP[spot][place]];

    /// <summary>Every map has plants, water and slopes.</summary>
    private static bool CanHave(int typeSlot) => typeSlot > 0 && (KentikuMode[typeSlot], KentikuPoint[typeSlot]) switch
    {
        (FacilityMode.Ordinary or FacilityMode.Pool, _) or (_, FacilityId.Lawn) => IsWithinReach(typeSlot),
        (FacilityMode.Plant, _) or (_, FacilityId.Pond or FacilityId.RaiseLand) => true,
        _ => false,
    };

    private static bool IsWithinReach(int typeSlot) => KentikuEnabled[typeSlot] >= ResearchState.Researchable;

    private static void DrawHeading(Graphics g, int spot)
    {
        const int Room = 204;
        (string state, int colour) = CanBeBuilt(spot) ? (LT("建設可能"), CanBuildColour) : (LT("現在建設不可"), CannotBuildColour);
        int width = g.StringWidth($"{SenmonName[spot]} {state}"), half = Math.Min(width, Room) / 2;
        g.Left(SenmonName[spot], 120 - half, Card.HeadingY, Plate, Room, width);
        g.Right(state, 120 + half, Card.HeadingY, colour, Room, width);
    }

    /// <summary>Draws the last member, or the one of two whose turn it is, and answers its type; 0 between two turns.</summary>
    private static int DrawAlternatives(Graphics g, int first, int second)
    {
        if (second > 0 && FormTime % TurnFrames >= ShownFrames)
        {
            g.Centre(LT("または"), CentreOf(LastColumn), 113, Blue);
            return 0;
        }

        int shown = second > 0 && FormTime / TurnFrames % 2 != 0 ? second : first;
        DrawMember(g, shown, LastColumn);
        return shown;
    }

    private static int CentreOf(int column) => 54 + 64 * column;

    private static void DrawMember(Graphics g, int typeSlot, int column)
    {
        if (typeSlot <= 0)
            return;

        int left = CentreOf(column) - 30;
        FacilityPicture.Draw(g, typeSlot, CentreOf(column), 170, (left, 111, 63, 65));
        g.SetClip(left, 111, 63, 65);
        FacilityPicture.DrawPlant(g, typeSlot, left, 169);
        FacilityPicture.DrawTile(g, typeSlot, left, 140);
        g.ClearClip();
    }

    /// <summary>Each name stands over its picture, as far as a long neighbour lets it. Where the row is too short for all, they
    /// are set equally small.</summary>
    private static void DrawNames(Graphics g, int spot, int lastShown)
    {
        const int Left = 20, Right = 216, LeastGap = 5, MostGap = 10;
        int[] widths =
            [WidthOf(Member(spot, 0)), WidthOf(Member(spot, 1)), Math.Max(WidthOf(Member(spot, 2)), WidthOf(Member(spot, 3)))];
        int needed = widths.Sum(), gap = Math.Clamp((Right - Left - needed) / LastColumn, LeastGap, MostGap);
        int room = Right - Left - LastColumn * gap, end = Right;
        int[] starts = new int[widths.Length];
        for (int column = LastColumn; column >= 0; column--)
        {
            widths[column] = Math.Min(widths[column], widths[column] * room / Math.Max(needed, 1));
            starts[column] = Math.Min(CentreOf(column) - widths[column] / 2, end - widths[column]);
            end = starts[column] - gap;
        }

        int begin = Left;
        for (int column = 0; column <= LastColumn; column++)
        {
            int typeSlot = column == LastColumn ? lastShown : Member(spot, column), start = Math.Max(starts[column], begin);
            if (typeSlot > 0)
                g.Centre(Facilities.NameInSpot(typeSlot), start + widths[column] / 2, 94, Blue, room, needed);
            begin = start + widths[column] + gap;
        }

        int WidthOf(int typeSlot) => typeSlot > 0 ? g.StringWidth(Facilities.NameInSpot(typeSlot)) : 0;
    }

    private static void DrawBonuses(Graphics g, int spot)
    {
        for (int kind = 0; kind < ResearchKind.FoundOnCampus; kind++)
        {
            Icons.Research(g, kind, 24 + 30 * kind, 172);
            if (SenmonUpKenkyu[spot][kind] != 0)
                DrawYen(g, 51 + 30 * kind, 178, SenmonUpKenkyu[spot][kind], YenMarks.Sign, YenAlign.Right);
        }

        for (int trait = 0; trait < SeikakuName.Length; trait++)
        {
            Icons.Trait(g, trait, 122 + 23 * trait, 172);
            Icons.Arrows(g, SenmonUpSeikaku[spot][trait], 132 + 23 * trait, 180);
        }
    }
}
