namespace form;

/// <summary>Reads the fixed tables of the game, which are written as text: one row a line, cells parted by blanks, texts in
/// double quotes, remarks from # on. Each row is read to its end, cell by cell; a cell too few or too many throws.</summary>
public struct TableText(string table)
{
    private int at_;
    private bool inRow_;

    /// <summary>What comes next; the end of the table counts as the end of a line.</summary>
    private readonly char Ahead => at_ < table.Length ? table[at_] : '\n';

    /// <summary>Goes to the next row; false after the last.</summary>
    public bool Next()
    {
        SkipBlanks();
        if (inRow_ && Ahead is not ('\n' or '#'))
            throw Broken("a cell too many");

        while (at_ < table.Length && Ahead is '\n' or '#')
        {
            while (Ahead != '\n')
                at_++;
            at_++;
            SkipBlanks();
        }

        return inRow_ = at_ < table.Length;
    }

    public int Int()
    {
        SkipBlanks();
        bool negative = Ahead == '-';
        if (negative)
            at_++;
        if (!char.IsAsciiDigit(Ahead))
            throw Broken("no number");

        int value = 0;
        for (; char.IsAsciiDigit(Ahead); at_++)
            value = value * 10 + (Ahead - '0');
        return negative ? -value : value;
    }

    public string Text()
    {
        SkipBlanks();
        if (Ahead != '"')
            throw Broken("no text");

        int start = ++at_;
        for (; Ahead != '"'; at_++)
        {
            if (Ahead == '\n')
                throw Broken("an open text");
        }

        return table[start..at_++];
    }

    private void SkipBlanks()
    {
        while (Ahead == ' ')
            at_++;
    }

    private readonly FormatException Broken(string what) =>
        new($"{what} in a table at: {table[..Math.Min(at_, table.Length)].Split('\n')[^1]}");
}
