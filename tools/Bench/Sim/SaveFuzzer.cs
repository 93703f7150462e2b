using System.Threading;
using Engine;
using form;
using java.io;
using main;
using moriv.vanta.io;
using moriv.vanta.util;
using static form.GameForm;

namespace Bench.Sim;

/// <summary>Stores damaged saves of a full school under a sound check sum, and continues them from the title. The game may refuse
/// one, or play it and log what goes wrong; it must not hang, and it must not end.</summary>
internal static class SaveFuzzer
{
    private const int TicksBeforeSave = 5000;

    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(60);

    private const int Select = KeyCodes.Return, Back = 's', Down = KeyCodes.Down, Right = KeyCodes.Right;

    /// <summary>What the player looks at: a button of the menu bar, the row of its menu, and the keys from there on.</summary>
    private static readonly (int Button, int Row, int[] Keys)[] Visits =
    [
        (MenuButton.Build,  0, [Right, Right, Select, Select, Select]),
        (MenuButton.Manage, 0, [Select, Select, Select, Select, Select, Select, Select, Right, Select]),
        (MenuButton.Manage, 1, [Select, Select]),
        (MenuButton.Manage, 2, [Select, Right, Right, Select, Down, Down]),
        (MenuButton.Campus, 0, [Select, Right, Right]),
        (MenuButton.Lists,  0, [Select, Select, Right, Right, Down, Back, Right, Select]),
        (MenuButton.Lists,  1, [Select, Select, Right]),
        (MenuButton.Lists,  2, [Select, Select, Select]),
        (MenuButton.Map,    0, []),
    ];

    /// <summary>False when the game ended.</summary>
    public static bool Run(int seed, int count)
    {
        using var game = new RunningGame();
        Gpu.DropsDraws = true;
        RunningGame.Tick(TicksBeforeSave);
        var data = AppData.GetInstance();
        data.SaveGame();
        byte[] record = data.save_!.ToByteArray(), records = data.sysSave_.bins[AppData.SYSSAVEB_DATA]!;

        var fuzzer = new ReaderFuzzer(seed);
        int done = 0, refused = 0;
        using var watchdog = new Timer(_ => Environment.FailFast($"damaged save {done} of seed {seed} hangs"));
        for (; done < count && !RunningGame.HasEnded; done++)
        {
            watchdog.Change(Patience, Timeout.InfiniteTimeSpan);
            // The records across all schools, the record around the school, a blob from the cloud, and mostly the school itself.
            ShowTitle(done % 8 == 0 ? fuzzer.Damage(records) : records);
            Store((done % 8) switch { 0 or 2 => record, 1 => fuzzer.Damage(record), _ => WithSchool(record, fuzzer.Damage) });
            if (done % 8 == 2)
                Install(fuzzer.Damage(online.SaveBlob.Pack(0, record)));
            data.frmTitle_.ContinueGame();
            if (MainMode == PlayMode.Playing)
                Play();
            else
                refused++;
        }

        Console.WriteLine($"{done} damaged saves (seed {seed}): {refused} refused, {done - refused} played"
            + (RunningGame.HasEnded ? "; the last one ended the game" : ""));
        return !RunningGame.HasEnded;
    }

    private static void ShowTitle(byte[] records)
    {
        ModeForm = ModeMenu = 0;
        Deserialize_sys(new ByteArrayInputStream(records));
        Backtitle();
        NewGamePara();
        // The title would continue the automatic save, and each damaged one is stored as by hand.
        AppData.GetInstance().sysSave_.ints[AppData.SYSSAVEI_AUTO1_DATE] = -1;
        RunningGame.Show(AppData.GetInstance().frmTitle_);
    }

    private static byte[] WithSchool(byte[] record, Func<byte[], byte[]> change)
    {
        var save = new Property();
        save.Load(record);
        save.bins[AppData.SAVEB_GAMEDATA] = change(save.bins[AppData.SAVEB_GAMEDATA]!);
        return save.ToByteArray();
    }

    /// <summary>The title lists the slot whatever the last blob made of it.</summary>
    private static void Store(byte[] record)
    {
        RecordStore.WriteRecord(AppData.RS_SYSTEM, AppData.RSSYS_SAVE1, record);
        AppData.GetInstance().sysSave_.ints[AppData.SYSSAVEI_SAVE1_DATE] = 10401;
    }

    private static void Install(byte[] blob)
    {
        try
        {
            online.SaveBlob.Install(blob);
        }
        catch (System.IO.InvalidDataException)
        {
            // Refused: the sound save stays, and is played.
        }

        Frames(2);
    }

    /// <summary>Lets the school run, and looks into its windows.</summary>
    public static void Play()
    {
        foreach ((int button, int row, int[] keys) in Visits)
        {
            (ModeForm, ModeMenu, KaiwaNextAction) = (WindowId.None, 0, TalkFollowUp.None);
            Frames(20);
            (ModeMenu, MenuSubY, MenuZenkaiY[button]) = (1, button, row);
            Frames(2);
            Press(Select);
            Array.ForEach(keys, Press);
        }
    }

    private static void Press(int key)
    {
        Input.FeedKey(key, true);
        Frames(1);
        Input.FeedKey(key, false);
        Frames(1);
    }

    private static void Frames(int count)
    {
        for (int i = 0; i < count && !RunningGame.HasEnded; i++)
            Host.Frame();
    }
}
