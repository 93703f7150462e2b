using System.Linq;

namespace moriv.vanta.util;

/// <summary>A language pack that cannot be had or used. The message tells the player why, in the language that holds when it is
/// read.</summary>
/// <param name="reason">Japanese source text.</param>
/// <param name="values">What stands for "&lt;0&gt;", "&lt;1&gt;" ... in it.</param>
internal sealed class PackException(string reason, params object[] values) : FormatException
{
    public override string Message =>
        Language.LT(reason, string.Join('\t', values.Select(value => Language.Verbatim(value.ToString()!))));
}
