namespace form;

/// <summary>Residents of the town come to the school and leave it.</summary>
public partial class GameForm
{
    /// <summary>Enrols a resident, or one chosen by the wanted share of boys when <paramref name="TZyuminIndex"/> is below 0, in
    /// the first class of the school year (from 0) with a free seat. Answers the person's slot, -1 when nobody came.</summary>
    public static int CallNyugakuZyumin(int TZyuminIndex, int TGakunen)
    {
        int resident = TZyuminIndex < 0 ? Candidates.ChooseNewStudent(TGakunen)
            : Candidates.IsCandidate(TZyuminIndex) ? TZyuminIndex : -1;
        int classroom = Candidates.ClassroomWithSeat(TGakunen);
        int person = -1;
        if (resident >= 0 && classroom >= 0)
        {
            Print($"{BillName[classroom]} {BillClass[classroom]} へ人の追加を実行");
            person = AddHuman(ZyuminPoint[resident], PersonKind.Student, 0, BillClass[classroom]);
        }

        if (resident < 0)
            Print("住民が見つからず");
        if (classroom < 0)
            Print("クラスが見つからず");
        return person;
    }

    /// <summary>Brings a person to the school: the resident with id <paramref name="TZyuminPoint"/>, or below 0 a visitor.
    /// <paramref name="TSyurui"/> is a PersonKind. Students go to class <paramref name="TClass"/>, teachers to the
    /// staff room <paramref name="THome"/>. Answers the person's slot, -1 when nobody came.</summary>
    public static int AddHuman(int TZyuminPoint, int TSyurui, int THome, int TClass)
    {
        int resident = TZyuminPoint >= 0 ? ZyuminPointIndex[TZyuminPoint] : -1;
        ObjecIndex = Objects.FirstFree();
        ObjecGenkai = ObjecIndex < 0 ? 1 : 0;
        HumanIndex = Array.IndexOf(HumanEnabled, (sbyte)0);
        if (ObjecIndex < 0 || HumanIndex < 0 || resident >= 0 && ZyuminEnabled[resident] != ResidentState.Candidate)
        {
            if (resident >= 0)
                Print(LT("<0> 追加失敗", ZyuminName[resident]));
            return -1;
        }

        int person = HumanIndex, figure = ObjecIndex;
        if (resident >= 0)
        {
            ZyuminEnabled[resident] = ResidentState.AtSchool;
            ZyuminHuman[resident] = (sbyte)person;
            HumanZyumin[person] = (short)resident;
            Array.Clear(ZyuminZenkaiZyuni[resident]);
            Array.Fill(ZyuminTestTen[resident], (sbyte)-1);
        }

        Enrolment.ClearPerson(person);
        HumanEnabled[person] = 1;
        HumanChokin[person] = 3000;
        HumanSyurui[person] = (sbyte)TSyurui;
        HumanHome[person] = (short)THome;
        HumanFace[person] = ZyuminFace[Math.Max((int)HumanZyumin[person], 0)];
        People.StandAtGate(person);

        HumanObjec[person] = (short)figure;
        ObjecHuman[figure] = (short)person;
        if (TClass >= 0)
            ObjecVisible[figure] = 0;

        if (TSyurui == PersonKind.Student && TClass >= 0)
        {
            SyozokuHuman(person, TClass);
            EventCall[EventFlag.NewestStudent] = person;
        }
        else if (TSyurui == PersonKind.Teacher)
        {
            Enrolment.SeatTeacher(person, THome);
        }

        ObjecEnabled[figure] = 1;
        ObjecSY[figure] = 28;
        ObjecSyurui[figure] = ObjectKind.Person;
        ObjecMax = Math.Max(ObjecMax, figure + 1);
        ObjecRefresh = 1;
        HumanMax = Math.Max(HumanMax, person + 1);
        return person;
    }

    /// <summary>Gives a student the first free seat of a class. The old seat stays the caller's to free.</summary>
    public static void SyozokuHuman(int THumanIndex, int TClass)
    {
        int classroom = Candidates.ClassroomWithSeat(TClass, out int seat);
        if (classroom < 0)
        {
            Print(LT("<0> 所属失敗", ZyuminName[HumanZyumin[THumanIndex]]));
            return;
        }

        HumanClass[THumanIndex] = (sbyte)TClass;
        BillHuman[classroom][seat] = (short)THumanIndex;
        HumanHome[THumanIndex] = (short)classroom;
    }

    /// <summary>Takes a person out of the school. A student may come back after years, a teacher at once.</summary>
    public static void DelHuman(int THumanIndex)
    {
        int person = THumanIndex;
        BackToHome(person);
        Enrolment.FreeSeats(person);
        Enrolment.EndStudyAbroad(person);
        if (PointerMode == CursorMode.Following && PointerHuman == person)
            PointerMode = CursorMode.Free;

        short figure = HumanObjec[person];
        Objects.Release(figure);
        ObjecHuman[figure] = -1;
        Enrolment.ForgetFriends(person);
        CheckFriend();

        if (HumanSyurui[person] is PersonKind.Student or PersonKind.Teacher)
        {
            short resident = HumanZyumin[person];
            bool isStudent = HumanSyurui[person] == PersonKind.Student;
            ZyuminHuman[resident] = -1;
            ZyuminEnabled[resident] = isStudent ? ResidentState.Left : ResidentState.Candidate;
            ZyuminNextYear[resident] = (sbyte)(isStudent ? 6 : 0);
        }

        HumanEnabled[person] = 0;
        HumanMode[person] = PersonMode.Idle;
        HumanStop[person] = 0;
        ObjecRefresh = 1;
    }
}
