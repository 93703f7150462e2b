/*
 * Supplies ReaderFuzzer with targets for application lists, lineups, show counts and messages.
 * OfferTargets pairs the samples with their readers, and MakeTargets adds them to the common list.
 */
using System.Text;
using message;
using moriv.vanta.system;
using moriv.vanta.system.appli;
using moriv.vanta.system.lineup.ui;
using moriv.vanta.util;

namespace Bench;

/// <content>What the maker sends about other applications, and messages.</content>
public sealed partial class ReaderFuzzer
{
    /// <summary>
    /// Serves two targets. One damages the compressed block; the other damages this text and
    /// compresses it afterwards, so that the damage gets past Compressor to the parser.
    /// </summary>
    private const string Lineup = "7\t学校<br>です@com.example.a@_ja@1@0,100&16,-1\tSchool@http://a.example/@@0@0,5\n8\ta@b@@0@0,1";

    private static Target[] OfferTargets() =>
    [
        new("list of applications", Written(os =>
        {
            StreamUtil.WriteInt(os, 20);
            StreamUtil.WriteString(os, "0,1,2,10,12\n7,ja,学校,com.example.a,5\n8,,b,c,-1");
        }), data => MorivBase.LoadAppList(data, out _)),
        new("lineup", Compressor.Compress(Encoding.UTF8.GetBytes(Lineup))!, ReadLineup),
        new("lineup text", Encoding.UTF8.GetBytes(Lineup), data => ReadLineup(Compressor.Compress(data)!)),
        new("show counts", [0, 3, 1, 200, 0], data => new LineupManager().Load(data)),
        new("messages",
            """[{"id":"a","title":"学校","url":"https://a.example/","deliveryTime":17,"isRead":true},null]"""u8.ToArray(),
            data => PushClient.Read(data)),
        new("launch message", """{"id":"a","message":"学校","extra":{"b":[1]}}"""u8.ToArray(),
            data => MessageController.ReadId(Encoding.UTF8.GetString(data))),
    ];

    /// <summary>
    /// Needs a compressed block. The application passed in has Pid 7, the number that starts the
    /// sample's first row.
    /// </summary>
    private static void ReadLineup(byte[] block) => LineupManager.ReadList(block, "market://<0>", [new GameAppli { Pid = 7 }], 1);
}
