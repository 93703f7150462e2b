namespace form;

/// <summary>Tables that follow from facilities, people, careers and plants, so that nobody has to search the records. They are
/// made anew whenever the objects on the campus change.</summary>
public partial class GameForm
{
    /// <summary>Makes them all anew. The first finished facility of a kind is owed three visits; that mark stays for the rest of
    /// the game.</summary>
    public static void CheckSchool()
    {
        Facilities.Recount();
        SchoolTables.MarkFirstOfKind();
        SchoolTables.CountPeople();
        SchoolTables.CountGraduates();

        PlantOKListMax = 0;
        for (int i = 0; i < PlantMax; i++)
        {
            if (PlantEnabled[i] == 2)
                PlantOKList[PlantOKListMax++] = i;
        }

        GakuenKoumonMax = 0;
        for (int facilitySlot = 0; facilitySlot < BillMax; facilitySlot++)
        {
            if (BillEnabled[facilitySlot] > 0 && Facilities.IsGate(facilitySlot))
                GakuenKoumonBill[GakuenKoumonMax++] = (short)facilitySlot;
        }
    }

    /// <summary>The students by class, the third year first, and last those without a seat. CallListMax is their number; the
    /// argument has no meaning.</summary>
    public static int[] CallSchoolHumanList(int TMode)
    {
        int[] students = new int[List.Length];
        bool[] isListed = new bool[HumanEnabled.Length];
        CallListMax = 0;
        for (int year = 2; year >= 0; year--)
        {
            for (int number = 0; number < 10; number++)
                AddClass(year * 10 + number);
        }

        for (int i = 0; i < HumanMax; i++)
        {
            if (People.IsStudent(i) && !isListed[i])
                students[CallListMax++] = i;
        }

        return students;

        void AddClass(int code)
        {
            for (int facilitySlot = 0; facilitySlot < BillMax; facilitySlot++)
            {
                if (BillEnabled[facilitySlot] <= 0 || !Facilities.IsClassroom(facilitySlot) || BillClass[facilitySlot] != code)
                    continue;
                for (int seat = 0; seat < BillHuman[facilitySlot].Length; seat++)
                {
                    short person = BillHuman[facilitySlot][seat];
                    if (person < 0)
                        continue;
                    students[CallListMax++] = person;
                    isListed[person] = true;
                }
            }
        }
    }
}
