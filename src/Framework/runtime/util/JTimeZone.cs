namespace java.util;

/// <summary>A zone with its standard offset only: daylight saving is never applied.</summary>
public class JTimeZone
{
    private readonly string id_;
    private readonly TimeZoneInfo timezone_;

    /// <summary>Asks the device for the offset; an unknown identifier gets the offset 0.</summary>
    public JTimeZone(string id)
    {
        id_ = id;
        timezone_ = TimeZoneInfo.CreateCustomTimeZone(id, TimeSpan.FromMilliseconds(JavaPlugin.GetUtcOffset(id)), id, id);
    }

    public static JTimeZone GetDefault() => new(JavaPlugin.GetDefaultTimeZone());

    /// <summary>Null when the zone cannot be made.</summary>
    public static JTimeZone? GetTimeZone(string ID)
    {
        try
        {
            return new JTimeZone(ID);
        }
        catch (Exception)
        {
            return null;
        }
    }

    public string GetID() => id_;

    public JTimeZone Clone() => new(id_);

    public TimeZoneInfo GetTimeZoneInfo() => timezone_;
}
