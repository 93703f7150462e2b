/*
 * Prepares the schools of other players and opens the screens that list them. Share saves the
 * player's own school and leaves a picture for MatchForm, whereas AddRivals writes rows straight
 * into the simulator's game data. The rivals get the school as it was last saved, so later changes
 * do not show in their copies.
 */
using System.Text;
using form;
using main;
using ServiceSimulator;
using ServiceSimulator.Scripts;

namespace ServiceLab.Words;

/// <summary>The schools of other players. Each word needs a school of the player's own that is being played.</summary>
internal static class MatchWords
{
    public static readonly Word[] All =
    [
        new("share",   "saves the school; the next request of \"match\" offers it", Share),
        new("rivals",  "gives made-up players a copy of the saved school",          AddRivals),
        new("where",   "logs the name of the school that is being played",          LogSchool),
        new("match",   "three schools to visit",                    () => Lab.Show(new MatchForm(MatchForm.TYPE_MATCHING))),
        new("ranking", "the most visited schools",                  () => Lab.Show(new MatchForm(MatchForm.TYPE_RANKING))),
    ];

    private static byte[] Picture => AssetReader.GetData("icon.png")!;

    private static void LogSchool() => Engine.EngineLog.Info("at " + GameForm.SchoolName);

    private static void Share()
    {
        // Without a school there is nothing to save, and no picture is left either.
        if (AppData.GetInstance().save_ is null)
            return;
        AppData.GetInstance().SaveGame(false);
        // The picture is set after the save, so the school is already stored when MatchForm finds
        // something to offer.
        MatchForm.upload_ = Picture;
    }

    /// <summary>Only in the lab's own simulator.</summary>
    private static void AddRivals()
    {
        if (Lab.Simulator is not { } simulator)
            return;
        byte[] save = RecordStore.ReadRecord(AppData.RS_SYSTEM, AppData.GetSaveRecord(AppData.currentSaveSlot_, false));
        (string Player, string School)[] rivals =
            [("さくら", "県立さくら高校"), ("Maximiliane", "Lakeside High"), ("けん", "私立山の上学園"), ("Ann", "St. Ann's")];
        foreach ((string name, string school) in rivals)
        {
            Player player = simulator.Players.Add(name);
            player.Product = Config.PID;
            Row row = simulator.GameData.RowOf(player);
            // The remainder is taken first: a FriendId of 12 gives 5 * 19 = 95 visitors, and the
            // largest number is 114. The last part of s1 grows with it, here to 95 * 98,700 =
            // 9,376,500.
            int visitors = player.FriendId % 7 * 19;
            (string Column, string Value)[] texts =
                [("is_alive", "1"), ("v0", "2"), ("v1", $"{visitors}"), ("s0", school), ("s1", $"2,12,1,{visitors * 98_700}")];
            // These columns hold their text as UTF-8 bytes, numbers included. The two binary
            // columns below go through ToDBValue instead, which is told the table and the column.
            foreach ((string column, string value) in texts)
                row[column] = Encoding.UTF8.GetBytes(value);
            row["d0"] = MorivBase.ToDBValue(MorivBase.GameDataTable, "d0", Picture);
            row["d1"] = MorivBase.ToDBValue(MorivBase.GameDataTable, "d1", save);
        }
    }
}
