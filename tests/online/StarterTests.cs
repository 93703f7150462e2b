/*
 * Exercises the online edition's start, its reaction to pause, focus and quit, its state machine
 * and its stored files. The base constructor has already created the global script but run no
 * frame, so a test that needs the login state calls Frames first. Most tests subscribe with
 * Listen, provoke something and compare the joined text of TakeEvents, which also empties the
 * record, so each comparison covers only what happened since the one before.
 */
using System.IO;
using Engine;
using Engine.Scenes;
using online;
using Xunit;
using static online.GameState;

namespace Tests.online;

/// <summary>The life of the online edition beside the game.</summary>
public sealed class StarterTests : ShellTest
{
    private static GameStatusManager Machine => GameStatusManager.Instance;

    [Fact]
    public void TheFirstFrameEntersTheLoginAndChoosesTheServerAndLaterOnesLeaveNoGarbage()
    {
        // A server id of 7 goes into the file first, so that the 1 found there afterwards must
        // have been written by the first frame.
        GameDefines.Setting_GameServerID = "7";
        GameDefines.WriteConfigFile();
        Listen("MonoEvent", "MonoStart");
        Listen("GameStatus", "GameStateInvalid", "GameStateLogin");
        Frames();
        Assert.Equal("MonoStart GameStateInvalid GameStateLogin", TakeEvents());
        // Index 6 is the seventh line of the settings file, the place of the server id.
        Assert.Equal("1", File.ReadAllLines(GameDefines.persistentDataPath + "/configure.set")[6]);
        Assert.Equal(("Android", Settings.Current.Online.ServerHost, 10007),
            (ThirdPartyPlatform.System, ThirdPartyPlatform.LoginAdress, ThirdPartyPlatform.Port));
        Assert.Equal("1", Globals.Instance.MGameDataManager.MActorData.PresentServerID);
        Assert.NotNull(Globals.Instance.MOssManager);
        Assert.Empty(TakeLog());
        // Measured only after a first frame has run, so that what is allocated once at the start
        // does not count.
        Assert.Equal(0, Garbage.Of(() =>
        {
            Scene.FixedStep();
            Frames();
        }));
    }

    /// <summary>
    /// The first row packages an unrelated file, so the table is missing; the second cuts its XML
    /// short. Both have to end in the same logged error and an empty table.
    /// </summary>
    [Theory]
    [InlineData("Other.txt", "")]
    [InlineData("Config/changegaoji.xml", "<Items><Item")]
    public void TheGameStartsWithoutItsTableOfSubstitutions(string file, string text)
    {
        LoggedErrors.Expect("changegaoji");
        Package(file, text);
        // The base constructor has already started the edition with other resources, so it must
        // start again to meet the package.
        Restart();
        Assert.Contains(TakeLog(), line => line.Contains("Load changegaoji config error:"));
        Assert.Empty(Tables.GetConfig<changegaoji>()!._mTaskObjectDic);
    }

    [Fact]
    public void TheRegistryStopsAtTheFirstMissingComponent()
    {
        Starter.Forget();
        var scripts = new SceneObject("GlobalScripts");
        // This component is attached and its property still stays null, because the lookup ends at
        // one that is missing before it; the table manager is reached earlier.
        scripts.Add<OssManager>();
        scripts.Add<DataTableManager>();
        scripts.Add<GSNetManager>();
        Globals.Instance.Awake();
        Assert.NotNull(Tables);
        Assert.Null(Globals.Instance.MOssManager);
        Assert.Throws<AssertExpeption>(() => new Globals());
    }

    /// <summary>
    /// Exactly ten minutes do not ask for a restart, a tenth of a second more does. The event
    /// reports 0 in both cases.
    /// </summary>
    [Theory]
    [InlineData(600_000, false)]
    [InlineData(600_100, true)]
    public void ALongPauseAsksForARestart(int milliseconds, bool restart)
    {
        Frames(1, 900_000);
        Listen("MonoEvent", "MonoPause");
        Scene.Pause(true);
        Clock.Advance(milliseconds);
        Scene.Pause(false);
        Assert.Equal(("MonoPause(True,0) MonoPause(False,0)", restart), (TakeEvents(), Globals.Instance.Is_NextFlagRestart));
    }

    [Fact]
    public void TheFocusTellsHowLongThePlayerWasAway()
    {
        // With no earlier loss of focus the time away is int.MaxValue; after one it is the
        // milliseconds since then, here 3500.
        Listen("MonoEvent", "MonoFocus");
        Scene.Focus(true);
        Scene.Focus(false);
        Clock.Advance(3500);
        Scene.Focus(true);
        Assert.Equal("MonoFocus(True,2147483647) MonoFocus(False,0) MonoFocus(True,3500)", TakeEvents());
    }

    /// <summary>The program must live on: saves may be on their way to the disk.</summary>
    [Fact]
    public void QuittingWritesTheSettingsAndLeavesTheEndToTheHost()
    {
        Frames();
        Listen("MonoEvent", "MonoQuit");
        // Removed first, so that finding it again proves that quitting wrote it.
        File.Delete(GameDefines.persistentDataPath + "/configure.set");
        Scene.Quit();
        Assert.Equal(("MonoQuit", true), (TakeEvents(), Host.IsQuitting));
        Assert.True(File.Exists(GameDefines.persistentDataPath + "/configure.set"));
    }

    [Fact]
    public void OnlyTheLoginIsEnteredAtOnce()
    {
        Frames();
        Listen("GameStatus", "GameStateInvalid", "GameStateLogin", "GameStateMain");
        Machine.SetGameState(GAME_STATE_MAIN);
        Frames();
        // The main state waits in the third place while the login stays current. Until the wait
        // ends the machine is paused, and even a frame raises no event.
        Assert.Equal((GAME_STATE_INVALID, GAME_STATE_LOGIN, GAME_STATE_MAIN), Machine.States);
        Assert.Equal((true, ""), (Machine.IsPaused, TakeEvents()));

        // No frame runs before the next check: the login is entered within the call, drops the
        // waiting main state, lifts the pause and raises its event although it was current
        // already.
        Machine.SetGameState(GAME_STATE_LOGIN);
        Assert.Equal((GAME_STATE_LOGIN, GAME_STATE_LOGIN, GAME_STATE_INVALID), Machine.States);
        Assert.Same(Machine.MLoginStatus, Machine.Statuses.Last);
        Assert.Equal((false, "GameStateLogin"), (Machine.IsPaused, TakeEvents()));

        Globals.Instance.Release();
        Assert.Equal(GAME_STATE_INVALID, Machine.States.Current);
        // Initializing after a release enters no state by itself, hence no event.
        Machine.Initialize();
        Assert.Equal("", TakeEvents());
    }

    [Fact]
    public void TheLatestMessageOfEachExactTypeIsKept()
    {
        // All are passed as Exception, so only the runtime type can keep them apart. The null must
        // not wipe out the second message, and asking for SystemException finds nothing although
        // FormatException derives from it.
        Exception first = new(), second = new(), derived = new FormatException();
        foreach (Exception? message in new[] { first, second, derived, null })
            GameDataManager.SetServerData(message);
        Assert.Same(second, GameDataManager.GetServerData<Exception>());
        Assert.Same(derived, GameDataManager.GetServerData<FormatException>());
        Assert.Null(GameDataManager.GetServerData<SystemException>());
    }

    [Fact]
    public void EachInstallationHasAKeyThatOnlyThePlayerCanRead()
    {
        string line = CryptHelper.AESEncrypt("secret");
        if (!OperatingSystem.IsWindows())
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(CryptHelper.SecretFile));
        Assert.Equal(line, CryptHelper.AESEncrypt("secret"));
        // The same text gave the same line as long as the secret file was intact. A damaged file
        // leads to another key, so lines encrypted earlier no longer match.
        File.WriteAllText(CryptHelper.SecretFile, "cut off");
        Assert.NotEqual(line, CryptHelper.AESEncrypt("secret"));
    }

    [Fact]
    public void ThePackagedSettingsAreRead()
    {
        GameSystemSetting.InitConfigs();
        GameDefines.ReadSDKPlatform();
        Assert.Equal((GameDefines.GameVersion, "desktop"), (GameSystemSetting.VersionSetting!.Version, GameDefines.mSDKPlatform));
    }
}
