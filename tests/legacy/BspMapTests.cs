/*
 * Tests BspMap, which finds objects by rectangle, against a plain search through a list, and then
 * its handling of borders, removal and missing rectangles. Thing is the object stored: it reports
 * its rectangle, or that it has none, and holds the key that the map assigns to it.
 */
using System.Linq;
using qnv.bsp;
using Xunit;
using Area = Engine.Area;

namespace Tests.legacy;

public sealed class BspMapTests
{
    private readonly BspMap<Thing> map_ = new(10, 10);

    /// <summary>With rectangles that keep off the cells' edges, lying in a common cell is plain to work out.</summary>
    [Fact]
    public void QueriesAgreeWithLookingAtEveryObject()
    {
        // The fixed seed makes a failure repeatable.
        var random = new Random(1);
        Thing[] things = [.. Enumerable.Range(0, 40).Select(_ => new Thing())];
        for (int round = 0; round < 500; round++)
        {
            Thing moved = things[random.Next(things.Length)];
            moved.Rect = Anywhere();
            // Objects are not added beforehand, so Update must also take in one it has not seen.
            map_.Update(moved);

            Area asked = Anywhere();
            Thing[] found = map_.GetRange(asked.X, asked.Y, asked.Width, asked.Height);
            // Filtering things by the result puts both sides in the same order, so the order of
            // GetRange is left open.
            Assert.Equal(things.Where(thing => thing.Rect is { } rect && Meet(rect, asked)), things.Where(found.Contains));
            // An object that spans several cells must be returned once.
            Assert.Equal(found.Distinct(), found);
        }

        // Edges fall at 2 and 5 within a cell of 10, for instance 12 to 15 or 12 to 25, so two
        // rectangles that share a cell also overlap.
        Area Anywhere() =>
            new(random.Next(-6, 6) * 10 + 2, random.Next(-6, 6) * 10 + 2, random.Next(8) * 10 + 3, random.Next(8) * 10 + 3);

        static bool Meet(Area a, Area b) =>
            a.X < b.X + b.Width && b.X < a.X + a.Width && a.Y < b.Y + b.Height && b.Y < a.Y + a.Height;
    }

    [Fact]
    public void ObjectsComeAndGo()
    {
        Thing edge = new() { Rect = new(-10, 0, 10, 10) }, other = new() { Rect = new(5, 5, 10, 10) }, nowhere = new();
        foreach (Thing thing in new[] { edge, nowhere, other })
            map_.Add(thing);
        // The object starts exactly at -10 and is found from the neighbouring cell, which it
        // merely touches.
        Assert.Equal([edge], map_.GetRange(-15, 0, 1, 1));
        // A query without width finds nothing, even inside an object.
        Assert.Empty(map_.GetRange(10, 5, 0, 1));

        map_.Remove(nowhere);
        map_.Remove(edge);
        other.Rect = null;
        map_.Update(other);
        // An object that has lost its rectangle stays in the map until it is removed.
        Assert.Equal((1, other), (map_.Count, map_[0]));
        Assert.Equal([other], map_.GetRange(-1e6f, -1e6f, 2e6f, 2e6f));
    }

    private sealed class Thing : IBspObject
    {
        /// <summary>
        /// Null until the map sets it; the map reads it back through GetBspKey.
        /// </summary>
        private BspKey? key_;

        public Area? Rect { get; set; }

        public bool GetBspRect(out Area rect)
        {
            rect = Rect.GetValueOrDefault();
            return Rect.HasValue;
        }

        public BspKey? GetBspKey() => key_;

        public void SetBspKey(BspKey key) => key_ = key;
    }
}
