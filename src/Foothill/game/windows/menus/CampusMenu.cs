namespace form;

/// <summary>Leads to what there is to know about the school.</summary>
internal sealed class CampusMenu() : DropDownMenu(MenuButton.Campus)
{
    private static readonly Row[] All =
    [
        new("学校情報", static _ => SchoolInfoWindow.Open()),
        new("運営予算", static _ => BudgetWindow.Open()),
        new("ｽﾎﾟｯﾄ辞典", static _ => SpotDictionaryWindow.Open()),
    ];

    protected override ReadOnlySpan<Row> Rows => All;
}
