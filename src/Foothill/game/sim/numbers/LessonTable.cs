namespace form;

/// <summary>Numbers of the table that holds both the special lessons and the school events.</summary>
public static class LessonTable
{
    /// <summary>ZyugyoEnabled of one that can be held.</summary>
    public const sbyte Available = 2;

    /// <summary>ZyugyoSyurui of a special lesson; a school event has its <see cref="Term"/> + 1 there.</summary>
    public const sbyte SpecialLesson = 0;
}
