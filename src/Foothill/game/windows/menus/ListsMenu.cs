namespace form;

/// <summary>Leads to the students, the teachers or the facilities.</summary>
internal sealed class ListsMenu() : DropDownMenu(MenuButton.Lists)
{
    private static readonly Row[] All =
    [
        new("生徒一覧", static _ => ListWindow.OpenStudents()),
        new("教員一覧", static _ => ListWindow.OpenTeachers()),
        new("施設一覧", static _ => ListWindow.OpenFacilities()),
    ];

    protected override ReadOnlySpan<Row> Rows => All;
}
