namespace system;

/// <summary>The game's own client of the makers' service.</summary>
[Pending("the service client")]
public class MorivService
{
    private static MorivService? instance_;

    public static MorivService GetInstance() => instance_ ??= new MorivService();

    public bool IsInit() => false;
}
