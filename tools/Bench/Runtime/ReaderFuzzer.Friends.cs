/*
 * Supplies ReaderFuzzer with targets for friend lists, friend records, kept rows, coded columns,
 * received rows and rankings. FriendTargets makes its samples partly with the program's own
 * writers and partly from literal bytes, and MakeTargets adds them to the common list.
 */
using System.Text;
using form;
using java.io;
using moriv.vanta.system;
using moriv.vanta.util;
using system;

namespace Bench;

/// <content>What the service says about friends and other players' schools, and what is kept of it.</content>
public sealed partial class ReaderFuzzer
{
    private static Target[] FriendTargets()
    {
        var friends = new Nobody();
        // An empty record would give Load little to parse, so a history entry and a new friend go
        // in before Write makes the sample.
        friends.friendHistory_.Add(new FriendPlayTimeData("12", 30, Friend.STATE_FRIEND));
        friends.newFriendList_.Add(new Friend("12", "花子", Friend.STATE_FRIEND, 30, 0));
        var row = new GameDataRecord(7, 0, "v1, s0, d0, v0=5", false);
        byte[] coded = MorivBase.ToDBValue("t_gamedata", "d0", new byte[200])!;
        return
        [
            new("friend list", "12|%E8%8A%B1+K|3|125|0,13|%3C0%3E|1|2|0"u8.ToArray(), data =>
            {
                // Names also go through ForeignText.Plain, so that damaged ones are tried on that
                // step too.
                foreach (Friend friend in FriendData.ReadList(data))
                    ForeignText.Plain(friend.name_);
            }),
            new("friend record", friends.Write(), data => new Nobody().Load(data)),
            new("kept row", Written(row.Serialize), data => new GameDataRecord().Deserialize(new ByteArrayInputStream(data))),
            new("coded column", coded, data => MorivBase.FromDBValue("t_gamedata", "d0", data)),
            new("row", Part([-1, 7, 0, 2], "s0", "学園", "v1", "12"), data => MorivBase.ReadRows([data], [row])),
            new("ranking", Part([1, 7, 0, 1], "12", "学園"), data => MorivBase.ReadRanking([data], "v1,s0")),
        ];

        static byte[] Part(int[] numbers, params string[] texts) => Written(stream =>
        {
            foreach (int number in numbers)
                StreamUtil.WriteInt(stream, number);
            foreach (string text in texts)
                StreamUtil.Write(stream, Encoding.UTF8.GetBytes(text), true);
        });
    }

    private sealed class Nobody() : FriendData("", "", "")
    {
        /// <summary>
        /// IsExpected does not accept InvalidOperationException, so a Load that pays a bonus shows
        /// up as a fault.
        /// </summary>
        public override void PlayBonus(int value) => throw new InvalidOperationException("Reading pays nothing.");
    }
}
