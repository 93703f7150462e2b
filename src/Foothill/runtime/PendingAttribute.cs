namespace moriv.vanta.util;

/// <summary>Marks what is declared for its callers but has no body yet; it throws, or does nothing as the caller needs.
/// <c>check</c> lists every mark.</summary>
[AttributeUsage(AttributeTargets.All, AllowMultiple = false, Inherited = false)]
public sealed class PendingAttribute(string missing) : Attribute
{
    /// <summary>What is still missing, in a few words.</summary>
    public string Missing { get; } = missing;
}
