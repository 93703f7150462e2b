using System.Linq;
using System.Text;

namespace moriv.vanta.system;

/// <content>Moves a game to another machine: its data wait at the service under a password. Also the form in which data travel:
/// coded behind a tag where that is shorter, else as they are.</content>
public abstract partial class MorivBase
{
    // States of a password.
    public const int MIGRATION_NONE = -1;
    public const int MIGRATION_START = 0;
    public const int MIGRATION_COMPLETE = 1;

    /// <summary>"ZIP": the rest is coded.</summary>
    private static readonly byte[] CodedTag = [0x5A, 0x49, 0x50];

    /// <param name="verify">Decodes the result once, and gives the data as they are when they do not come back.</param>
    public static byte[]? Compress(byte[]? data, bool verify)
    {
        if (data is null or { Length: 0 })
            return data;
        try
        {
            byte[] coded = Compressor.Compress(data)!;
            // Data that happen to begin with the tag would be decoded by the reader, so they are coded even if that is longer.
            bool isWorthIt = coded.Length < data.Length || LooksCoded(data);
            if (!isWorthIt || (verify && !Compressor.Expand(coded).AsSpan().SequenceEqual(data)))
                return data;
            return [.. CodedTag, .. coded];
        }
        catch (Exception error)
        {
            Log.Info(error);
            return data;
        }
    }

    public static byte[]? Expand(byte[]? data) =>
        data is not null && LooksCoded(data) ? Compressor.Expand(data[CodedTag.Length..]) : data;

    private static bool LooksCoded(byte[] data) => data.Length > CodedTag.Length && data.AsSpan().StartsWith(CodedTag);

    /// <summary>Leaves the data at the service; the answer is the password.</summary>
    public string ConnectMigrationStart(byte[] data) => Text(Connect("migration.php" + MakeQuery("mode", "start"), data));

    public byte[]? ConnectMigrationRead(string pw) => Expand(Connect(MigrationScript("read", pw)));

    public int ConnectMigrationComplete(string pw) => JInteger.ParseInt(Text(Connect(MigrationScript("complete", pw))));

    public int ConnectMigrationCancel(string pw) => JInteger.ParseInt(Text(Connect(MigrationScript("cancel", pw))));

    public int ConnectMigrationState(string pw) => JInteger.ParseInt(Text(Connect(MigrationScript("state", pw))));

    private static string MigrationScript(string mode, string pw) =>
        "migration.php" + MakeQuery("mode", mode) + MakeQuery("pw", pw);

    private static string Text(byte[]? reply) => Encoding.UTF8.GetString(reply!);
}
