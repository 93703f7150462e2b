namespace DataBuilder.Pictures;

using System;

/// <summary>Marks a static method that draws sheets of an archive. It takes the empty sheet as a
/// <see cref="Kit.Canvas"/> and, when it draws several, the sheet's number as a second argument. A picture that it
/// leaves out is filled with a placeholder, so a sheet can be drawn one picture after the other.</summary>
/// <example><code>[Sheet("map", 7)] internal static void Slopes(Canvas sheet)</code></example>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class SheetAttribute : Attribute
{
    public SheetAttribute(string archive, params int[] numbers)
    {
        Archive = archive;
        Numbers = numbers;
    }

    public SheetAttribute(string archive, string fileName)
        : this(archive)
    {
        FileName = fileName;
    }

    public string Archive { get; }

    public int[] Numbers { get; }

    /// <summary>For archives whose sheets are found by name.</summary>
    public string? FileName { get; }
}
