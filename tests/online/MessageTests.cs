/*
 * Checks the message codec byte by byte and against the Protobuf classes the server uses. Encode
 * and Decode wrap one shared codec; fixed hex texts pin down presence, repetition and malformed
 * input, while Filled and AssertSame carry every known message type to the server's classes and
 * back.
 */
using System.Collections;
using System.IO;
using System.Linq;
using System.Reflection;
using Google.Protobuf;
using Google.Protobuf.Reflection;
using qvm;
using Xunit;

namespace Tests.online;

public sealed class MessageTests
{
    private static readonly MySerialize1 Codec = new();

    /// <summary>
    /// An unset text is left out but an empty one is written, as 1A00. 10000 is 78 * 128 + 16 and
    /// becomes 904E; -1 takes ten bytes. An errorCode of 0 is still written in the notify message,
    /// while the empty bulletin's type is not. Negative zero counts as zero and is left out, NaN is
    /// not.
    /// </summary>
    public static TheoryData<object, string> Bodies => new()
    {
        { new C2GS_OSS_Get_Bucket_Req(), "" },
        { new LS2C_Confirm_Server_Res { errorCode = 10000, serverID = 1, versionNum = "" }, "08904E10011A00" },
        { new C2LS_Channel_And_Version_Req { channelId = "1", versionNum = "1.0.0", system = "Android" },
            "0A01311205312E302E302A07416E64726F6964" },
        { new C2GS_OSS_Get_Bucket_Key_Req { keyType = -1 }, "08FFFFFFFFFFFFFFFFFF01" },
        { new LS2C_Login_Game_Notify_Res { bulletins = { new() { title = "A", type = 2 }, new() } }, "080012050A014128021200" },
        { new C2LS_Login_Proof_Req { a = [] }, "0A00" },
        { new GS2C_Enter_Game_Res { errorCode = 1 }, "0801" },
        { new Role_Wealth { gold = -0.0, money = double.NaN }, "11000000000000F8FF" },
    };

    [Theory]
    [MemberData(nameof(Bodies))]
    public void PresenceFollowsTheValue(object message, string body) => Assert.Equal(body, Convert.ToHexString(Encode(message)));

    /// <summary>The server's classes are generated from its own description of the messages.</summary>
    [Fact]
    public void EveryFieldOfEveryMessageReachesTheServersClassesAndComesBack()
    {
        MessageDescriptor[] theirs = [.. OnlineServer.Messages.MessagesReflection.Descriptor.MessageTypes
            .SelectMany(type => type.NestedTypes.Append(type))];
        // Types missing on either side would otherwise go unnoticed, since the loop covers only
        // those of the server.
        Assert.Equal(theirs.Select(type => type.Name).Order(), Codec.KnownTypes.Select(type => type.Name).Order());
        foreach (MessageDescriptor type in theirs)
        {
            object ours = Filled(Codec.KnownTypes.Single(known => known.Name == type.Name));
            IMessage parsed = type.Parser.ParseFrom(Encode(ours));
            AssertSame(ours, parsed);
            // The second trip decodes what the server's classes wrote, so reading is tested apart
            // from our own writing.
            AssertSame(Codec.Decode(ours.GetType(), new MemoryStream(parsed.ToByteArray())), parsed);
        }
    }

    [Fact]
    public void WhatComesTwiceIsReplacedAppendedOrMergedAndStrangersAreSkipped()
    {
        // 7A and 7D are both field 15, which the message does not know, once as a text and once as
        // four bytes. A number or text takes the last value, bytes are joined and list entries are
        // added.
        LS2C_Login_Proof_Res proof =
            Decode<LS2C_Login_Proof_Res>("0801 120101 2200 7A0141 2A0141 0802 120102 22020805 7D00000000 2A0142");
        Assert.Equal((2, "0102", "B"), (proof.errorCode, Convert.ToHexString(proof.m2!), proof.playerName));
        Assert.Equal([0, 5], proof.allGameList.Select(server => server.id));

        // The second role brings only the id 9; the name from the first must survive the merge.
        Player_Role role = Decode<GS2C_Enter_Game_Res>("1A05 0807120141 1A02 0809").playerRole!;
        Assert.Equal((9, "A"), (role.roleId, role.roleName));
    }

    /// <summary>
    /// Assert.Throws accepts only this exact exception type, so whatever fails underneath has to
    /// surface as InvalidDataException. The "far longer" row claims 2147483647 bytes.
    /// </summary>
    [Theory]
    [InlineData("08FF")]                // a number cut off
    [InlineData("0A0141")]              // a number sent as a text
    [InlineData("1002")]                // neither true nor false
    [InlineData("1A05 0807")]           // longer than the body
    [InlineData("1AFFFFFFFF07 00")]     // far longer
    [InlineData("1A01 0807")]           // a field that runs over its message's end
    [InlineData("7E00")]                // no wire type
    [InlineData("00")]                  // no field
    public void AMalformedBodyFails(string body) => Assert.Throws<InvalidDataException>(() => Decode<GS2C_Enter_Game_Res>(body));

    [Fact]
    public void OnlyTheListedTypesAreWrittenAndEachUnderItsOwnKey()
    {
        // The buffer has no room, so a single written byte would throw. That Serialize passes with
        // key 50 shows that an unknown key writes nothing.
        var writer = new FieldWriter(new CodedOutputStream([]));
        Assert.Equal((0, 49, -1),
            (Codec.GetKeyImpl(typeof(Player_Role)), Codec.GetKeyImpl(typeof(Send_Player_Wealth)),
                Codec.GetKeyImpl(typeof(string))));
        Codec.Serialize(50, new Player_Role(), writer);
        Assert.Null(Codec.Deserialize(-1, null, new FieldReader(new CodedInputStream([]))));
        Assert.Throws<InvalidCastException>(() => Codec.Serialize(1, new Player_Role(), writer));
        Assert.Throws<InvalidOperationException>(() => Encode("text"));
        // A nested message must be of exactly the listed type; a derived one is refused.
        Assert.Throws<InvalidOperationException>(() => Encode(new Send_Player_Role { playerRole = new DerivedRole() }));
    }

    internal static byte[] Encode(object message)
    {
        var body = new MemoryStream();
        Codec.Encode(message, body);
        return body.ToArray();
    }

    private static T Decode<T>(string hex) =>
        (T)Codec.Decode(typeof(T), new MemoryStream(Convert.FromHexString(hex.Replace(" ", ""))));

    /// <summary>No two fields of a message get the same value.</summary>
    private static object Filled(Type type)
    {
        object message = Activator.CreateInstance(type)!;
        foreach ((int i, PropertyInfo field) in type.GetProperties().Index())
        {
            Type kind = field.PropertyType;
            if (field.GetValue(message) is IList list)
            {
                // One entry is enough, and AssertSame relies on there being exactly one.
                list.Add(Filled(kind.GenericTypeArguments[0]));
                continue;
            }

            field.SetValue(message, Type.GetTypeCode(kind) switch
            {
                TypeCode.Int32 => -1 - i,
                TypeCode.Int64 => (1L << 40) + i,
                TypeCode.Double => 0.5 + i,
                TypeCode.Boolean => true,
                TypeCode.String => "語" + i,
                _ => kind.IsArray ? new byte[] { 0, (byte)i } : Filled(kind),
            });
        }

        return message;
    }

    private static void AssertSame(object ours, IMessage theirs)
    {
        foreach (FieldDescriptor field in theirs.Descriptor.Fields.InFieldNumberOrder())
        {
            // Properties are found by the server's field name, so ours must be spelled the same; a
            // missing one fails here.
            object mine = ours.GetType().GetProperty(field.Name)!.GetValue(ours)!, other = field.Accessor.GetValue(theirs);
            if (field.IsRepeated)
                (mine, other) = (Assert.Single((IList)mine)!, Assert.Single((IList)other)!);
            if (other is IMessage inner)
                AssertSame(mine, inner);
            else
                Assert.Equal(mine, other is ByteString bytes ? bytes.ToByteArray() : other);
        }
    }

    private sealed class DerivedRole : Player_Role;
}
