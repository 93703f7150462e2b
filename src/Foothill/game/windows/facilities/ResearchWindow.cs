using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>The facility types that can be researched, with what they cost, as a <see cref="ScrollList"/>.</summary>
internal sealed class ResearchWindow : GameWindow
{
    private const int FirstColumn = 158, ColumnPitch = 27;

    public override void Update(SubForm host)
    {
        ScrollList.Update();
        if (!Cursor.Select() || !ScrollList.IsOnEntry)
            return;

        KentikuIndex = ScrollList.Entry;
        if (Research.LackingKind(KentikuIndex) is { } kind)
        {
            AddKaiwa(LT("<0>の研究をするには、<1>ﾎﾟｲﾝﾄが足りません。", $"{KentikuName[KentikuIndex]}\t{KenkyuString[kind]}"),
                WindowId.Research);
        }
        else
        {
            ResearchConfirmWindow.Open();
        }
    }

    public override void Draw(SubForm host, Graphics g)
    {
        Card.DrawFrame(g, LT("新しい施設を研究"));
        Card.DrawPanel(g);
        g.Left(LT("消費ﾎﾟｲﾝﾄ"), 28, 70, WindowColours.Blue, 110);
        for (int i = 0; i < ResearchKind.FoundOnCampus; i++)
            Icons.Research(g, i, FirstColumn - 17 + ColumnPitch * i, 68);

        ScrollList.AddScrollBar(host, g);
        ScrollList.DrawCursor(g);
        ScrollList.AddRows(host, g, TouchOption.FLAG_MARKER);
        for (int row = 0; row < ScrollList.Shown(); row++)
            DrawRow(g, List[FormY + row], 94 + ScrollList.Pitch * row);

        if (!ScrollList.IsOnEntry)
            return;
        if (Research.LackingKind(ScrollList.Entry) is { } kind)
            g.Centre(LT("<0>ﾎﾟｲﾝﾄが足りません", KenkyuString[kind]), 120, 198, WindowColours.Red);
        else
            g.Centre(LT("決定キーで研究をします"), 120, 198, WindowColours.Dark);
    }

    private static void DrawRow(Graphics g, int facilitySlot, int y)
    {
        bool isAffordable = Research.LackingKind(facilitySlot) is null;
        int colour = isAffordable ? WindowColours.Dark : WindowColours.Red;
        g.Left(KentikuName[facilitySlot], 28, y, colour, 78);
        Icons.Level(g, 109, y + 2);
        DrawYen(g, 122, y + 2, KentikuLevel[facilitySlot], YenMarks.None, YenAlign.Left, YenColour.Highlight);
        for (int kind = 0; kind < ResearchKind.FoundOnCampus; kind++)
        {
            if (KenkyuCost(facilitySlot, kind) is > 0 and var cost)
                DrawYen(g, FirstColumn + ColumnPitch * kind, y + 2, isAffordable ? cost : -cost, YenMarks.None, YenAlign.Right);
        }
    }
}
