using System.Text;

namespace moriv.vanta.system;

/// <content>How the values of the shared table travel. A column's name tells its type: texts go in quotes, bytes behind a flag
/// that says whether they are coded, and anything else as the caller wrote it, so that "v1+1" counts at the service.</content>
public abstract partial class MorivBase
{
    internal const string GameDataTable = "t_gamedata";

    private const int UnknownColumn = -1, PlainColumn = 0, TextColumn = 1, BytesColumn = 2;
    private const byte RawFlag = 0, CodedFlag = 1;

    /// <summary>The one text that the service reads as a function.</summary>
    private const string PresentTime = "CURRENT_TIMESTAMP()";

    /// <summary>By the order in which they are tried, since one holds the other.</summary>
    private static readonly string[] TextComparisons = ["<=>", "<>", "!=", "="];

    /// <summary>-1 unknown, 0 plain, 1 text, 2 bytes.</summary>
    public static int GetColumnType(string? table, string? column)
    {
        column = column?.Trim();
        if (table == "t_user" && column == "name")
            return TextColumn;
        if (table != GameDataTable || column is null)
            return UnknownColumn;

        string prefix = column.Split('_')[0];
        if (column is "country" or "ins_date" or "login" or "upload" || IsOfFamily("str"))
            return TextColumn;
        return IsOfFamily("dat") ? BytesColumn : PlainColumn;

        // The word, or its first letter alone or with a number.
        bool IsOfFamily(string word) =>
            prefix == word || (prefix.StartsWith(word[0]) && (prefix.Length == 1 || int.TryParse(prefix.AsSpan(1), out _)));
    }

    public static byte[]? ToDBValue(string? table, string? name, byte[]? value) => value is null ? null
        : GetColumnType(table, name) switch
        {
            BytesColumn => Compressor.Compress(value) is { } coded && coded.Length < value.Length
                ? [CodedFlag, .. coded]
                : [RawFlag, .. value],
            TextColumn => Encoding.UTF8.GetBytes(Quote(Text(value))),
            _ => value,
        };

    /// <summary>Texts come back without their quotes.</summary>
    public static byte[]? FromDBValue(string? table, string? name, byte[]? value) => value is null or [] ? value
        : GetColumnType(table, name) switch
        {
            BytesColumn => value[0] == CodedFlag ? Compressor.Expand(value[1..]) : value[1..],
            TextColumn => Encoding.UTF8.GetBytes(Text(value)),
            _ => value,
        };

    private static string Quote(string text) => text.Trim() == PresentTime ? text : $"'{text.Trim().Replace("'", "''")}'";

    private static string CorrectGetGameData(string get) => string.Join(',', StringUtil.Split(get, ","));

    /// <summary>Quotes what a filter compares with a text column.</summary>
    private static string CorrectWhereGameData(string where) =>
        string.Join(',', Array.ConvertAll(StringUtil.Split(where, ","), CorrectCondition));

    private static string CorrectCondition(string condition)
    {
        foreach (string sign in TextComparisons)
        {
            int at = condition.IndexOf(sign, StringComparison.Ordinal);
            if (at >= 1 && at < condition.Length - 1 && GetColumnType(GameDataTable, condition[..at]) == TextColumn)
                return condition[..at] + sign + Quote(condition[(at + sign.Length)..]);
        }

        return condition;
    }
}
