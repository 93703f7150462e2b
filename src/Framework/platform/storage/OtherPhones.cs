namespace moriv.vanta.iOSsupport;

/// <summary>Belongs to another kind of phone; nothing to ask here.</summary>
public class DeviceUtil;

/// <summary>Saves that another kind of phone kept outside the record store; there are none here.</summary>
public static class RecordUtil
{
    public static byte[]? GetOldSave(string path) => null;
}
