namespace form;

/// <summary>The first day of a new school.</summary>
public partial class GameForm
{
    [Pending("the layout of a new school")]
    public static void StartNewSchool() => throw new NotImplementedException();

    [Pending("the splitter")]
    public static string[] Split(string text, string separator) => throw new NotImplementedException();
}
