namespace form;

/// <summary>The four personality traits of a resident.</summary>
public partial class GameForm
{
    /// <summary>The highest value that a trait of a resident can reach, by the trait's level; 0 without a level.</summary>
    public static int CallSeikakuMax(int TZyuminIndex, int TIndex) => ZyuminSeikakuLevel[TZyuminIndex][TIndex] switch
    {
        1 => 35,
        2 => 40,
        3 => 45,
        4 or 5 => 50,
        _ => 0,
    };
}
