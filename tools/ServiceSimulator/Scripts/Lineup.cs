using System.Text;

namespace ServiceSimulator.Scripts;

/// <summary>The list of recommended applications and their banners. Until it is given a list, every game's own is the newest.
/// </summary>
public sealed class Lineup
{
    public Script[] Scripts => [new("lineup.php", request => request["mode"] == "img" ? Banner(request) : NewerList(request))];

    /// <summary>The compressed list, and the stamp by which a game says that it has it.</summary>
    public (byte[] Block, string Stamp)? List { get; set; }

    /// <summary>By file name.</summary>
    public Dictionary<string, byte[]> Banners { get; } = [];

    private Reply NewerList(Request request) => List is var (block, stamp) && request.Find("time") != stamp
        ? Reply.Parts(block, Encoding.UTF8.GetBytes(stamp)) : Reply.Ok();

    private Reply Banner(Request request) =>
        Banners.TryGetValue(request["files"], out byte[]? picture) ? Reply.Parts(picture) : Reply.Ok();
}
