namespace DataBuilder.Pictures;

/// <summary>Marks a static method that draws sheets of an archive. It takes the empty sheet as a
/// <see cref="Kit.Canvas"/> and, when it draws several, the sheet's number as a second argument. Several methods
/// can share a sheet, and a picture that all leave out is filled with a placeholder.</summary>
/// <example><code>[Sheet("map", 7)] internal static void Slopes(Canvas sheet)</code></example>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class SheetAttribute : Attribute
{
    public SheetAttribute(string archive, params int[] numbers)
    {
        Archive = archive;
        SheetNames = Array.ConvertAll(numbers, number => number.ToString());
    }

    /// <summary>For archives whose sheets are found by file name.</summary>
    public SheetAttribute(string archive, string fileName)
    {
        Archive = archive;
        SheetNames = [fileName];
    }

    public string Archive { get; }

    public string[] SheetNames { get; }

    /// <summary>"Japanese" or "English" for a method that changes a copy of the finished sheet for that language alone.</summary>
    public string? Language { get; set; }
}
