/*
 * Holds one char in an immutable object that converts implicitly both ways, while the static
 * methods test or change the case of a bare char without a box.
 */
namespace java.lang;

/// <summary>A 16-bit text unit as an object, and its kinds.</summary>
public class JCharacter(char value)
{
    public const char MAX_VALUE = char.MaxValue;
    public const char MIN_VALUE = char.MinValue;

    private readonly char value_ = value;

    public static implicit operator char(JCharacter box) => box.value_;

    public static implicit operator JCharacter(char value) => new(value);

    public char CharValue() => value_;

    /// <summary>True for every decimal digit, the full-width ones included.</summary>
    public static bool IsDigit(char ch) => char.IsDigit(ch);

    public static bool IsLowerCase(char ch) => char.IsLower(ch);

    public static bool IsUpperCase(char ch) => char.IsUpper(ch);

    /// <summary>
    /// Invariant casing keeps 'I' to 'i' even under Turkish settings.
    /// </summary>
    public static char ToLowerCase(char ch) => char.ToLowerInvariant(ch);

    public static char ToUpperCase(char ch) => char.ToUpperInvariant(ch);

    /// <summary>
    /// A plain char passed as an object is no JCharacter, so it compares unequal.
    /// </summary>
    public override bool Equals(object? obj) => obj is JCharacter other && other.value_ == value_;

    /// <summary>
    /// The unit's own code, so equal boxes hash alike: 'A' gives 65.
    /// </summary>
    public override int GetHashCode() => value_;

    public override string ToString() => value_.ToString();
}
