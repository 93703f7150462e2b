namespace form;

/// <summary>The direction of a step from cell to cell (HumanNarabuDirec: of the step into the goal). Saved: the numbers stay.
/// </summary>
public static class Heading
{
    public const sbyte South = 1;  // +y
    public const sbyte West  = 2;  // -x
    public const sbyte North = 3;  // -y
    public const sbyte East  = 4;  // +x
}
