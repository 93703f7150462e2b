using System.Linq;
using System.Reflection;
using form;

namespace Tests.game.sim;

/// <summary>A copy of all static fields of <see cref="GameForm"/>, arrays with their contents. Pictures and other objects are
/// kept by reference.</summary>
internal sealed partial class GameState
{
    private static readonly FieldInfo[] Fields =
    [
        .. typeof(GameForm).GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)
            .Where(field => !field.IsLiteral),
    ];

    private readonly Copy[] copies_ = [.. Fields.Select(field => new Copy(field.GetValue(null)))];

    /// <summary>Puts every field back to what it held when the copy was made.</summary>
    public void Restore()
    {
        for (int i = 0; i < Fields.Length; i++)
        {
            if (!Fields[i].IsInitOnly)
                Fields[i].SetValue(null, copies_[i].Value);
            copies_[i].Refill();
        }
    }

    /// <summary>The names of the fields that hold something else now, in alphabetical order. Pictures, the application's data
    /// and the dice don't count.</summary>
    public string[] Differences() =>
        [.. Fields.Where((field, i) => !copies_[i].Matches(field.GetValue(null))).Select(field => field.Name).Order()];

    private sealed class Copy
    {
        private readonly Array? contents_;
        private readonly Copy[]? rows_;

        public Copy(object? value)
        {
            Value = value;
            contents_ = (Array?)(value as Array)?.Clone();
            if (value is Array[] rows)
                rows_ = [.. rows.Select(row => new Copy(row))];
        }

        public object? Value { get; }

        public void Refill()
        {
            contents_?.CopyTo((Array)Value!, 0);
            foreach (Copy row in rows_ ?? [])
                row.Refill();
        }

        public bool Matches(object? now)
        {
            if (contents_ is null)
                return now is not Array && Same(Value, now);
            if (now is not Array array || array.Length != contents_.Length)
                return false;
            for (int i = 0; i < array.Length; i++)
            {
                if (!(rows_?[i].Matches(array.GetValue(i)) ?? Same(contents_.GetValue(i), array.GetValue(i))))
                    return false;
            }

            return true;
        }

        private static bool Same(object? before, object? now) =>
            (before ?? now) is not (ValueType or string) || Equals(before, now);
    }
}
