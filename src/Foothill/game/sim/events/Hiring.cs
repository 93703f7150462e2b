using static form.GameForm;

namespace form;

/// <summary>Who applies when the school looks for a teacher, and what it pays to one who has to go.</summary>
internal static class Hiring
{
    private const int FewestDraws = 4, MoreDraws = 5;

    /// <summary>The rank of residents who answer every advertisement.</summary>
    private const int AlwaysApplies = 6;

    /// <summary>A dismissed teacher gets another month's salary, even when the funds are short.</summary>
    public static int SeverancePay(int teacher) => ZyuminKyuyo[HumanZyumin[teacher]];

    /// <summary>Leaves in List some of the teachers in town for whom the school is large enough, then those who always apply.
    /// </summary>
    public static void FindApplicants()
    {
        List<int> inTown = [], keen = [];
        for (int resident = 0; resident < ZyuminMax; resident++)
        {
            if (ZyuminEnabled[resident] != ResidentState.Candidate || ZyuminSyurui[resident] != PersonKind.Teacher)
                continue;
            if (ZyuminRank[resident] <= SchoolStar)
                inTown.Add(resident);
            else if (ZyuminRank[resident] == AlwaysApplies)
                keen.Add(resident);
        }

        ListMax = 0;
        for (int draws = FewestDraws + Rndm(MoreDraws); draws > 0 && inTown.Count > 0; draws--)
        {
            int drawn = Rndm(inTown.Count);
            List[ListMax++] = inTown[drawn];
            inTown.RemoveAt(drawn);
        }

        foreach (int resident in keen)
            List[ListMax++] = resident;
    }
}
