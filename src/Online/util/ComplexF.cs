/*
 * Holds two floats and works out modulus, argument, products and quotients in double through Wide,
 * rounding to single precision at the end; sums, differences and scaling by a float stay in
 * single. Equality compares both parts exactly while CompareTo looks at the modulus, so unequal
 * numbers can compare as 0, such as 3+4i and 5. Normalize changes the value in place, whereas the
 * operators return new ones.
 */
using System.Numerics;

namespace online;

/// <summary>A complex number in single precision. Numbers are ordered by their modulus.</summary>
public struct ComplexF(float re, float im) : IComparable, ICloneable, IEquatable<ComplexF>
{
    public float Re = re;
    public float Im = im;

    public ComplexF(Complex value)
        : this((float)value.Real, (float)value.Imaginary)
    {
    }

    public static ComplexF Zero => new(0, 0);

    public static ComplexF I => new(0, 1);

    public static ComplexF MaxValue => new(float.MaxValue, float.MaxValue);

    /// <summary>
    /// Lowest in each part, not in the order: its modulus equals that of MaxValue, so CompareTo
    /// gives 0 for the two.
    /// </summary>
    public static ComplexF MinValue => new(float.MinValue, float.MinValue);

    public static ComplexF FromRealImaginary(float re, float im) => new(re, im);

    /// <param name="argument">In radians.</param>
    public static ComplexF FromModulusArgument(float modulus, float argument) =>
        new(Complex.FromPolarCoordinates(modulus, argument));

    /// <summary>There is no written form to read.</summary>
    public static ComplexF Parse(string s) =>
        throw new NotImplementedException("ComplexF ComplexF.Parse( string s ) is not implemented.");

    /// <summary>Both parts differ by less than the tolerance.</summary>
    public static bool IsEqual(ComplexF a, ComplexF b, float tolerance) =>
        Math.Abs(a.Re - b.Re) < tolerance && Math.Abs(a.Im - b.Im) < tolerance;

    public readonly float GetModulus() => (float)Wide.Magnitude;

    /// <summary>
    /// Squared in single precision, so a part of 3e19 already gives infinity, where GetModulus
    /// still returns 3e19.
    /// </summary>
    public readonly float GetModulusSquared() => Re * Re + Im * Im;

    /// <summary>
    /// In radians from -π to π; i gives π/2.
    /// </summary>
    public readonly float GetArgument() => (float)Wide.Phase;

    public readonly ComplexF GetConjugate() => new(Re, -Im);

    /// <summary>Makes the modulus 1.</summary>
    public void Normalize() => this = this != Zero
        ? this / GetModulus()
        : throw new DivideByZeroException("Can not normalize a complex number that is zero.");

    public readonly ComplexF Clone() => this;

    readonly object ICloneable.Clone() => this;

    /// <summary>
    /// A plain number is compared with the modulus as it stands, sign included: -3+0i ranks above
    /// the float -3, because its modulus is 3.
    /// </summary>
    public readonly int CompareTo(object? other) => other switch
    {
        null => 1,
        ComplexF value => GetModulus().CompareTo(value.GetModulus()),
        float value => GetModulus().CompareTo(value),
        Complex value => ((double)GetModulus()).CompareTo(value.Magnitude),
        double value => ((double)GetModulus()).CompareTo(value),
        _ => throw new ArgumentException("A complex number is compared with numbers only.", nameof(other)),
    };

    public readonly bool Equals(ComplexF other) => this == other;

    public override readonly bool Equals(object? other) => other is ComplexF value && this == value;

    /// <summary>
    /// Swapped parts collide: 1+2i and 2+1i share a hash.
    /// </summary>
    public override readonly int GetHashCode() => Re.GetHashCode() ^ Im.GetHashCode();

    /// <summary>
    /// Numbers follow the current culture, so the decimal sign can be a comma.
    /// </summary>
    public override readonly string ToString() => $"( {Re}, {Im}i )";

    public static explicit operator ComplexF(float f) => new(f, 0);

    public static explicit operator ComplexF(Complex value) => new(value);

    /// <summary>
    /// Drops the imaginary part without a check; the modulus comes from GetModulus.
    /// </summary>
    public static explicit operator float(ComplexF a) => a.Re;

    /// <summary>
    /// Both Equals methods end here, so a number with a NaN part is unequal even to itself.
    /// </summary>
    public static bool operator ==(ComplexF a, ComplexF b) => a.Re == b.Re && a.Im == b.Im;

    public static bool operator !=(ComplexF a, ComplexF b) => !(a == b);

    public static ComplexF operator +(ComplexF a) => a;

    public static ComplexF operator +(ComplexF a, ComplexF b) => new(a.Re + b.Re, a.Im + b.Im);

    public static ComplexF operator +(ComplexF a, float f) => new(a.Re + f, a.Im);

    public static ComplexF operator +(float f, ComplexF a) => a + f;

    public static ComplexF operator -(ComplexF a) => new(-a.Re, -a.Im);

    public static ComplexF operator -(ComplexF a, ComplexF b) => new(a.Re - b.Re, a.Im - b.Im);

    public static ComplexF operator -(ComplexF a, float f) => new(a.Re - f, a.Im);

    /// <summary>
    /// The imaginary part changes sign: 5 - (2+3i) is 3-3i.
    /// </summary>
    public static ComplexF operator -(float f, ComplexF a) => new(f - a.Re, -a.Im);

    public static ComplexF operator *(ComplexF a, ComplexF b) => new(a.Wide * b.Wide);

    public static ComplexF operator *(ComplexF a, float f) => new(a.Re * f, a.Im * f);

    public static ComplexF operator *(float f, ComplexF a) => a * f;

    /// <summary>
    /// Multiplies by the divisor's conjugate and divides by its squared modulus: (1+2i)/(3+4i) is
    /// (11+2i)/25, or 0.44+0.08i. The squares are taken in double because those of a divisor near
    /// 1e-30 would vanish in single precision.
    /// </summary>
    public static ComplexF operator /(ComplexF a, ComplexF b) => b != Zero
        ? new(a.Wide * b.GetConjugate().Wide / ((double)b.Re * b.Re + (double)b.Im * b.Im))
        : throw new DivideByZeroException();

    /// <summary>
    /// Throws for zero, where float division alone would give infinity or NaN.
    /// </summary>
    public static ComplexF operator /(ComplexF a, float f) =>
        f != 0 ? new(a.Re / f, a.Im / f) : throw new DivideByZeroException();

    /// <summary>
    /// Loses nothing, since a double holds every float exactly.
    /// </summary>
    private readonly Complex Wide => new(Re, Im);
}
