using System.Linq;
using Engine;

namespace Foothill.Desktop;

/// <summary>A card makes its program for a kind of drawing, and finds room for a sheet, when it first meets them. A school's
/// first picture has more of both than fit into a frame. So each is drawn once, unseen, while the boot screen shows: a little in
/// every frame.</summary>
internal sealed class Rehearsal : Component
{
    private readonly record struct Sides(int Width, int Height);

    // A card that draws in software tells pictures apart by whether their sides are powers of two.
    private static readonly Sides[] AnySides = [new(3, 3), new(2, 3), new(3, 2), new(2, 2)], OddSides = [new(3, 3)];

    private static readonly (State State, Sides[] Pictures)[] Kinds =
    [
        // The title and the windows.
        (new(Blend.Off, untinted: true), OddSides),
        (new(Blend.Alpha, untinted: true), AnySides),
        // The campus: cut-out pictures, then the solid and the translucent pixels of the others.
        (new(Blend.Alpha, Depth.TestAndWrite, discard: Discard.Invisible, untinted: true), AnySides),
        (new(Blend.Alpha, Depth.TestAndWrite, discard: Discard.Translucent, untinted: true), OddSides),
        (new(Blend.Alpha, Depth.Test, discard: Discard.Solid, untinted: true), OddSides),
        // What shines through.
        (new(Blend.Alpha, Depth.Test), OddSides),
        (new(Blend.Alpha, Depth.Test, discard: Discard.Translucent), OddSides),
        (new(Blend.Alpha, Depth.Test, discard: Discard.Solid), OddSides),
    ];

    /// <summary>Sheets of so many pixels go to the card in one frame.</summary>
    private const int PixelsPerFrame = 1 << 20;

    private readonly Queue<(State State, Sides Sides)> waiting_ =
        new(Kinds.SelectMany(kind => kind.Pictures, (kind, sides) => (kind.State, sides)));

    private Queue<Texture>? sheets_;

    /// <summary>Draws into the window, which is cleared right afterwards.</summary>
    protected override void HostBeforeCameras()
    {
        if (waiting_.TryDequeue(out (State State, Sides Sides) kind))
        {
            using var picture = new Texture(kind.Sides.Width, kind.Sides.Height);
            Draw(kind.State, picture);
            return;
        }

        sheets_ ??= CampusSheets();
        for (int pixels = 0; pixels < PixelsPerFrame && sheets_?.TryDequeue(out Texture? sheet) == true;)
        {
            if (!sheet.IsDisposed)
                Draw(new State(Blend.Alpha, untinted: true), sheet);
            pixels += sheet.Width * sheet.Height;
        }
    }

    /// <summary>Null until the loader has them all; the sounds are its last.</summary>
    private static Queue<Texture>? CampusSheets() => main.AppData.GetInstance() is { resSound_: not null } data
        ? new(new[] { data.resSeason_, data.resMap_, data.resBill_, data.resOther_ }
            .SelectMany(set => set!.img).Select(image => image?.GetImage()).OfType<Texture>())
        : null;

    private static void Draw(State state, Texture picture)
    {
        Span<Vertex> quad = Gpu.Quads(state, picture, 1);
        for (int corner = 0; corner < quad.Length; corner++)
        {
            int x = corner is 1 or 2 ? 1 : 0, y = corner / 2;
            quad[corner] = new Vertex(x, y, 0, x, y, Colour.White);
        }

        Gpu.Flush();
    }
}
