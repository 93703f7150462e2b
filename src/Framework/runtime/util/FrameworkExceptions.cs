using System.IO;

namespace moriv.vanta.util;

/// <summary>A failure that also carries a text for the player.</summary>
public class MorivException(string? message, string? displayMessage, Exception? exception) : Exception(message, exception)
{
    private readonly string? displayMessage_ = displayMessage;

    public string? DisplayMessage => displayMessage_;
}

/// <summary>The platform refused something that the game needs.</summary>
public class NotPermitException : MorivException
{
    private readonly PermissionType type_;

    public NotPermitException(PermissionType type, string? message, string? displayMessage, Exception? exception)
        : base(message, displayMessage, exception) => type_ = type;

    /// <summary>Tells the player what to allow, followed by the message.</summary>
    public NotPermitException(PermissionType type, string? message, Exception? exception)
        : this(type, message, Language.LT(Explain(type)) + "<br>" + message, exception)
    {
    }

    public enum PermissionType
    {
        Storage = 0,
    }

    public PermissionType Type => type_;

    public override string ToString() => InnerException?.ToString() ?? base.ToString();

    private static string Explain(PermissionType type) => type switch
    {
        PermissionType.Storage => "権限：ストレージを許可して起動し直してください。<br>※ゲームの保存に必要となります。",
        _ => "アプリの設定画面から「アプリの権限」をすべてオンにして再起動して下さい。",
    };
}

/// <summary>A stored file failed its check.</summary>
public class IllegalFileException : IOException
{
    public IllegalFileException()
    {
    }

    public IllegalFileException(string? msg)
        : base(msg)
    {
    }
}

/// <summary>A resource archive that cannot be read as one.</summary>
public class JarFormatException : Exception;
