using System.IO;

namespace Engine;

/// <summary>Another running program has claimed the folder.</summary>
public sealed class FolderInUseException(string folder) : IOException($"{folder} is in use");

/// <summary>Keeps a second program out of a data folder. The claim is an open file, so the system takes it back however the
/// program ends.</summary>
public static class FolderClaim
{
    // The system's own numbers for a file that somebody holds (Linux, macOS, Windows) and for a full disk or quota.
    private static readonly int[] Held = [OperatingSystem.IsMacOS() ? 35 : 11, unchecked((int)0x80070020)];
    private static readonly int[] Full = [28, OperatingSystem.IsMacOS() ? 69 : 122, unchecked((int)0x80070070)];

    /// <summary>Makes the folder and claims it. Null on a full disk, where a program may still read what it has.</summary>
    /// <exception cref="FolderInUseException">Somebody else was first.</exception>
    /// <exception cref="UnauthorizedAccessException">The folder, or one within, cannot be made or written to.</exception>
    public static IDisposable? Take(string folder)
    {
        try
        {
            Directory.CreateDirectory(folder);
            foreach (string within in Directory.GetDirectories(folder, "*", SearchOption.AllDirectories))
                TryWriting(within);
            TryWriting(folder);
        }
        catch (IOException error) when (!Full.Contains(error.HResult))
        {
            throw new UnauthorizedAccessException(error.Message, error);
        }
        catch (IOException)
        {
            // The file of an earlier claim may still be there to hold.
        }

        try
        {
            string claim = Path.Combine(folder, "lock");
            AtomicFile.AllowWriting(claim);
            return new FileStream(claim, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException error)
        {
            if (Held.Contains(error.HResult))
                throw new FolderInUseException(folder);
            return Full.Contains(error.HResult) ? null : throw new UnauthorizedAccessException(error.Message, error);
        }
    }

    private static void TryWriting(string folder)
    {
        AtomicFile.AllowWriting(folder);
        File.Create(Path.Combine(folder, $".{Guid.NewGuid():N}.new"), 0, FileOptions.DeleteOnClose).Dispose();
    }
}
