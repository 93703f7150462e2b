namespace Playtest;

/// <summary>Finds room for a popular spot: a block of four by four cells that can take the members which it lacks.</summary>
internal static class SpotPlanner
{
    /// <summary>What a step of the way from the first classroom weighs against the price.</summary>
    private const int YenForStep = 10_000;

    private const int MostBlocksTried = 80;

    /// <summary>What is to be built, or null when no block will do for the money.</summary>
    public static Site[]? Plan(int[] members, Func<int, bool> canPay)
    {
        if (!members.Any(id => Builder.IsOffered(id) && canPay(Builder.Price(id)))
            || members.Any(id => !Builder.IsOffered(id) && KaishaPListMax[id] == 0))
            return null;

        var campus = new Sketch();
        var window = new CampusWindow();
        var offers = new List<(Block Block, int[] Lacking, long Weight)>();
        foreach ((int x, int y) in Sketch.AllCells)
        {
            window.Look(x, y);
            int[] lacking = [.. members.Where(id => !window.Has(id)).OrderByDescending(id => Sketch.Shape(id).Length)];
            int price = lacking.Sum(Builder.Price);
            if (lacking.Length > 0 && lacking.All(Builder.IsOffered) && canPay(price))
                offers.Add((new Block(x - 2, y - 2), lacking, price + (long)YenForStep * campus.DistanceBeside(x, y)));
        }

        return offers.OrderBy(offer => offer.Weight).Take(MostBlocksTried)
            .Select(offer => Fit(offer.Block, offer.Lacking)).FirstOrDefault(sites => sites is not null);
    }

    private static Site[]? Fit(Block block, int[] lacking)
    {
        var sketch = new Sketch();
        Site[] sites = [.. lacking.Select(id => sketch.Place(id, block)).TakeWhile(site => site is not null).OfType<Site>()];
        return sites.Length == lacking.Length ? sites : null;
    }
}

/// <summary>Four by four cells, by their least corner.</summary>
internal readonly record struct Block(int X, int Y)
{
    private const int Side = 4;

    public bool Holds((int X, int Y) cell) => (uint)(cell.X - X) < Side && (uint)(cell.Y - Y) < Side;
}
