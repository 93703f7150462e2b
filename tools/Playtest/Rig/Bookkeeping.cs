namespace Playtest;

/// <summary>What the school notes in two places has to agree: who sits where, what stands where, whose figure is whose.</summary>
internal static class Bookkeeping
{
    public static void Check()
    {
        foreach (int person in Enumerable.Range(0, HumanMax).Where(slot => People.IsStudent(slot) || People.IsTeacher(slot)))
            CheckPerson(person);
        foreach (int slot in Enumerable.Range(0, BillMax).Where(slot => BillEnabled[slot] > 0))
            CheckFacility(slot);
        foreach (int slot in Enumerable.Range(0, ObjecMax).Where(slot => ObjecEnabled[slot] > 0))
            Require(HasOwner(slot), $"an object of kind {ObjecSyurui[slot]} belongs to nothing");
        foreach ((int x, int y) in Sketch.AllCells)
            Require(Cells.FacilityAt(x, y) < 0 || BillEnabled[MapData[x][y]] > 0, "a facility that is gone takes a cell");
    }

    private static void CheckPerson(int person)
    {
        int resident = HumanZyumin[person], home = HumanHome[person], figure = HumanObjec[person];
        Require(ZyuminHuman[resident] == person && ZyuminEnabled[resident] == ResidentState.AtSchool,
            "somebody is at the school whom the town knows elsewhere");
        Require(home < 0 || BillEnabled[home] > 0 && BillHuman[home].Count(seated => seated == person) == 1,
            "somebody has a room, but not one seat in it");
        Require(ObjecEnabled[figure] > 0 && ObjecHuman[figure] == person, "somebody has no figure");
        Require(HumanGoMeet[person] < 0 || MeetEnabled[HumanGoMeet[person]] > 0, "somebody goes to a gathering that is over");
    }

    private static void CheckFacility(int slot)
    {
        Require(Sketch.Shape(Facilities.IdOf(slot))
            .All(cell => Cells.FacilityAt(BillPointX[slot] + cell.X, BillPointY[slot] + cell.Y) == slot),
            "a facility lost a cell");
        if (Facilities.IsClassroom(slot) || Facilities.IsStaffRoom(slot))
        {
            Require(BillHuman[slot].All(seated => seated < 0 || HumanEnabled[seated] > 0 && HumanHome[seated] == slot),
                "a seat is kept for somebody who has left");
        }
    }

    private static bool HasOwner(int slot) => ObjecSyurui[slot] switch
    {
        ObjectKind.Person => HumanEnabled[ObjecHuman[slot]] > 0 && HumanObjec[ObjecHuman[slot]] == slot,
        ObjectKind.Facility or ObjectKind.BuildingSite => ObjecBill[slot] is var owner && BillEnabled[owner] > 0
            && (BillObjec[owner] == slot || BillPlusObjec[owner].AsSpan(0, BillPlusObjecMax[owner]).Contains((short)slot)),
        _ => true,
    };

    private static void Require(bool holds, string otherwise)
    {
        if (!holds)
            Findings.Add(otherwise);
    }
}
