namespace form;

/// <summary>The captions of the soft keys, which follow what the keys do at the moment.</summary>
public partial class GameForm
{
    [Pending("the captions of the campus and of every window")]
    public static void SoftKeyChange() => SoftLabelTemp1 = SoftLabelTemp2 = "";
}
