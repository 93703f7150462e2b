using System.Buffers.Binary;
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

    /// <summary>Whatever a damaged stream has written is gone after the title's clearing.</summary>
    [Fact]
    public void ACutOrDamagedStreamIsRefusedAndLeavesNothing()
    {
        AddStudent();
        AddStudent();
        Rnd = new JRandom(1);
        byte[] whole = Write();
        ReturnToTitle();
        var title = new GameState();

        var random = new Random(1);
        for (int length = 0; length < whole.Length; length += 997)
        {
            Assert.Throws<EOFException>(() => Read(whole[..length]));
            ReturnToTitle();

            // The bytes from here on are noise, which the next count gives away.
            byte[] damaged = [.. whole];
            random.NextBytes(damaged.AsSpan(length));
            Exception? refusal = Record.Exception(() => Read(damaged));
            Assert.True(refusal is null or EOFException or ArgumentException, refusal?.ToString());
            ReturnToTitle();
        }

        Assert.Empty(title.Differences());
    }

    [Theory]
    [InlineData(-1)]
    [InlineData(513)]
    public void ACountThatNoTableHasIsRefused(int count)
    {
        Array.Clear(ObjecEnabled);
        ObjecMax = 0;
        byte[] bytes = Write();
        BinaryPrimitives.WriteInt32BigEndian(bytes.AsSpan(^4), count);
        Assert.Equal(nameof(ObjecMax), Assert.Throws<ArgumentOutOfRangeException>(() => Read(bytes)).ParamName);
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
