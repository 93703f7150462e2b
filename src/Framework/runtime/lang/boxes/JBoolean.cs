/*
 * Wraps a bool in an immutable object that converts implicitly both ways and equals another box by
 * value, not by identity.
 */
namespace java.lang;

/// <summary>A truth value as an object.</summary>
public class JBoolean(bool value)
{
    private readonly bool value_ = value;

    /// <summary>
    /// A null box throws here, because the field is read through it.
    /// </summary>
    public static implicit operator bool(JBoolean box) => box.value_;

    public static implicit operator JBoolean(bool value) => new(value);

    public bool BooleanValue() => value_;

    public override bool Equals(object? obj) => obj is JBoolean other && other.value_ == value_;

    public override int GetHashCode() => value_ ? 1 : 0;

    public override string ToString() => value_.ToString();
}
