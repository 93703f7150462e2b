namespace moriv.vanta.ui;

public enum AppEventType
{
    Hidden  = 0,
    Sleep   = 1,
    Browser = 2,
    Exit    = 3,
    Resume  = 4,
}

/// <summary>Something that happened to the application, offered to the forms from the top down.</summary>
public sealed class AppEvent(AppEventType type, object[]? args)
{
    public AppEventType Type { get; } = type;

    public object[] Args { get; } = args ?? [];
}
