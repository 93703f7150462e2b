using static form.GameForm;

namespace form;

/// <summary>What a visit brings: the fee, perhaps an aura, research points or a change of a trait, and discoveries. Each comes
/// once, when the activity says that it is due or else near the end; a visit that is cut short loses the rest.</summary>
internal static class VisitEffects
{
    // The places of HumanByte, and what they hold.
    private const int EffectMark = 0, FeeMark = 2, AuraMark = 3, Marks = 4;
    private const sbyte Done = 1, Inspired = 2;

    private const int DiscoveryTick = 50, DaysBetweenNewGoals = 6, FirstWeekOfAuras = 18;

    /// <summary>This visit can only do the student good.</summary>
    public static void Inspire(int person) => HumanByte[person][EffectMark] = Inspired;

    public static void Apply(Visit visit, Due due)
    {
        DebugCode = 3050;
        sbyte[] marks = HumanByte[visit.Person];
        if (visit.Tick == 1)
            Array.Clear(marks, 0, Marks);
        due |= Overdue(visit, marks);

        if ((due & Due.Fee) != 0)
        {
            DebugCode = 3051;
            Pay(visit.Person);
            marks[FeeMark] = Done;
        }

        if ((due & Due.Aura) != 0)
        {
            DebugCode = 3054;
            TryAura(visit);
            marks[AuraMark] = Done;
        }

        if ((due & Due.Effect) != 0 && (visit.IsTeacher || visit.IsStudent))
        {
            DebugCode = visit.IsTeacher ? 307 : 3073;
            if (visit.IsTeacher)
                Research(visit);
            else
                ChangeTrait(visit, marks[EffectMark] == Inspired);
            marks[EffectMark] = Done;
        }

        if (visit.Tick == DiscoveryTick && visit.IsStudent)
        {
            DebugCode = 309;
            Discover(visit);
        }
    }

    private static bool OffersActivity(Visit visit) =>
        Facilities.ModeOf(visit.FacilitySlot) is FacilityMode.Ordinary or FacilityMode.Pool;

    private static Due Overdue(Visit visit, sbyte[] marks)
    {
        if (visit.Tick == visit.Length - 10 && !Facilities.IsClassroom(visit.FacilitySlot) && marks[AuraMark] != Done)
            return Due.Aura;
        if (visit.Tick != visit.Length - 1 || !OffersActivity(visit))
            return Due.Nothing;
        return (marks[FeeMark] == Done ? Due.Nothing : Due.Fee) | (marks[EffectMark] == Done ? Due.Nothing : Due.Effect);
    }

    private static void Pay(int person)
    {
        if (HumanTanka[person] == 0)
            return;
        Calcu(HumanTanka[person], Ledger.Building);
        CallFuki(BalloonLine.Money, 0, HumanTanka[person], 0, HumanObjec[person]);
    }

    /// <summary>The first try after the school's first weeks always succeeds, and unlocks auras; a teacher's too.</summary>
    private static void TryAura(Visit visit)
    {
        int rate = CallBillFirePer(YieldOf.Placed, visit.FacilitySlot);
        if (rate < 1 || visit.HasAura)
            return;

        bool isFirst = TimeDay >= FirstWeekOfAuras && Once.AGame(EventFlag.AuraUnlocked);
        if (Rndm(100) >= rate * 80 / 100 && !isFirst)
            return;

        int talent = People.LevelOf(visit.Person, Trait.Talent);
        bool isAtItsBest = talent + People.LevelOf(visit.Person, Trait.Attitude) >= 8 && rate >= 50 && Rndm(10) < 4;
        CallHumanFireOn(visit.Person, isAtItsBest ? 8 : talent * 150 / 100 + 2);
    }

    /// <summary>Each kind of points is tried by itself; one of those that were found gets the balloon.</summary>
    private static void Research(Visit visit)
    {
        Span<int> found = stackalloc int[ResearchKind.FoundOnCampus];
        TListMax = 0;
        for (int kind = 0; kind < found.Length; kind++)
        {
            int most = SubKentikuKenkyu(YieldOf.Placed, visit.FacilitySlot, kind);
            if (most == 0)
                continue;
            int points = Rndm(most + 1) is var draw && draw < most && Rndm(4) != 0 ? draw + 1 : most;
            if (!visit.HasAura && Rndm(100) >= ChanceOfFinding(KenkyuPoint[kind]))
                continue;

            found[kind] = visit.HasAura ? Math.Max(2 * points, 5) : points;
            KenkyuPoint[kind] = Math.Min(KenkyuPoint[kind] + found[kind], ResearchKind.MostPoints);
            TList[TListMax++] = kind;
            if (Config.PRINT)
                DebugPrint($"{BillName[visit.FacilitySlot]} {KenkyuString[kind]} {found[kind]} {ZyuminName[visit.Resident]}");
        }

        if (TListMax == 0)
            return;

        int shown = TList[Rndm(TListMax)];
        CallFuki(BalloonLine.Research, shown, found[shown], 0, HumanObjec[visit.Person]);
        CallHumanFireUse(visit.Person, 2);
    }

    /// <summary>Points that are hoarded make further ones rare.</summary>
    private static int ChanceOfFinding(int pointsHeld) => pointsHeld switch
    {
        < 50 => 100,
        < 110 => 80,
        < 200 => 65,
        < 300 => 35,
        < 500 => 20,
        _ => 15,
    };

    /// <summary>Changes one of the traits that the facility works on.</summary>
    private static void ChangeTrait(Visit visit, bool isInspired)
    {
        if (!OffersActivity(visit))
            return;

        TListMax = 0;
        for (int candidate = 0; candidate < SeikakuName.Length; candidate++)
        {
            int pull = SubKentikuSeikaku(YieldOf.Placed, visit.FacilitySlot, candidate);
            if (pull > 0 || pull < 0 && !isInspired)
                TList[TListMax++] = candidate;
        }

        if (TListMax == 0)
            return;

        int trait = TList[Rndm(TListMax)];
        int effect = SubKentikuSeikaku(YieldOf.Placed, visit.FacilitySlot, trait);
        short before = ZyuminSeikakuNow[visit.Resident][trait];
        int after = effect < 0
            ? Math.Max(before + effect, 1)
            : Math.Min(before + Rise(visit, trait, effect), CallSeikakuMax(visit.Resident, trait));
        if (after == before)
            return;

        ZyuminSeikakuNow[visit.Resident][trait] = (short)after;
        CallFuki(BalloonLine.Trait, trait, after - before, 0, HumanObjec[visit.Person]);
        if (Config.PRINT)
            DebugPrint($"{ZyuminName[visit.Resident]}{SeikakuName[trait]} +{after - before}");
    }

    /// <summary>Low levels rise faster. An aura doubles the rise, and is spent on it.</summary>
    private static int Rise(Visit visit, int trait, int effect)
    {
        if (visit.HasAura)
        {
            effect *= 2;
            CallHumanFireUse(visit.Person, 3);
        }

        return effect * People.LevelOf(visit.Person, trait) switch { 1 => 180, 2 => 135, 4 => 90, 5 => 80, _ => 100 } / 100;
    }

    private static void Discover(Visit visit)
    {
        if (Facilities.IsClassroom(visit.FacilitySlot) || visit.FacilityId == FacilityId.Farm
            || FacilityId.IsAnimalHut(visit.FacilityId))
            return;

        SerchNewKentiku(visit.Person);
        if (HumanGokakuDream[visit.Person] == CareerOutcome.Open
            && EventCall[EventFlag.DaysSinceCareerChange] >= DaysBetweenNewGoals)
            SerchNewDream(visit.Person);
    }
}
