using System.Buffers.Binary;
using System.Linq;
using System.Reflection;
using System.Security.Cryptography;
using form;
using Tests.game.sim.clock;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.events;

/// <summary>The bytes of a saved school.</summary>
public class GameStreamTests : ClockRules
{
    [Fact]
    public void TheStreamBeginsWithNameAndDate()
    {
        (SchoolName, TimeDay, GameClear) = ("山", 0x0102, 1);
        Assert.Equal("00000003E5B1B1" + "00000102" + "00000001", Convert.ToHexString(Write()[..15]));
    }

    /// <summary>Saves must stay readable, so what each row takes is fixed.</summary>
    [Fact]
    public void EveryRowKeepsItsSize()
    {
        int student = AddStudent(), figure = HumanObjec[student];
        const int Figure = 1 + 38, Friendships = 2;
        Assert.Equal(1 + 127 + Figure, Growth(() => AddTeacher()));
        Assert.Equal(1 + 135 + Figure + Friendships, Growth(() => AddStudent()));
        Assert.Equal(3 * 8, Growth(() => HumanPMax[student] = 3));
        Assert.Equal(6, Growth(() => (ObjecFukidasiTime[figure][2], ObjecFukidasiTime[figure][3]) = (1, -1)));
        Assert.Equal(32 + 2 * 4, Growth(() => (MeetEnabled[5], MeetHumanMax[5]) = (1, 2)));
        Assert.Equal(8, Growth(() => EventMode[31] = -1));
        Assert.Equal(52, Growth(() => ZyuminMax++));
        Assert.Equal(41, Growth(() => ZyuminSyurui[ZyuminMax++] = PersonKind.Teacher));
        Assert.Equal(1 + 43 + SenmonMax, Growth(() => AddFacility(FacilityId.Library)));
        Assert.Equal(1 + 43 + SenmonMax + 37, Growth(() => AddFacility(FacilityId.CowHut)));
        Assert.Equal(1 + 43 + SenmonMax + 2 * 4, Growth(() => AddFacility(FacilityId.StaffRoom)));

        static void AddFacility(int facilityId)
        {
            (BillEnabled[BillMax], BillName[BillMax], BillInMax[BillMax]) = (1, "", 4);
            BillKentiku[BillMax++] = (short)KentikuPointIndex[facilityId];
        }

        static int Growth(Action change)
        {
            int before = Write().Length;
            change();
            return Write().Length - before;
        }
    }

    /// <summary>Writer and reader would change together unnoticed. So every number of the state gets a value made of its name and
    /// place, and two rows that trade places change the sum.</summary>
    [Fact]
    public void EveryRowKeepsItsPlace()
    {
        foreach (FieldInfo field in typeof(GameForm).GetFields(BindingFlags.Static | BindingFlags.Public))
        {
            int next = field.Name.Aggregate(0, (sum, letter) => (sum * 31 + letter) % 9973);
            if (field.GetValue(null) is Array table)
                Fill(table, ref next);
            else if (field is { IsLiteral: false, IsInitOnly: false } && Next(field.FieldType, ref next) is { } value)
                field.SetValue(null, value);
        }

        // Two of everything: a student and a teacher, and a facility with produce and seats beside one without.
        CalenListMax = GyouziMax = ZyugyoMax = KadaiMax = EventMax = MapMaxX = MapMaxY = KentikuMax = BillMax = 2;
        PlantMax = DreamMax = OfferMax = SisterMax = ZyuminMax = ObjecMax = 2;
        Array.Fill(MeetHumanMax, 2);
        Array.ForEach([BillPlusObjecMax, BillInMax, HumanPMax], counts => Array.Fill(counts, (sbyte)2));
        (HumanMax, HumanSyurui[0], HumanSyurui[1], HumanSyurui[2], ZyuminSyurui[0]) = (3, 0, 1, 0, 0);
        (BillKentiku[0], BillKentiku[1], KentikuSeichoMax[1][0]) = (0, 1, 0);
        (KentikuMode[0], KentikuMode[1], KentikuPoint[1]) = (FacilityMode.Classroom, FacilityMode.Ordinary, FacilityId.Library);
        (SchoolName, BillName[0], BillName[1], ZyuminName[0]) = ("a", "b", "c", "d");

        var stream = new ByteArrayOutputStream();
        GameStream.Walk(new StateWalk(stream), SaveFormat.Newest with { Spots = 2 });
        string sum = Convert.ToHexString(SHA256.HashData(stream.ToByteArray()))[..16];
        Assert.True(sum == "1923EA5B209CC8A0", $"""
            The stream of a saved school has changed, and the schools that players have would be lost.
            Was a value moved, widened, put between others or taken away? Put that back.
            Is there a new value to save? It goes to the end of GameStream.Walk, for a new version in SaveFormat alone.
            Only after that, and with SavedSchoolTests green, does the new sum {sum} belong here.
            """);

        static void Fill(Array table, ref int next)
        {
            for (int i = 0; i < table.Length; i++)
            {
                if (table.GetValue(i) is Array row)
                    Fill(row, ref next);
                else if (Next(table.GetType().GetElementType()!, ref next) is { } value)
                    table.SetValue(value, i);
            }
        }

        static object? Next(Type type, ref int next) =>
            Type.GetTypeCode(type) is TypeCode.SByte or TypeCode.Int16 or TypeCode.Int32 or TypeCode.Int64
                ? Convert.ChangeType(next++ % 127 + 1, type)
                : null;
    }

    [Fact]
    public void EverySpotIsSaved() => Assert.True(SaveFormat.Newest.Spots == SenmonMax,
        $"There are {SenmonMax} popular spots now: add a version with so many to SaveFormat, and change none that is there.");

    [Fact]
    public void ACutOrDamagedStreamIsRefused()
    {
        AddStudent();
        AddStudent();
        Rnd = new JRandom(1);
        byte[] whole = Write();
        ReturnToTitle();

        var random = new Random(1);
        for (int length = 0; length < whole.Length; length += 997)
        {
            Assert.Throws<EOFException>(() => Read(whole[..length]));
            ReturnToTitle();

            // The bytes from here on are noise, which the next count gives away.
            byte[] damaged = [.. whole];
            random.NextBytes(damaged.AsSpan(length));
            Exception refusal = Record.Exception(() => Read(damaged));
            Assert.True(refusal is null or EOFException or ArgumentException or OverflowException, refusal?.ToString());
            ReturnToTitle();
        }
    }

    [Theory]
    [InlineData(-1)]
    [InlineData(513)]
    public void ACountThatNoTableHasIsRefused(int count)
    {
        Array.Clear(ObjecEnabled);
        ObjecMax = 0;
        // The objects' count is the last value of this version.
        const int Version = 1;
        var stream = new ByteArrayOutputStream();
        GameStream.Walk(new StateWalk(stream), SaveFormat.Of(Version));
        byte[] bytes = stream.ToByteArray();
        BinaryPrimitives.WriteInt32BigEndian(bytes.AsSpan(^4), count);
        ArgumentOutOfRangeException refusal = Assert.Throws<ArgumentOutOfRangeException>(() => Deserialize(new ByteArrayInputStream(bytes), Version));
        Assert.Equal(nameof(ObjecMax), refusal.ParamName);
    }

    [Fact]
    public void ASaveWithMoreRowsThanTheGameHasIsRefused()
    {
        DreamMax++;
        byte[] bytes = Write();
        DreamMax--;
        Assert.Equal(nameof(DreamMax), Assert.Throws<ArgumentOutOfRangeException>(() => Read(bytes)).ParamName);
    }

    [Fact]
    public void ASchoolThatPointsBeyondItsTablesIsRefused()
    {
        int student = AddStudent();
        byte[] whole = Write();
        (string Field, Action Damage)[] cases =
        [
            (nameof(MapMaxX), () => MapMaxX = 0),
            (nameof(BillPointX), () => BillPointX[0] = 99),
            (nameof(HumanHome), () => HumanHome[student] = 192),
            (nameof(HumanDream), () => HumanDream[student] = -3),
        ];
        foreach ((string field, Action damage) in cases)
        {
            damage();
            Assert.StartsWith(field, Assert.Throws<System.IO.InvalidDataException>(ResumeSchool).Message);
            ReturnToTitle();
            Read(whole);
            ResumeSchool();
        }
    }

    [Fact]
    public void FacilitiesNamedInAnotherLanguageAreNamedAnewWhenTheSchoolIsLoaded()
    {
        string[] names = BillName[..BillMax];
        Array.Fill(BillName, "Salle 1");
        byte[] bytes = Write();
        ReturnToTitle();
        Read(bytes);
        ResumeSchool();
        Assert.Equal(names, BillName[..BillMax]);
    }

    /// <summary>Whoever ends the game with the tool in hand has demolished it all the same.</summary>
    [Fact]
    public void ALoadedSchoolHasNoSpotWhoseFacilitiesAreGone()
    {
        (SenmonPointList[0], BillSenmon[0][0], SenmonMode) = (3, 5, 0);
        byte[] bytes = Write();
        ReturnToTitle();
        Read(bytes);
        ResumeSchool();
        Construction.SearchCombinations();
        Assert.Equal((0, 0), (SenmonPointList[0], BillSenmon[0][0]));
    }

    [Fact]
    public void ALoadedSchoolRecallsItsCareerExamAndLosesTheDog()
    {
        foreach (sbyte result in new sbyte[] { 1, 1, -1, 0 })
            HumanGokakuDream[AddStudent(21)] = result;
        Rnd = new JRandom(1);
        int dog = AddHuman(-1, PersonKind.Visitor, -1, 0);
        AddEvent(EventKind.StrayDog, 0, 1);
        EventMax = 1;

        byte[] bytes = Write();
        ReturnToTitle();
        Read(bytes);
        ResumeSchool();
        Assert.Equal((66, 0, 0), (SchoolZenkaiGokakuPer, HumanEnabled[dog], EventMax));
        Assert.Empty(TakeEvents());
        Assert.Equal([4, 1], SchoolHumanMax);
    }

    private static byte[] Write()
    {
        var stream = new ByteArrayOutputStream();
        Serialize(stream);
        return stream.ToByteArray();
    }

    private static void Read(byte[] bytes) => Deserialize(new ByteArrayInputStream(bytes));

    private static void ReturnToTitle()
    {
        Backtitle();
        Rnd = new JRandom(1);
        NewGamePara();
    }
}
