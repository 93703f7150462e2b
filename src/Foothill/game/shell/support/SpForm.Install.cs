using System.IO;
using System.Text;
using main;
using online;

namespace form;

/// <content>Puts received saves in the place of the player's. Everything is read before anything is written, so that damaged
/// data changes nothing.</content>
public partial class SpForm
{
    private static readonly byte[] Tag = Encoding.ASCII.GetBytes("save");

    /// <summary>False when the form is to stay open.</summary>
    private bool InstallReceived()
    {
        byte[] data = recv_!;
        if (data.Length == 0)
        {
            Dialog.Ask(Dialog.DIALOG_INFO, "失敗", "ファイルが見つかりません。");
            return false;
        }

        try
        {
            Install(data);
        }
        catch (Exception error)
        {
            Log.Info("InstallReceived", error);
            Dialog.Ask(Dialog.DIALOG_INFO, "失敗", "受信したデータを読み込めませんでした。");
            return false;
        }

        Dialog.Ask(Dialog.DIALOG_INFO, "完了", "受信完了しました。");
        return true;
    }

    private void Install(byte[] data)
    {
        if (data.Length <= 6 || !data.AsSpan().StartsWith(Tag))
        {
            Write([(AppData.RSSYS_SAVE1, data)]);
            return;
        }

        LarkinForZuzezo.GetInstance().SaveStreamDownloadData(data);
        var stream = new ByteArrayInputStream(data, Tag.Length, data.Length - Tag.Length);
        StreamUtil.ReadByte(stream);  // version
        StreamUtil.ReadByte(stream);  // platform
        int kind = StreamUtil.ReadByte(stream);
        Log.Info("上書き開始 " + kind);
        if (kind >= 0)
            Write([(AppData.RSSYS_SAVE1, ReadBlock(stream))]);
        else if (kind == unchecked((sbyte)KindAll))
            Write(ReadAllRecords(stream));
    }

    /// <summary>The first block is the sender's system record. The player's own settings stay.</summary>
    private static List<(int Number, byte[] Record)> ReadAllRecords(InputStream stream)
    {
        var records = new List<(int, byte[])>();
        int count = RecordStore.OpenRecordStore(AppData.RS_SYSTEM).GetNumRecords();
        ReadBlock(stream);
        for (int i = AppData.RSSYS_SAVE1; i < count; i++)
            records.Add((i, ReadBlock(stream)));
        return records;
    }

    private static byte[] ReadBlock(InputStream stream)
    {
        int length = StreamUtil.ReadInt(stream);
        return length == -1 ? [] : length >= 0 && length <= stream.Available()
            ? StreamUtil.Read(stream, length)!
            : throw new IOException($"A block of {length} bytes");
    }

    private void Write(List<(int Number, byte[] Record)> records)
    {
        var saves = new List<Property?>();
        foreach ((_, byte[] record) in records)
        {
            Property save = AppData.MakeGameRecord();
            if (record.Length > 0)
                save.Load(record);
            saves.Add(record.Length > 0 ? save : null);
        }

        for (int i = 0; i < records.Count; i++)
        {
            RecordStore.WriteRecord(AppData.RS_SYSTEM, records[i].Number, records[i].Record);
            apdat_.Summarise(records[i].Number, saves[i]);
        }

        apdat_.SaveSystem();
    }
}
