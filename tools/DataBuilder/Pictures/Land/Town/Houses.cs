/*
 * Draws one building on its layer for each public method. Most paint two walls with Front,
 * sometimes dressed by Timber or a local function, and give them to Build, which lays the shade,
 * raises the walls and puts on the roof. Round buildings come from Tower, and Flats and Tent are
 * put together from boxes and faces directly. Later drawing covers earlier, so what stands behind
 * a house comes before Build, and chimneys, hedges and goods in front come after it.
 */
using DataBuilder.Kit;
using DataBuilder.Pictures.Facilities;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Land.Town;

/// <summary>The neighbours' houses. They stand further off than the school's, so they are smaller.</summary>
public sealed class Houses(Layer lot, Season season)
{
    /// <summary>
    /// Build takes the outline from one of these and asks Facing for the colours of the slopes,
    /// bare or under snow.
    /// </summary>
    private static readonly Roofing
        Blue = new(Navy, Blue1, Blue2, Blue3), Slate = new(Hair0, Crag0, Crag1, Crag2), Red = new(Red0, Red1, Red2, Red3),
        Thatch = new(Wood1, Wood2, Soil2, Soil3), Green = new(Leaf0, Leaf1, Turf, Leaf3),
            Clay = new(Skin0, Hair3, Skin1, Skin2);

    private bool IsSnowy => season == Season.Winter;

    public void Cottage()
    {
        // The walls must fit the body: the front is LengthA by Height, here 21 by 12, and the side
        // LengthB by Height, here 15 by 12. The same holds for each call of Build.
        Build(new(4, 5, 21, 15, 12), Front(21, 12, Cream, "wdw"), Front(15, 12, Wood5, "w"), Blue, rise: 8, hip: 0);
        lot.Stand(Prop.Of("ddddddddddddd\nd.WWW.RR.NN.d\nd.WWW.RR.NN.d\nd.WWw....NB.d\nd...........d\nd...........d"), 11, 27)
            .Stand(WildPlants.Shrub(10, 2, season), 27, 25);
    }

    public void TownHouse()
    {
        // Two storeys need 16 of the 20 rows, so the upper windows begin at row 4 and the lower at
        // row 12. A hip of 7 shortens the ridge to 19 - 14 = 5.
        Build(new(5, 5, 19, 16, 20), Front(19, 20, Paper, "ww", "dw"), Front(16, 20, Stone2, "w", "w"), Slate, rise: 7, hip: 7);
        // The low wall at b = 26 stands clear of the house, whose front is at 5 + 16 = 21, and so
        // is drawn after it.
        lot.Solid(Stone0, grid =>
            grid.Box(13, 26, 15, 2, 0, 4, IsSnowy ? White : Stone3, Prop.Bricks(Stone2, Stone3, Stone1), Stone1))
            .Stand(Prop.Of(".qqq.\nqQRrq\nqkkkq\nqRRrq\nqRRrq\n.qqq.\n..t.."), 6, 27);
    }

    public void Farmhouse()
    {
        // An empty storey leaves the side without windows, but Timber still gives it beams.
        Build(new(4, 5, 22, 16, 10), Timber(Front(22, 10, Paper, "wdw")), Timber(Front(16, 10, Wood5, "")), Thatch, 14, hip: 5);
        lot.Stand(Prop.Of(".ooo.ooo.\noFfoooFfo\n.oooFfoo.\noFfoooFfo\n.ooo.ooo."), 26, 26);
    }

    public void Shrine()
    {
        // The path goes down first and begins at the front wall, b = 3 + 11 = 14. Build then lays
        // its shade over the first two units of it.
        lot.Grid.Floor(11, 14, 9, 16, IsSnowy ? White : Stone3);
        Build(new(7, 3, 17, 11, 12), Front(17, 12, Red2, "d"), Timber(Front(11, 12, Stone3, "")), Green, rise: 9, hip: 0);
        lot.AlongA(Prop.Of("""
            kk...............kk
            kkkkkkkkkkkkkkkkkkk
            .RRRRRRRRRRRRRRRRr.
            ..qqRrqqqYqqqRrqq..
            ....Rr...Y...Rr....
            ..RRRRRRRRRRRRRRr..
            ..qqRrqqqqqqqRrqq..
            ....Rr.......Rr....
            ....Rr.......Rr....
            ....Rr.......Rr....
            ....Rr.......Rr....
            ....Rr.......Rr....
            ....Rr.......Rr....
            ....Rr.......Rr....
            ....kk.......kk....
            """), 5, 27);
    }

    public void Barn()
    {
        // The silo stands farther back than the barn, so it must be drawn before it.
        lot.Stand(Tower(12, 12, 30, (_, y) => y % 6 == 0 ? Stone2 : Stone3, Blue), 9, 9);
        Canvas door = Prop.Of("WWWWWWWWW\nWWrrWrrWW\nWrWrWrWrW\nWrrWWWrrW\nWrWrWrWrW\nWWrrWrrWW\nWrrrWrrrW\nWWWWWWWWW");
        // The door is 8 high and starts at row 4, so it reaches the foot of the 12 rows. It is
        // drawn over the planks, whose every third column is darker.
        Canvas front = Blank(20, 12).Each((x, _, _) => x % 3 == 2 ? Red1 : Red2).Draw(door, 6, 4);
        Build(new(7, 11, 20, 15, 12), front, Front(15, 12, Red1, "w"), Slate, rise: 9, hip: 0);
    }

    public void Windmill()
    {
        // The tower is 33 high with its dome and margin; placed at row 13 it ends on the last of
        // the 46 rows. Both canvases have the same size so that the sails can be laid on at 0, 0.
        Canvas mill = Blank(40, 46)
            .Draw(Tower(11, 19, 24, (x, y) => y > 17 && Math.Abs(x + 1) < 3 ? Soil1 : Cream, Red), 10, 13);
        Canvas sails = Blank(40, 46);
        foreach ((int x, int y) in new[] { (1, 1), (-1, 1), (1, -1), (-1, -1) })
        {
            // Each sail lies along a diagonal from the hub at 18, 18. The offset (-4y, 4x) is a
            // quarter turn of the direction, so all four lie on the same side of their spars. For
            // x = y = 1 the corners are (21, 21), (30, 30), (26, 34) and (17, 25). The sum in the
            // surface grows along the spar, which puts the slats across it.
            sails.Shape(Surface.Of((column, row) => (column * x + row * y + 100) % 5 == 0 ? Wood5 : White),
                (18 + 3 * x, 18 + 3 * y),
                (18 + 12 * x, 18 + 12 * y), (18 + 12 * x - 4 * y, 18 + 12 * y + 4 * x), (18 + 3 * x - 4 * y, 18 + 3 * y + 4 * x));
            sails.Line(18, 18, 18 + 12 * x, 18 + 12 * y, Wood2);
        }

        // The sails are outlined on their own canvas first, so that their edge also shows where
        // they cross the tower.
        lot.Stand(mill.Draw(sails.Outlined(Wood1), 0, 0), 20, 20);
    }

    public void Lighthouse()
    {
        // Rows 0 to 4 are the lamp, row 5 its rim; below, bands of eight rows alternate, with red
        // at 8 to 15 and 24 to 31.
        lot.Stand(Rocks.Boulder(24, 10, 3, season), 23, 23)
            .Stand(Tower(9, 15, 36, (_, y) => y < 5 ? Gold2 : y == 5 ? Stone0 : y / 8 % 2 == 1 ? Red2 : White, Red), 19, 19, 3);
    }

    public void Cabin()
    {
        // Every third row is darkened only where the plain wall colour is left, so windows, doors
        // and the shade under the eaves keep theirs.
        Canvas Logs(Canvas wall) => wall.Each((_, y, old) => y % 3 == 2 && (old == Wood3 || old == Wood2) ? Step(old, -1) : old);
        Build(new(5, 5, 19, 16, 11), Logs(Front(19, 11, Wood3, "dw")), Logs(Front(16, 11, Wood2, "w")), Red, rise: 10, hip: 0);
        // The foot at 18 lies below the ridge at 11 + 10 = 21, so the chimney seems to rise out of
        // the roof. It must follow Build.
        Chimney(10, 12, 18);
        lot.Stand(Rocks.Boulder(7, 5, 1, season), 27, 26);
    }

    /// <summary>
    /// Looks 0 and 1 have their own colours and roofs; any other number gives the pink house.
    /// </summary>
    public void Villa(int look)
    {
        (Colour wall, Colour shade, Roofing roofing, int hip) = look switch
        {
            0 => (White, Snow0, Blue, 7),
            1 => (Butter, Straw, Clay, 0),
            _ => (Pink3, Pink2, Green, 7),
        };
        Build(new(3, 3, 23, 16, 20), Front(23, 20, wall, "www", "wdw"), Front(16, 20, shade, "ww", "ww"), roofing, rise: 8, hip);
        Chimney(11, 10, 26);
        var leaves = Surface.Of((across, down) => Scatter.At(across, down, 2, 3) == 0 ? Leaf2 : Leaf1);
        // A balcony from the front wall at b = 3 + 16 = 19. Its top at height 11 meets the lower
        // edge of the upper windows, which fill rows 4 to 8 of 20.
        lot.Solid(Stone0, grid => grid.Box(10, 19, 9, 4, 9, 11, White, Stone3, Stone2));
        // The hedges cover a = 1 to 10 and 20 to 29 and leave the way to the door open.
        foreach (int a in new[] { 1, 20 })
            lot.Solid(Leaf0, grid => grid.Box(a, 26, 9, 3, 0, 4, IsSnowy ? White : Leaf3, leaves, Leaf0));
    }

    public void Shop()
    {
        Build(new(4, 4, 22, 15, 19), Front(22, 19, Honey, "ww", "wwd"), Front(15, 19, Wood5, "w", ""), Clay, rise: 6, hip: 0);
        // The awning starts at the front wall, b = 4 + 15 = 19, and drops 3 over its 5 units of
        // depth. The goods are set in front of it afterwards.
        lot.Solid(Leaf0, grid => grid.Face(Surface.Of((x, y) => (x + y) / 4 % 2 == 0 ? White : Leaf2),
                (4, 19, 11), (26, 19, 11), (26, 24, 8), (4, 24, 8)))
            .Stand(Prop.Of("RR.YY.HH\nrRoyYoGH\nffffffff\needdeede"), 11, 26);
    }

    public void Chapel()
    {
        Build(new(3, 6, 17, 15, 13), Front(17, 13, Stone3, "ww"), Front(15, 13, Stone2, ""), Slate, rise: 9, hip: 0);
        // The tower overlaps the nave by two units. Only the two visible faces of its spire are
        // drawn; they meet at height 50 and overhang the walls by one unit. The clock sits on the
        // right wall, a = 28, halfway along it.
        lot.Solid(Stone0, grid => grid.Box(18, 10, 10, 10, 0, 32, Stone3, Front(10, 32, Paper, "w", "", "", "d"), Stone2))
            .Solid(Leaf0, grid => grid.Face(Green.Facing(Facing.Left, IsSnowy), (23, 15, 50), (29, 21, 31), (17, 21, 31))
                .Face(Green.Facing(Facing.Right, IsSnowy), (23, 15, 50), (29, 9, 31), (29, 21, 31)))
            .Stand(Prop.Clock, 28, 15, 21);
    }

    public void Flats()
    {
        // The surface counts from the corner of the roof, not of the cell: on 24 by 19 units these
        // bounds leave a white rim two wide.
        var roof = Surface.Of((a, b) => IsSnowy || a is < 2 or > 21 || b is < 2 or > 16 ? White : Crag2);
        lot.Solid(Wood1, grid => grid.Box(3, 4, 24, 19, 0, 28, roof, Front(24, 28, Skin1, "www", "www", "wdw"),
                Front(19, 28, Skin0, "ww", "ww", "ww")))
            .Solid(Stone0, grid => grid.Box(7, 8, 7, 6, 28, 32, White, Stone3, Stone2)
                .Box(5, 23, 20, 3, 10, 12, White, Stone3, Stone2));
    }

    public void Halt()
    {
        // The platform runs through the whole depth of the cell and is drawn first, since it lies
        // behind the building.
        lot.Solid(Stone0, grid => grid.Box(0, 0, 10, 30, 0, 3, Surface.Of((a, _) => a == 1 ? Gold2 : Stone3), Stone2, Stone1));
        Build(new(12, 6, 15, 17, 12), Front(15, 12, Cream, "ww"), Front(17, 12, Wood5, "d"), Green, rise: 7, hip: 0);
        lot.Stand(Prop.Clock, 27, 15, 9);
    }

    public void Tent()
    {
        // The dark opening lies in the same plane as the end wall and must follow it, or it would
        // be covered. The lit slope comes next; the far one isn't drawn.
        lot.Solid(Wood1, grid => grid.Face(Wood3, (21, 4, 0), (21, 20, 0), (21, 12, 13))
            .Face(Wood0, (21, 9, 0), (21, 15, 0), (21, 12, 9))
                .Face(Surface.Of((x, y) => (x + y) % 12 < 2 || IsSnowy ? White : Gold2), (5, 12, 13), (21, 12, 13), (21, 20, 0),
                    (5, 20, 0)))
            .Stand(Prop.Of("...R...\n..RYR..\n..RZR..\n.tOYOt.\ntSedeSt\n.ttttt."), 26, 25);
    }

    /// <summary>A wall with a row of windows and doors for each storey, from the top.</summary>
    private static Canvas Front(int length, int height, Colour plaster, params string[] storeys)
    {
        // The foot row and the three shaded rows under the eaves come first, so windows and doors
        // are painted over them.
        Canvas wall = Blank(length, height).Fill(plaster).Fill(0, height - 1, length, 1, Stone1)
            .Fill(0, 0, length, 3, Wood0.WithAlpha(60).Over(plaster));
        for (int storey = 0; storey < storeys.Length; storey++)
        {
            for (int place = 0; place < storeys[storey].Length; place++)
            {
                // Each opening is centred in an equal share of the wall; the 2 is half of its
                // width of 5. On a wall of 21, "wdw" gives x = 1, 8 and 15.
                int x = length * (2 * place + 1) / (2 * storeys[storey].Length) - 2;
                // Storeys are 8 high and counted from the foot, so the last string is the ground
                // floor. An empty string still takes up its 8 rows: in the chapel tower of 32,
                // "w", "", "", "d" gives rows 0 and 24.
                int y = height - 8 * (storeys.Length - storey);
                // Any letter other than w draws a door.
                wall.Draw(Prop.Of(storeys[storey][place] == 'w' ? "uuuuu\nuUuUu\nuVuVu\nuVuVu\nWWWWW"
                    : "ddddd\ndfffd\ndfUfd\ndfffd\ndffYd\ndfffd\ndeeed\ndeeed"), x, y);
            }
        }

        return wall;
    }

    /// <summary>
    /// Beams are painted over whatever is there, windows and doors too. On the farmhouse front of
    /// 22, the posts at 0, 7, 14 and 21 just miss the openings at 1 to 5, 9 to 13 and 16 to 20;
    /// another length may not.
    /// </summary>
    private static Canvas Timber(Canvas wall) => wall.Each((x, y, old) => x % 7 == 0 || y == wall.Height - 2 ? Soil0 : old);

    /// <summary>Walls under a roof whose ridge runs along A and is shorter by the hip at both ends.</summary>
    private void Build(Body body, Canvas front, Canvas side, Roofing roofing, int rise, int hip)
    {
        (int a, int b, int lengthA, int lengthB, int height) = body;
        // The roof overhangs the walls by two units on all sides, and its eaves lie one below
        // their top to hide the edge. For the cottage, near is 22, far 3, middle 12, ridge 20 and
        // eaves 11.
        int near = b + lengthB + 2, far = b - 2, middle = b + lengthB / 2, ridge = height + rise, eaves = height - 1;
        int first = a - 2, last = a + lengthA + 2;
        // Shade goes down before the walls. Along A it reaches up to four units past the house,
        // but is cut at the edge of the cell.
        lot.Grid.Floor(a, b, Math.Min(lengthA + 4, Grid.CellUnits - a), lengthB + 2, Woods.Shade(season));
        lot.Solid(Wood1, grid =>
        {
            grid.Box(a, b, lengthA, lengthB, 0, height, side[0, 0], front, side);
            // Without a hip the side wall needs a gable up to the ridge. Its colour is read at
            // column 1, row 3, which misses the corner post of Timber and lies below the shade
            // under the eaves.
            if (hip == 0)
                grid.Face(side[1, 3], (a + lengthA, b, height - 2), (a + lengthA, b + lengthB, height - 2),
                    (a + lengthA, middle, ridge));
        });
        Surface lit = roofing.Facing(Facing.Left, IsSnowy), shaded = roofing.Facing(Facing.Right, IsSnowy);
        lot.Solid(roofing.Outline, grid =>
        {
            // A gabled roof shows only a strip of its far slope; a hipped one has a sloping end on
            // the right. The near slope follows and covers where they meet.
            if (hip == 0)
                grid.Face(IsSnowy ? Snow0 : roofing.Shade, (first, middle, ridge), (last, middle, ridge - 2),
                    (last, far, eaves - 2), (first, far, eaves));
            else
                grid.Face(shaded, (last - hip - 2, middle, ridge), (last, far, eaves), (last, near, eaves));
            // The ridge is drawn in by the hip plus the overhang of two, so its length is lengthA
            // - 2 * hip. A hip of half the length or more would leave no ridge.
            int inset = hip == 0 ? 0 : hip + 2;
            grid.Face(lit, (first + inset, middle, ridge), (last - inset, middle, ridge), (last, near, eaves),
                (first, near, eaves))
                .Floor(first + inset, middle - 1, last - first - 2 * inset, 2, IsSnowy ? White : roofing.Light, ridge);
        });
    }

    /// <summary>
    /// The foot is a height above the ground, to be chosen a little below the ridge; the stack
    /// rises six from there.
    /// </summary>
    private void Chimney(int a, int b, int foot) => lot.Solid(Wood1, grid =>
        grid.Box(a, b, 3, 3, foot, foot + 6, IsSnowy ? White : Soot, Prop.Bricks(Skin1, Skin1, Skin0), Skin0));

    /// <summary>A round tower under a dome. Its paint is asked for by the column from the middle and the row from the top.
    /// </summary>
    private Canvas Tower(int topWidth, int footWidth, int height, Func<int, int, Colour> paint, Roofing dome)
    {
        // One is added for the free column at the left, as the canvas is two wider than the foot.
        double middle = footWidth / 2.0 + 1;
        int cap = 7;
        Canvas tower = Blank(footWidth + 2, height + cap + 2).Each((x, y, _) =>
        {
            // Runs from -1 at the left edge to 1 at the right. The width grows from top to foot,
            // and the maximum keeps the dome as wide as the top of the tower.
            double across = (x + 0.5 - middle) / (double.Lerp(topWidth, footWidth, (double)Math.Max(0, y - cap) / height) / 2);
            // The row is up to two larger at the edges than in the middle, which bends painted
            // bands around the tower.
            int row = y - cap + (int)Math.Round(2 * across * across);
            if (Math.Abs(across) > 1 || row > height)
                return Colour.None;
            if (row >= 1)
                return Navy.WithAlpha(across > 0.4 ? 70 : 0).Over(paint((int)(x - middle), row));
            // Above the wall, an ellipse six rows high cuts out the dome; pixels beyond it stay
            // clear.
            return across * across + Math.Pow((cap - y) / 6.0, 2) > 1 ? Colour.None
                : IsSnowy ? White : across > 0.3 ? dome.Shade : across < -0.2 && y < cap - 2 ? dome.Light : dome.Base;
        });
        return tower.Outlined(Stone0);
    }

    /// <summary>
    /// A and B are the far corner of the walls, without the overhang of the roof; Height ends at
    /// the wall top, and the rise is added to it.
    /// </summary>
    private readonly record struct Body(int A, int B, int LengthA, int LengthB, int Height);
}
