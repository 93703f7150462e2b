using System.IO;

namespace form;

/// <summary>Pictures that a server or another player has sent.</summary>
internal static class ForeignPicture
{
    private const int LongestSide = 2048;

    /// <summary>A few bytes can claim a picture that fills the memory, so its size is asked first.</summary>
    /// <exception cref="InvalidDataException">It is no picture, or too large.</exception>
    public static Image Load(byte[]? file) => MainThread.Ask(() =>
        Image.GetAreaSize(file) is [> 0 and <= LongestSide, > 0 and <= LongestSide]
            ? Image.Load(file!)
            : throw new InvalidDataException("This is no picture of a size that can be shown."));

    /// <summary>Null for what is no picture, or too large.</summary>
    public static Image? TryLoad(Func<byte[]?> read)
    {
        try
        {
            return Load(read());
        }
        catch (Exception error)
        {
            Log.Info(error);
            return null;
        }
    }
}
