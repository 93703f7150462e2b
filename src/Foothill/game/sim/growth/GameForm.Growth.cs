namespace form;

/// <summary>What people do in facilities, and what they gain by it.</summary>
public partial class GameForm
{
    /// <summary>One tick of a person's stay in the facility HumanBill. The caller counts HumanTime up afterwards; an activity may
    /// move it forward to shorten the stay.</summary>
    public static void HumanAction(int THumanIndex)
    {
        short facilitySlot = HumanBill[THumanIndex];
        DebugCode = 300;
        DebugSubCode = Facilities.IdOf(facilitySlot);

        Due due = Due.Nothing;
        if (HumanSyurui[THumanIndex] == PersonKind.Student && facilitySlot == HumanHome[THumanIndex])
            HomeRoom.Step(new Visit(THumanIndex));
        else
            due = Activities.Step(new Visit(THumanIndex));
        VisitEffects.Apply(new Visit(THumanIndex), due);
    }

    /// <summary>Lets a student's visit bring up new things to research, further gates and seeds.</summary>
    public static void SerchNewKentiku(int THumanIndex) => Discoveries.Search(THumanIndex);

    /// <summary>Lets a student without a real goal think of one.</summary>
    public static void SerchNewDream(int THumanIndex) => CareerSearch.Search(THumanIndex);

    /// <summary>Gives the school the seeds of the plant in this slot. The first of a game get into the newspaper.</summary>
    public static void CallPlantPlus(int TIndex)
    {
        if (PlantEnabled[TIndex] == Farm.CanBeSown)
            return;
        PlantEnabled[TIndex] = Farm.CanBeSown;
        Speech.Announce("<0> の種を入手しました", PlantName[TIndex]);
        if (Once.AGame(EventFlag.FirstSeed))
            EventCall[EventFlag.FirstSeedPlant] = TIndex;
    }
}
