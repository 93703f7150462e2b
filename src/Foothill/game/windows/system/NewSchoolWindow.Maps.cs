using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <content>The first page: the maps, in <c>List</c>. Each opens when the one before it has been played to the end.</content>
internal sealed partial class NewSchoolWindow
{
    private const int MapRows = 5, FirstMapRow = 97;

    private static bool IsLocked(int index) => index > 0 && MapFieldClear[List[index - 1]] == 0;

    private static void UpdateMaps()
    {
        ScrollList.Update(MapRows);
        if (Cursor.Back())
        {
            ModeForm = WindowId.None;
            StatusY = 0;
        }
        else if (ScrollList.IsOnEntry && Cursor.Select())
        {
            ChooseMap(ScrollList.Index);
        }
    }

    private static void ChooseMap(int index)
    {
        if (IsLocked(index))
        {
            AddKaiwa(LT("このマップはひとつ前の<0>をエンディングまで遊ぶと追加されますよ!!/がんばって下さいね。",
                MapFieldName[List[index - 1]]), WindowId.NewSchool);
            return;
        }

        SaveForm(WindowId.NewSchool);
        MapFieldIndex = List[index];
        TurnTo(SchoolPage, NameRow);
    }

    private static void DrawMaps(SubForm host, Graphics g)
    {
        g.DrawImage(imgRoad[1], 28, 56, 108, 0, 108, 45);
        g.DrawImage(imgYorokobi, 138, 71, 155, 32, 14, 28);
        g.DrawImage(imgYorokobi, 118, 71, 155, 92, 14, 28);
        DrawHuman(g, 28, 70, 65, 47, Pose.StandEast);

        DrawBox(g, 17, 90, 219, 183);
        ScrollList.AddScrollBar(host, g, MapRows, 90, 91);
        g.Right(LT("ｸﾘｱﾎﾟｲﾝﾄ"), 212, 74, WindowColours.Blue, 58);
        if (ScrollList.IsOnEntry)
            g.Centre(MapFieldMemo[ScrollList.Entry], 120, 187, WindowColours.Blue, 210);

        ScrollList.DrawCursor(g, FirstMapRow);
        ScrollList.AddRows(host, g, TouchOption.FLAG_MARKER, MapRows, FirstMapRow);
        for (int row = 0; row < ScrollList.Shown(MapRows); row++)
            DrawMap(g, FormY + row, FirstMapRow + 1 + ScrollList.Pitch * row);
        DrawHand(g, 211, FirstMapRow + 2 + ScrollList.Pitch * StatusY);
    }

    private static void DrawMap(Graphics g, int index, int y)
    {
        int map = List[index];
        g.Left($"{index + 1}.{LT(MapFieldName[map])}", 28, y, WindowColours.Dark);
        if (MapFieldClear[map] != 0)
            g.Right(Comma(MapFieldClear[map]) + "P ", 212, y, WindowColours.Dark);
        else if (IsLocked(index))
            g.Right(LT("ﾏｯﾌﾟｸﾘｱでGET!!"), 212, y, WindowColours.Red, 86);
        else
            g.Right(LT("未ｸﾘｱ"), 212, y, WindowColours.BrightBlue, 86);
    }
}
