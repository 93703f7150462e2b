using System.Linq;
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
        float[] lines = [.. Shown().Select(text => text.Place.Y + text.Place.Height / 2 - View.GetY())];
        return [.. from area in Enumerable.Range(0, View.GetComponentLength()).Select(i => View.GetComponent(i))
                   where area.id == GameView.ID_SLIST && !lines.Any(line => line >= area.y && line <= area.y + area.height)
                   select area.value & 0xffff];
    }
}
