using System.Diagnostics;
using System.IO;
using System.Linq;
using moriv.common.cfg;
using moriv.vanta.io;
using moriv.vanta.util;

namespace SaveTorture;

/// <summary>Kills a saving game at random moments, again and again, and looks at its saves each time: every one has to be whole,
/// and none older than the last one that was known to be finished. Exit code 1 when a save was lost.</summary>
public static class Program
{
    private const string Usage = """
        SaveTorture [TIMES]          kills a bare writer of records, 1000 times unless told otherwise
        SaveTorture school [TIMES]   kills the real game with a full school, 100 times unless told otherwise
        """;

    private const int Records = 5;
    private const int LargestSave = 200_000;
    private const int LongestLifeMillis = 40;

    public static int Main(string[] args)
    {
        if (args is ["save", var records])
            return SaveForEver(records);
        if (args is ["play", var data])
            return RealSchool.PlayForEver(data);

        bool isSchool = args is ["school", ..];
        int times = isSchool ? 100 : 1000;
        string[] rest = isSchool ? args[1..] : args;
        if (rest.Length > 1 || (rest.Length == 1 && !int.TryParse(rest[0], out times)))
        {
            Console.Error.WriteLine(Usage);
            return 2;
        }

        string folder = Directory.CreateTempSubdirectory("save-torture-").FullName;
        try
        {
            return isSchool ? RealSchool.Torture(folder, times) : Torture(folder, times);
        }
        finally
        {
            Storage.DataPath = null;
            Directory.Delete(folder, true);
        }
    }

    private static int Torture(string folder, int times)
    {
        Open(folder);
        int[] known = new int[Records];
        int saves = 0, interrupted = 0, lost = 0;
        for (int i = 0; i < times; i++)
        {
            int unfinished = LeftBehind(folder);
            KillSavingGame(folder);
            interrupted += LeftBehind(folder) - unfinished;
            for (int record = 0; record < Records; record++)
            {
                if (Check(record, known[record]) is { } number)
                    (saves, known[record]) = (saves + number - known[record], number);
                else
                    lost++;
            }
        }

        Console.WriteLine($"{times} kills, {interrupted} of them in the middle of a save; {saves} saves finished, {lost} lost");
        return lost == 0 ? 0 : 1;
    }

    private static void Open(string folder)
    {
        Storage.DataPath = folder;
        Encrypter.SetEncryptionKey(KeySettings.ToBytes(Settings.Current.Keys.Record));
        RecordStore.Setup();
    }

    private static void KillSavingGame(string folder)
    {
        using Process game = StartAgain("save", folder);
        game.StandardOutput.ReadLine();
        KillSoon(game);
    }

    internal static Process StartAgain(string command, string folder) =>
        Process.Start(new ProcessStartInfo("dotnet", [typeof(Program).Assembly.Location, command, folder])
        {
            RedirectStandardOutput = true,
        })!;

    internal static void KillSoon(Process game)
    {
        System.Threading.Thread.Sleep(Random.Shared.Next(LongestLifeMillis));
        game.Kill();
        game.WaitForExit();
    }

    /// <summary>Each save holds its running number and a length that follows from it, so that nothing can pass for another.
    /// </summary>
    private static byte[] Save(int record, int number)
    {
        byte[] save = new byte[LargestSave / 2 + (record * 7919 + number * 104729) % (LargestSave / 2)];
        for (int i = 0; i < save.Length; i += 4)
            BitConverter.TryWriteBytes(save.AsSpan(i, Math.Min(4, save.Length - i)), number ^ i);
        BitConverter.TryWriteBytes(save, number);
        return save;
    }

    /// <summary>The number of a whole save that is not older than the known one; null when the save was lost.</summary>
    private static int? Check(int record, int known)
    {
        try
        {
            byte[] save = RecordStore.ReadRecord(0, record);
            int number = save.Length == 0 ? 0 : BitConverter.ToInt32(save);
            if (number >= known && (number == 0 || save.SequenceEqual(Save(record, number))))
                return number;
            Console.Error.WriteLine($"Record {record} holds save {number}; {known} was finished.");
        }
        catch (IOException e)
        {
            Console.Error.WriteLine($"Record {record}: {e}");
        }

        return null;
    }

    internal static int LeftBehind(string folder) =>
        Directory.Exists(folder + "/rs") ? Directory.GetFiles(folder + "/rs", ".*.new").Length : 0;

    private static int SaveForEver(string folder)
    {
        Open(folder);
        int[] numbers = Enumerable.Range(0, Records).Select(record => Check(record, 0) ?? 0).ToArray();
        Console.WriteLine("saving");
        while (true)
        {
            for (int record = 0; record < Records; record++)
                RecordStore.WriteRecord(0, record, Save(record, ++numbers[record]));
        }
    }
}
