namespace online;

/// <summary>The calls into the publisher's SDK.</summary>
[Pending("the publisher's SDK")]
public static class TalkingDataGA
{
    public static void AskIfUseSDKLogin()
    {
    }

    public static void Logout()
    {
    }

    /// <summary>Called in every frame while the back key is held.</summary>
    public static void QX_OnBackButton()
    {
    }

    public static void DoSDKCallQuit()
    {
    }
}
