namespace form;

/// <summary>Menus grow to their size in three drawings. Whoever opens one sets its step to 0.</summary>
internal static class Opening
{
    private const int Steps = 3;

    private static readonly Matrix Growth = new();

    public static int Advance(ref int step) => step = Math.Min(step + 1, Steps);

    /// <summary>How much of a length shows at a step.</summary>
    public static int Grown(int size, int step) => size * step / Steps;

    /// <summary>Draws what follows, until it is disposed of, as a menu that grows from its upper left corner with all that is on
    /// it. Touch areas lie in their places from the start.</summary>
    public static Growing Grow(Graphics g, int step, int left, int top)
    {
        if (step == Steps)
            return default;
        float part = (float)step / Steps;
        g.PushMatrix(Growth.SetScale(part, part, left, top));
        g.BeginLocalCoordination();
        return new Growing(g);
    }

    public readonly ref struct Growing(Graphics g)
    {
        public void Dispose()
        {
            g?.EndLocalCoordination();
            g?.PopMatrix();
        }
    }
}
