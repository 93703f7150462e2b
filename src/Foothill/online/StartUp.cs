using System.Collections;

namespace online
{
    /// <summary>Starts the online edition.</summary>
    [Pending("the online edition")]
    public static class Starter
    {
        public static void CreateGlobalScript()
        {
        }
    }

    /// <summary>The bridge to the publisher's own way of quitting.</summary>
    [Pending("the online edition")]
    public static class TalkingDataGA
    {
        public static void DoSDKCallQuit()
        {
        }
    }

    /// <summary>Imports the save that ships with the game, once.</summary>
    [Pending("the online edition")]
    public class LarkinForZuzezo
    {
        public static volatile bool IsCreateRecordStoreOK;

        private static LarkinForZuzezo? instance;

        public static LarkinForZuzezo GetInstance() => instance ??= new LarkinForZuzezo();

        public IEnumerator FirstTimeCopyStorage()
        {
            yield break;
        }

        /// <summary>Keeps received saves for the import.</summary>
        public void SaveStreamDownloadData(byte[] data)
        {
        }
    }

    /// <summary>Hands saves on to other programs.</summary>
    [Pending("the online edition")]
    public static class LarkinData
    {
        public static void SaveDataToAndroidExternDir(byte[] record)
        {
        }
    }
}

namespace analytics
{
    /// <summary>Page views of the online edition; nobody counts them.</summary>
    public static class AnalyticsTracker
    {
        public static void DispatchPageView()
        {
        }
    }
}
