namespace form;

/// <summary>Reads the fixed tables of the game, which are written as text: one row a line, cells parted by blanks, texts in
/// double quotes, remarks from # on. Each row is read to its end, cell by cell; a cell too few or too many throws.</summary>
public ref struct TableText(string table)
{
    private ReadOnlySpan<char> table_ = table;
    private ReadOnlySpan<char> row_;

    /// <summary>Goes to the next row; false after the last.</summary>
    public bool Next()
    {
        if (!RowDone())
            throw new FormatException($"unread cells in a table row: {row_}");

        while (!table_.IsEmpty)
        {
            var end = table_.IndexOf('\n');
            row_ = end < 0 ? table_ : table_[..end];
            table_ = end < 0 ? default : table_[(end + 1)..];
            if (!RowDone())
                return true;
        }
        return false;
    }

    public int Int()
    {
        row_ = row_.TrimStart();
        var end = row_.IndexOf(' ');
        var cell = end < 0 ? row_ : row_[..end];
        row_ = row_[cell.Length..];
        return int.Parse(cell);
    }

    public string Text()
    {
        row_ = row_.TrimStart();
        var length = row_.IsEmpty || row_[0] != '"' ? -1 : row_[1..].IndexOf('"');
        if (length < 0)
            throw new FormatException($"no text in a table row at: {row_}");
        var cell = row_.Slice(1, length).ToString();
        row_ = row_[(length + 2)..];
        return cell;
    }

    private bool RowDone()
    {
        row_ = row_.TrimStart();
        return row_.IsEmpty || row_[0] == '#';
    }
}
