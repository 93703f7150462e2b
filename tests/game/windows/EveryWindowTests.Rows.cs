using System.Linq;
using Engine;
using form;
using surface;
using static form.GameForm;

namespace Tests.game.windows;

/// <content>Lists, whose rows are drawn and registered apart from each other.</content>
public sealed partial class EveryWindowTests
{
    /// <summary>The rows of a list that can be clicked, and in which nothing is to be read. The build menu shows pictures.</summary>
    private static List<int> BareRows()
    {
        if (ModeForm == WindowId.Build)
            return [];
        List<float> lines = [];
        void Look(string text, Area place)
        {
            if (SurfaceManagerBase.CurrentSurface == View && !string.IsNullOrWhiteSpace(text))
                lines.Add(place.Y + place.Height / 2 - View.GetY());
        }
        Graphics.TextDrawn += Look;
        Frames(1);
        Graphics.TextDrawn -= Look;
        return [.. from area in Enumerable.Range(0, View.GetComponentLength()).Select(i => View.GetComponent(i))
                   where area.id == GameView.ID_SLIST && !lines.Any(line => line >= area.y && line <= area.y + area.height)
                   select area.value & 0xffff];
    }
}
