using static form.GameForm;

namespace form;

/// <summary>What people do inside a facility: their poses and balloons, by the tick of the stay. Each activity answers what is
/// due in this tick; what it never asks for comes at the end of the stay.</summary>
internal static class Activities
{
    /// <summary>The season of the pictures in which swimmers remark on the cold.</summary>
    private const int Autumn = 2;

    public static Due Step(Visit visit) => visit.FacilityId switch
    {
        _ when visit.IsTeacher && Facilities.IsClassroom(visit.FacilitySlot) => Teach(visit),
        FacilityId.ChangingRoom => ChangeClothes(visit),
        FacilityId.Fountain => Drink(visit),
        FacilityId.Farm => Farm.Work(visit),
        FacilityId.StaffRoom => SitInStaffRoom(visit),
        FacilityId.VendingMachine or FacilityId.Shop or FacilityId.ConvenienceStore => Buy(visit),
        FacilityId.SportsGround => Run(visit),
        FacilityId.TeaRoom => DrinkTea(visit),
        FacilityId.Infirmary => Rest(visit),
        FacilityId.Pool => Swim(visit),
        FacilityId.Library => Read(visit),
        FacilityId.MultipurposeRoom or FacilityId.SoccerGround or FacilityId.TennisCourt or FacilityId.BasketballCourt
            or FacilityId.BaseballGround => PlayGame(visit),
        FacilityId.Gym => Hide(visit),
        FacilityId.BroadcastRoom => Broadcast(visit),
        FacilityId.ComputerRoom => Practise(visit, Phrase.Beeping, Phrase.Useful, pace: 5, tidyingTicks: 20),
        FacilityId.ScienceRoom => Practise(visit, Phrase.Explosion, Phrase.Wow),
        FacilityId.MusicRoom => Practise(visit, Phrase.Singing, Phrase.Humming),
        FacilityId.ArtRoom => Practise(visit, Phrase.Explosion, Phrase.Humming),
        FacilityId.HomeEconomicsRoom => Practise(visit, Phrase.TrulySplendid, Phrase.Humming),
        FacilityId.BronzeStatue or FacilityId.GoldStatue => Admire(visit, Phrase.Splendid),
        FacilityId.MascotStatue or FacilityId.GoldMascotStatue => Admire(visit, Phrase.TrulySplendid),
        FacilityId.PrincipalsRoom => HearPrincipal(visit),
        FacilityId.Incinerator => BurnRubbish(visit),
        FacilityId.Cafeteria => Eat(visit),
        FacilityId.Toilet => UseToilet(visit),
        FacilityId.Theatre => WatchFilm(visit),
        var facilityId when FacilityId.IsAnimalHut(facilityId) => AnimalHut.Tend(visit),
        _ => LookAround(visit),
    };

    private static Due Teach(Visit visit)
    {
        visit.Show(visit.Tick switch
        {
            >= 50 and < 70 => Pose.EastLookSouth,
            >= 90 and < 110 => Pose.EastLookNorth,
            _ => Pose.StandEast,
        });
        return Due.Nothing;
    }

    private static Due ChangeClothes(Visit visit)
    {
        if (visit.Tick == 1)
        {
            HumanKigae[visit.Person] = (sbyte)(HumanKigae[visit.Person] == 0 ? 1 : 0);
            if (Rndm(2) == 0)
                HumanNextFuki[visit.Person] = Phrase.Changed;
        }

        return Hide(visit);
    }

    private static Due Drink(Visit visit)
    {
        if (visit.Tick == 20 && Rndm(100) < 30)
            visit.Say(Phrase.Phew);
        Gesture(visit, Pose.LeanWest, Pose.StandWest);
        return visit.At(51, Due.Effect);
    }

    private static Due SitInStaffRoom(Visit visit)
    {
        SitAtTable(visit);
        HumanDegree[visit.Person] = (short)(visit.Place is 1 or 2 ? 360 : 180);
        return Due.Nothing;
    }

    private static Due Buy(Visit visit)
    {
        Gesture(visit, Pose.ReachNorth, Pose.StandNorth);
        return visit.At(20, Due.Fee) | visit.At(60, Due.Effect);
    }

    private static Due Run(Visit visit)
    {
        Exercise(visit, pace: visit.HasAura ? 3 : 5);
        if (visit.Tick == 30 && visit.IsStudent && visit.Place == 1)
            visit.Say(Rndm(100) switch { <= 20 => Phrase.Jogging, <= 40 => Phrase.HeaveHo, _ => Phrase.None });
        return visit.At(74, Due.Effect);
    }

    private static Due PlayGame(Visit visit)
    {
        if (Exercise(visit, pace: 5))
            HumanUndoTime[visit.Person] = visit.Tick;
        return visit.At(74, Due.Effect);
    }

    private static Due DrinkTea(Visit visit)
    {
        visit.Show(Pose.SitSouth);
        if (visit.Tick == 10)
            visit.Say(Phrase.Relaxing);
        return Due.Nothing;
    }

    private static Due Rest(Visit visit)
    {
        visit.Show(visit.Tick < 5 ? Pose.StandSouth : Pose.SitSouth);
        if (visit.Tick == 25)
            visit.Say(Rndm(100) switch { < 20 => Phrase.Phew, < 40 => Phrase.Relaxing, _ => Phrase.None });
        return visit.At(65, Due.Effect);
    }

    /// <summary>Teachers only watch.</summary>
    private static Due Swim(Visit visit)
    {
        if (visit.IsStudent)
            Float(visit);
        if (visit.Tick == 40 && SeasonGraph == Autumn)
        {
            visit.Say(Rndm(100) switch
            {
                <= 25 => Phrase.WinterSwim,
                <= 50 => Phrase.FeelsGreat,
                <= 75 => Phrase.Speechless,
                _ => Phrase.None,
            });
        }
        else if (visit.Tick == 40)
        {
            visit.Say(Rndm(100) switch
            {
                <= 35 => Phrase.Scatting,
                <= 70 => Phrase.FeelsGood,
                <= 73 => Phrase.Speechless,
                _ => Phrase.None,
            });
        }

        return visit.At(80, Due.Effect);
    }

    /// <summary>Pins the figure to its lane, where it bobs; it is out of sight while it gets in and out.</summary>
    private static void Float(Visit visit)
    {
        ReadOnlySpan<int> bobbing = [0, 1, 2, 2, 1, 0];
        int person = visit.Person, x = BillPointX[visit.FacilitySlot], y = BillPointY[visit.FacilitySlot];
        (int laneX, int laneY) = visit.Place == 1 ? (16, -20) : (36, -30);
        HumanZX[person] = (short)(Cells.PixelX(x, y) + laneX);
        HumanZY[person] = (short)(Cells.FlatPixelY(x, y) + TakasaY(person) + laneY + bobbing[visit.Tick / 5 % bobbing.Length]);
        ObjecVisible[HumanObjec[person]] = (sbyte)(visit.Tick > 10 && visit.Tick < visit.Length - 10 ? 1 : 0);
        visit.Show(Pose.Swim + visit.Tick / 60 % 2);
    }

    private static Due Read(Visit visit)
    {
        visit.Show(visit.Tick is >= 10 and < 30 ? Pose.LeanWest : Pose.StandWest);
        if (visit.Tick == 40)
        {
            short phrase = Rndm(100) switch
            {
                < 30 => Phrase.Nodding,
                < 50 => Rndm(32) == 0 ? Phrase.ISeeJokingly : Phrase.ISee,
                < 80 => Phrase.Useful,
                < 83 => Phrase.Wow,
                _ => Phrase.None,
            };
            visit.Say(phrase);
            if (phrase == Phrase.Wow)
                VisitEffects.Inspire(visit.Person);
        }

        return visit.At(80, Due.Effect);
    }

    private static Due Broadcast(Visit visit)
    {
        WorkAtDesk(visit, pace: 10, tidyingTicks: 20);
        if (visit.Tick == 20)
            visit.Say(Rndm(3) switch { 0 => Phrase.MicTest, 1 => Phrase.PoetryReading, _ => Phrase.HelloEveryone });
        return visit.At(62, Due.Effect);
    }

    private static Due Practise(Visit visit, int remark, int otherRemark, int pace = 6, int tidyingTicks = 18)
    {
        WorkAtDesk(visit, pace, tidyingTicks);
        if (visit.Tick == 50)
            visit.Say(Rndm(100) < 50 ? remark : otherRemark);
        return visit.At(90, Due.Effect);
    }

    private static Due Admire(Visit visit, int remark)
    {
        Gesture(visit, Pose.LeanWest, Pose.StandWest);
        if (visit.Tick == 25)
            visit.Say(remark);
        return visit.At(70, Due.Effect | Due.Aura);
    }

    private static Due HearPrincipal(Visit visit)
    {
        if (visit.Place is 1 or 2)
        {
            visit.Show(visit.Place == 1 ? Pose.SitSouth : Pose.SitNorth);
            HumanDegree[visit.Person] = (short)(visit.Place == 1 ? 270 : 90);
        }

        if (visit.Tick == 60)
        {
            visit.Say(Rndm(100) switch
            {
                <= 15 => Phrase.Useful,
                <= 30 => Phrase.Nervous,
                <= 35 => Phrase.TrulySplendid,
                <= 50 => Phrase.HeartPounding,
                _ => Phrase.None,
            });
        }

        return visit.At(80, Due.Effect | Due.Aura);
    }

    private static Due BurnRubbish(Visit visit)
    {
        visit.Show(visit.Tick switch { < 20 => Pose.SitWest, < 40 => Pose.LeanWest, _ => Pose.StandWest });
        return visit.At(50, Due.Effect);
    }

    private static Due Eat(Visit visit)
    {
        if (visit.Tick < 6)
            HumanUndoTime[visit.Person] = visit.Tick;
        SitAtTable(visit);
        if (visit.Tick == 50)
            visit.Say(Phrase.Munching);
        return visit.At(5, Due.Fee) | visit.At(90, Due.Effect);
    }

    private static Due UseToilet(Visit visit)
    {
        Hide(visit);
        if (visit.Tick >= visit.Length - 1 && Rndm(5) == 0)
            visit.Say(Rndm(64) == 0 ? Phrase.Yikes : Phrase.Refreshed);
        return visit.At(50, Due.Effect);
    }

    private static Due WatchFilm(Visit visit)
    {
        visit.Show(Pose.SitWest);
        if (visit.Tick == 30)
            visit.Say(Rndm(12) switch { < 2 => Phrase.Wow, < 4 => Phrase.Wonderful, < 6 => Phrase.Moved, _ => Phrase.None });
        return visit.At(80, Due.Effect);
    }

    private static Due LookAround(Visit visit)
    {
        visit.Show(visit.Tick / 20 % 2 == 0 ? Pose.SitEast : Pose.SitSouth);
        return Due.Nothing;
    }

    private static Due Hide(Visit visit)
    {
        ObjecVisible[HumanObjec[visit.Person]] = 0;
        return Due.Nothing;
    }

    /// <summary>One pose for a while soon after coming in, and another before and after.</summary>
    private static void Gesture(Visit visit, int pose, int restingPose) =>
        visit.Show(visit.Tick is >= 15 and < 40 ? pose : restingPose);

    private static void SitAtTable(Visit visit) => visit.Show(visit.Place is 1 or 2 ? Pose.SitEast : Pose.SitWest);

    private static void WorkAtDesk(Visit visit, int pace, int tidyingTicks) =>
        visit.Show(visit.Tick >= 12 && visit.Tick < visit.Length - tidyingTicks ? Pose.Desk + visit.Tick / pace % 2 : Pose.Desk);

    /// <summary>The two sides of a sports ground: students jump, a pose every <paramref name="pace"/> ticks, and others sit down
    /// to watch. Answers whether the person is in play.</summary>
    private static bool Exercise(Visit visit, int pace)
    {
        if (visit.Place is not (1 or 2))
            return false;

        bool isFarSide = visit.Place == 1;
        if (!visit.IsStudent)
        {
            Gesture(visit, isFarSide ? Pose.SitSouth : Pose.SitNorth, isFarSide ? Pose.StandSouth : Pose.StandNorth);
            return false;
        }

        (sbyte stand, sbyte jump) = isFarSide ? (Pose.StandSouth, Pose.JumpSouth) : (Pose.StandEast, Pose.JumpEast);
        bool isInPlay = visit.Tick < visit.Length - 15;
        int beat = visit.Tick / pace % 4;
        visit.Show(isInPlay && beat % 2 == 1 ? jump + beat / 2 : stand);
        return isInPlay;
    }
}
