namespace moriv.vanta.system;

/// <content>What the service knows of the lineup. It needs no login.</content>
public abstract partial class MorivBase
{
    /// <summary>The list and its stamp; null when the service has none that is newer than the stamp given.</summary>
    public byte[][]? ConnectLineupList(string time) =>
        Connect("lineup.php" + MakeQuery("mode", "list") + MakeQuery("time", time), null, true, false) is { Length: > 0 } parts
            ? parts : null;

    /// <summary>The banner of this name as the first part; no part when the service does not have it.</summary>
    public byte[][] ConnectLineupImage(string files) =>
        Connect("lineup.php" + MakeQuery("mode", "img") + MakeQuery("files", files), null, true, false) ?? [];
}
