using static form.GameForm;

namespace form;

/// <summary>Where people stand or sit inside facilities. Spots count from the corner of the anchor cell, so (300, 300) is the
/// middle of a facility of one cell, and (0, 0) that of one of two by two.</summary>
internal static class Seats
{
    private const short LastPlace = 31;

    // By place. Further people keep the end of their path.
    private static readonly (int X, int Y)[] Desks      = [(-100, -280), (-100, 320), (380, -280), (380, 320)];
    private static readonly (int X, int Y)[] Tables     = [(-100, -250), (-100, 350), (330, -250), (330, 350)];
    private static readonly (int X, int Y)[] StaffDesks = [(-260, -80), (-260, 350), (200, -50), (200, 350)];
    private static readonly (int X, int Y)[] Corners    = [(300, 300), (-300, 300), (300, -300), (-300, -300)];
    private static readonly (int X, int Y)[] Soccer     = [(50, 200), (50, -130)];
    private static readonly (int X, int Y)[] Audience   = [(250, 100), (250, 450)];
    private static readonly (int X, int Y)[] Tennis     = [(400, 300), (-300, 300)];
    private static readonly (int X, int Y)[] Basketball = [(250, 400), (0, 400)];
    private static readonly (int X, int Y)[] Baseball   = [(-200, 200), (200, -200)];
    private static readonly (int X, int Y)[] Theatre    = [(-150, 320), (300, 320)];

    private static readonly (int X, int Y) Lectern = (-400, 0);

    /// <summary>The lowest place number, from 1, that nobody else holds in the person's facility.</summary>
    public static short FreePlace(int person)
    {
        short place = 1;
        while (place < LastPlace && IsHeldByAnother(person, place))
            place++;
        return place;
    }

    /// <summary>Rewrites the last waypoint. The stray dog takes no seat, but runs up to its student.</summary>
    public static void Take(int person)
    {
        int facilitySlot = HumanBill[person], last = HumanPMax[person] - 1;
        ref int x = ref HumanPX[person][last], y = ref HumanPY[person][last];
        if (People.IsVisitor(person))
        {
            (x, y) = (HumanX[EventTargetHuman], HumanY[EventTargetHuman]);
        }
        else if (Facilities.IdOf(facilitySlot) is var facilityId and (FacilityId.Pool or FacilityId.Gym))
        {
            (int backX, int backY) = JustInside(facilityId, HumanNarabuDirec[person]);
            (x, y) = (x + backX, y + backY);
        }
        else if (SpotIn(facilitySlot, person) is { } spot)
        {
            (x, y) = (BillPointX[facilitySlot] * Cells.Units + spot.X, BillPointY[facilitySlot] * Cells.Units + spot.Y);
        }
    }

    private static bool IsHeldByAnother(int person, int place)
    {
        for (int other = 0; other < HumanMax; other++)
        {
            if (other != person && HumanEnabled[other] >= 1 && HumanBill[other] == HumanBill[person] && People.HasEntered(other)
                && HumanBillMax[other] == place)
                return true;
        }

        return false;
    }

    /// <summary>In the pool and the gym people stop short, on the side from which they came.</summary>
    private static (int X, int Y) JustInside(int facilityId, int heading) => heading switch
    {
        Heading.South => (0, -100),
        Heading.West => (100, 0),
        Heading.North => (0, 100),
        Heading.East when facilityId == FacilityId.Gym => (-100, 0),
        _ => (0, 0),
    };

    private static (int X, int Y)? SpotIn(int facilitySlot, int person)
    {
        if (!Facilities.IsClassroom(facilitySlot))
            return Spot(Facilities.IdOf(facilitySlot), HumanBillMax[person]);
        return People.IsTeacher(person) ? Lectern : TakeOwnDesk(person, facilitySlot);
    }

    private static (int X, int Y)? Spot(int facilityId, int place) => facilityId switch
    {
        FacilityId.Fountain => (250, 350),
        FacilityId.Infirmary => (280, 400),
        FacilityId.BroadcastRoom => (250, 400),
        FacilityId.Shop or FacilityId.Incinerator => (300, 450),
        FacilityId.ConvenienceStore => (300, -150),
        FacilityId.Farm => (300, 500),
        _ when FacilityId.IsAnimalHut(facilityId) => (300, 500),
        _ when FacilityId.IsStatue(facilityId) => (500, 300),

        FacilityId.Library => (200, place == 1 ? 0 : 450),
        FacilityId.SoccerGround => At(Soccer, place),
        FacilityId.PrincipalsRoom => At(Audience, place),
        FacilityId.TennisCourt => At(Tennis, place),
        FacilityId.BasketballCourt => At(Basketball, place),
        FacilityId.BaseballGround => At(Baseball, place),
        FacilityId.Theatre => At(Theatre, place),
        FacilityId.Cafeteria => At(Tables, place),
        FacilityId.ComputerRoom or FacilityId.ScienceRoom or FacilityId.MusicRoom or FacilityId.ArtRoom
            or FacilityId.HomeEconomicsRoom => At(Desks, place),

        // Teachers without a desk line up along the wall.
        FacilityId.StaffRoom => At(StaffDesks, place) ?? (450, Math.Max(1150 - 150 * place, -350)),
        _ => At(Corners, place) ?? Corners[^1],
    };

    private static (int X, int Y)? At((int X, int Y)[] spots, int place) =>
        place >= 1 && place <= spots.Length ? spots[place - 1] : null;

    /// <summary>A student's desk is that of its seat in the class list, whoever came in first.</summary>
    private static (int X, int Y)? TakeOwnDesk(int student, int classroom)
    {
        if (classroom != HumanHome[student])
        {
            Print("エラー　おかしい もし生徒が…");
            return null;
        }

        if (HumanData[student][PersonData.SeatedOnce] == 0)
        {
            HumanData[student][PersonData.SeatedOnce] = 1;
            if (++EventMonthCall[MonthFlag.FirstGreetings] <= 2)
                People.Say(student, Phrase.NiceToMeetYou);
        }

        HumanZatudanMode[student] = 0;
        HumanZatudanTime[student] = HumanZatudanHuman[student] = 0;
        int seat = Array.IndexOf(BillHuman[classroom], (short)student, 0, BillInMax[classroom]);
        return seat >= 0 ? Desks[Math.Min(seat, Desks.Length - 1)] : null;
    }
}
