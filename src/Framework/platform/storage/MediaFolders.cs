namespace moriv.vanta.io;

/// <summary>Where the media's folders lie for a data path.</summary>
internal static class MediaFolders
{
    /// <summary>The folder around them, with "/" at its end. On a real phone it is the application's private folder, which
    /// other applications cannot open, and on a phone with several users the current user's own.</summary>
    public static string Base(string dataPath) => Base(dataPath, OperatingSystem.IsAndroid());

    internal static string Base(string dataPath, bool phone)
    {
        string folder = phone ? PrivateFolder(dataPath) : dataPath;
        return folder.EndsWith('/') ? folder : folder + "/";
    }

    private static string PrivateFolder(string dataPath)
    {
        int start = dataPath.LastIndexOf("data/", StringComparison.Ordinal) + "data/".Length;
        string package = dataPath[start..dataPath.LastIndexOf("/files", StringComparison.Ordinal)];
        return Config.MULTI_USER_ENABLE && !MorivPlugin.IsOwner()
            ? $"data/user/{MorivPlugin.GetSerialNumberForUser()}/{package}"
            : "data/data/" + package;
    }
}
