namespace online;

/// <summary>Hands saves on to other programs.</summary>
[Pending("the export of saves")]
public static class LarkinData
{
    public static void SaveDataToAndroidExternDir(byte[] record)
    {
    }
}
