namespace surface;

/// <content>Lists beside a scroll bar. The wheel scrolls the one under the mouse, and a drag inside a list takes its rows along;
/// only a press that stays on a row opens it.</content>
public partial class GameView
{
    /// <summary>A list lies left of its bar, and is at most so wide. The wheel reaches a little beyond its ends.</summary>
    private const int ListWidth = 200, ListMargin = 10;

    /// <summary>So many pixels up or down a press may wander and still stay.</summary>
    private const int MostWander = 6;

    /// <summary>The scroll bar of the last drawing, if it has something to scroll, and the whole of its track.</summary>
    private TouchComponent? listBar_;
    private Area listTrack_;

    /// <summary>The press that began on a row, and whether it has become a drag.</summary>
    private RowPress? rowPress_;
    private bool isRowDrag_;

    /// <summary>Turns of the wheel that are no whole entry yet, as those of a touch pad.</summary>
    private float wheelRest_;

    /// <summary>Row, place, distance of the rows, and where the list stood.</summary>
    private readonly record struct RowPress(long Row, int Y, int Pitch, int Position);

    public override void BeginTouchRegist(Graphics g)
    {
        base.BeginTouchRegist(g);
        listBar_ = null;
    }

    public override bool OnWheel(int x, int y, float steps)
    {
        if (!HasList() || x < listTrack_.X - ListWidth || x > listTrack_.X + listTrack_.Width + ListMargin
            || y < listTrack_.Y - ListMargin || y > listTrack_.Y + listTrack_.Height + ListMargin)
            return false;

        wheelRest_ -= steps;
        int entries = (int)wheelRest_;
        wheelRest_ -= entries;
        ScrollList(Get(listBar_!.value) + entries);
        return true;
    }

    public override void DoBegin()
    {
        base.DoBegin();
        if (rowPress_ is not { } press)
            return;

        int moved = lastTouchY - press.Y;
        isRowDrag_ |= Math.Abs(moved) > MostWander;
        if (isRowDrag_ && HasList())
            ScrollList(press.Position - (int)MathF.Round((float)moved / press.Pitch));
    }

    public override void DoEnd()
    {
        base.DoEnd();
        if (!IsTouch())
            (rowPress_, isRowDrag_) = (null, false);
    }

    private void OnListRow(int type, TouchComponent c)
    {
        if (type == TouchEvent.TYPE_DOWN)
        {
            rowPress_ = new RowPress(c.GetKey(), lastTouchY, GetPitch(c), HasList() ? Get(listBar_!.value) : 0);
            Set(c.value, c);
        }
        else if (type == TouchEvent.TYPE_UP && rowPress_?.Row == c.GetKey())
        {
            OnMarkableRow(type, c);
        }
    }

    private bool HasList() => listBar_ is { } bar && ExistTouchComponent(bar);

    private void ScrollList(int position)
    {
        int before = Get(listBar_!.value);
        ScrollTo(position, listBar_, GetColumns(listBar_.id));
        if (Get(listBar_.value) != before)
            ClearMarker();
    }

    private int GetPitch(TouchComponent row)
    {
        int pitch = int.MaxValue;
        for (int i = 0; i < GetComponentLength(); i++)
        {
            TouchComponent other = GetComponent(i);
            if (other.id == row.id && other.paintY != row.paintY)
                pitch = Math.Min(pitch, Math.Abs(other.paintY - row.paintY));
        }

        return pitch == int.MaxValue ? row.height : pitch;
    }
}
