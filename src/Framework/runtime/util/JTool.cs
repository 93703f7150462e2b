namespace java.util;

/// <summary>Nested arrays of a given shape in one call.</summary>
public static class JTool
{
    /// <summary>A nested array whose level i has <c>counts[i]</c> slots; null when no count is given. Levels of
    /// <typeparamref name="T"/> beyond the counts stay null.</summary>
    public static T MakeArray<T>(params int[] counts) =>
        counts.Length == 0 ? default! : (T)(object)MakeArrayRecursive(typeof(T).GetElementType()!, counts, 0);

    public static Array MakeArrayRecursive(Type type, int[] counts, int index)
    {
        var array = Array.CreateInstance(type, counts[index]);
        if (index + 1 >= counts.Length || type.GetElementType() is not { } inner)
            return array;
        for (int i = 0; i < array.Length; i++)
            array.SetValue(MakeArrayRecursive(inner, counts, index + 1), i);
        return array;
    }
}
