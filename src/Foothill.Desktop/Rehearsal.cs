using System.Collections.Generic;
using System.Linq;
using Engine;

namespace Foothill.Desktop;

/// <summary>
/// A card makes its program for a kind of drawing when it first meets it, which can take most of a frame, and a school's first
/// picture has several new kinds. So each is drawn once, unseen, while the boot screen shows: one kind a frame.
/// </summary>
sealed class Rehearsal : Component
{
    // A card that draws in software tells pictures apart by whether their sides are powers of two.
    static readonly (int Width, int Height)[] AnySides = [(3, 3), (2, 3), (3, 2), (2, 2)], OddSides = [(3, 3)];

    static readonly (State State, (int Width, int Height)[] Pictures)[] Kinds =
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

    readonly Queue<(State State, (int Width, int Height) Sides)> left =
        new(Kinds.SelectMany(kind => kind.Pictures, (kind, sides) => (kind.State, sides)));

    /// <summary>Draws into the window, which is cleared right afterwards.</summary>
    protected override void HostBeforeCameras()
    {
        if (!left.TryDequeue(out var next)) return;
        using var picture = new Texture(next.Sides.Width, next.Sides.Height);
        var quad = Gpu.Quads(next.State, picture, 1);
        for (var corner = 0; corner < quad.Length; corner++)
        {
            int x = corner is 1 or 2 ? 1 : 0, y = corner / 2;
            quad[corner] = new Vertex(x, y, 0, x, y, Colour.White);
        }
        Gpu.Flush();
    }
}
