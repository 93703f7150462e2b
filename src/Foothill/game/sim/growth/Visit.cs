using static form.GameForm;

namespace form;

/// <summary>What an activity asks of <see cref="VisitEffects"/> in this tick.</summary>
[Flags]
internal enum Due
{
    Nothing = 0,
    Fee     = 1,
    Effect  = 2,  // research points for a teacher, a change of a trait for a student
    Aura    = 4,
}

/// <summary>A person inside a facility, in one tick of the stay.</summary>
internal readonly struct Visit(int person)
{
    public int Person { get; } = person;

    public int FacilitySlot { get; } = HumanBill[person];

    /// <summary>0 in the first tick of the stay, one less than <see cref="Length"/> in the last.</summary>
    public int Tick { get; } = HumanTime[person];

    public int TypeSlot => BillKentiku[FacilitySlot];

    public int FacilityId => KentikuPoint[TypeSlot];

    public int Length => KentikuActionMax[TypeSlot];

    /// <summary>The place inside the facility, from 1.</summary>
    public int Place => HumanBillMax[Person];

    public int Resident => HumanZyumin[Person];

    public bool IsStudent => HumanSyurui[Person] == PersonKind.Student;

    public bool IsTeacher => HumanSyurui[Person] == PersonKind.Teacher;

    public bool HasAura => People.HasAura(Person);

    public Due At(int tick, Due due) => Tick == tick ? due : Due.Nothing;

    /// <summary>Takes a <see cref="Pose"/>.</summary>
    public void Show(int pose) => HumanAnime[Person] = (sbyte)pose;

    /// <summary>Says a <see cref="Phrase"/>; <see cref="Phrase.None"/> leaves the last balloon alone.</summary>
    public void Say(int phrase)
    {
        if (phrase != Phrase.None)
            People.Say(Person, phrase);
    }
}
