using System.Collections;
using System.IO;
using System.Linq;

namespace online;

/// <summary>Imports saves from outside: those that an edition ships with, once, and those that the support sends.</summary>
public class LarkinForZuzezo
{
    private const string ShippedSaves = "HighLevelPlayer";
    private const string Marker = "ZuzEzoStorage1";

    /// <summary>This edition ships with no saves.</summary>
    public static bool USEZUZEZO;

    public static volatile bool IsCreateRecordStoreOK;

    /// <summary>The marker's value once the import is done; an edition with newer saves takes another.</summary>
    public static int banhaogaojizhanghaoNum = 20;

    private static LarkinForZuzezo? instance_;

    public static LarkinForZuzezo GetInstance() => instance_ ??= new LarkinForZuzezo();

    /// <summary>Starts with the game, before there are records. Unless it gets through, the next start tries again.</summary>
    public IEnumerator FirstTimeCopyStorage()
    {
        if (!USEZUZEZO || Engine.Device.Preferences.GetInt(Marker) == banhaogaojizhanghaoNum)
            yield break;
        if (PathKit.GetStreamingPathByExt(ShippedSaves, "") is not { Length: > 0 } path)
            yield break;
        using var fetch = new WebFetch(new Uri(path).AbsoluteUri);
        // Only as many blocks are taken as there are records, so the boot has to make those first.
        while (!fetch.IsDone || IGame.Current is not { HasBooted: true })
            yield return null;
        if (fetch.Bytes.Length == 0 || RecordStore.OpenRecordStore(RecordStore.SystemStore).GetNumRecords() == 0)
            yield break;
        ChangeStreamDownloadToStorge(fetch.Bytes);
        Engine.Device.Preferences.Set(Marker, banhaogaojizhanghaoNum);
    }

    /// <summary>Keeps received saves as a file, from which an edition's shipped ones are made.</summary>
    public void SaveStreamDownloadData(byte[] recv_) =>
        Engine.AtomicFile.Write(Path.Combine(Storage.DataPath!, ShippedSaves), recv_);

    /// <inheritdoc cref="SaveBlob.Install"/>
    public static bool ChangeStreamDownloadToStorge(byte[] recv_) => SaveBlob.Install(recv_);

    /// <summary>The record that an edition ships with; null without one.</summary>
    public static byte[]? GetStreamStorge() => PathKit.ReadIfThere(PathKit.GetStreamingPathByExt("rs/0001", ""));
}

/// <summary>Replaces words in the texts of saves that come from elsewhere.</summary>
public static class LarkinGaojiChange
{
    /// <summary>A row for the whole text wins; otherwise each row works on what the one before has left.</summary>
    public static string GetChangeToStr(string from)
    {
        if (Globals.Instance.MDataTableManager.GetConfig<changegaoji>()?._mTaskObjectDic.Values is not { } rows)
            return from;
        return rows.FirstOrDefault(row => row.from.Trim() == from.Trim())?.to
            ?? rows.Where(row => row.from.Trim().Length > 0)
                .Aggregate(from, (text, row) => text.Replace(row.from.Trim(), row.to.Trim()));
    }
}
