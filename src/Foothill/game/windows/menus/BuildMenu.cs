using main;
using surface;
using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>The choice of what to build: three tabs, each a grid of two columns. <c>FormX</c> is the tab, <c>StatusX</c> and
/// <c>StatusY</c> the cell on show and <c>FormPageNow</c> the first row shown. <c>List</c> holds the tab's facility types.
/// </summary>
internal sealed partial class BuildMenu : GameWindow
{
    private const int Columns = 2, MostRows = 3;

    /// <summary>The height of a view that shows all rows above the bar with the price.</summary>
    private const int HeightForMostRows = 218;

    /// <summary>The tab of paths, plants and land works, which have no details.</summary>
    private const int GroundTab = 0;

    private static readonly string[] Tabs = ["環境", "施設", "特殊"];

    public override bool HandlesBack => true;

    private static int Rows => VIEW_H < HeightForMostRows ? MostRows - 1 : MostRows;

    private static int Index => StatusX + Columns * (StatusY + FormPageNow);

    private static bool IsOnType => Index < ListMax;

    public static void Open()
    {
        ShowTab(GroundTab);
        FormY = 1;
        MenuTime[1] = 0;
        ModeForm = WindowId.Build;
    }

    public override void Update(SubForm host)
    {
        MoveCursor();
        ListTypes();
        if (Cursor.Back())
            ModeForm = WindowId.None;
        else if (FormX != GroundTab && IsOnType && Keys.CheckKeyPulse(Canvas.KEY_SOFT1))
            Explain(List[Index]);
        else if (IsOnType && Cursor.Select())
            StartBuilding(KentikuPoint[List[Index]]);
    }

    public override void FollowSelection(SubForm host)
    {
        // A click beside the last type, or a drag to the end, would leave the cursor on nothing.
        int place = Math.Clamp(host.select_, 0, Math.Max(ListMax - 1, 0)) - Columns * host.scrollValue_;
        FormY = 1;
        StatusX = place % Columns;
        StatusY = place / Columns;
        FormPageNow = host.scrollValue_;
    }

    /// <summary>Tabs and arrows change the tab. An arrow must not press its key as well, which would change it once more. A press on
    /// an empty cell builds nothing.</summary>
    public override bool OnTouch(SubForm host, TouchEvent e)
    {
        TouchComponent area = e.component;
        if (area.id == GameView.ID_ARROW)
        {
            if (e.type == TouchEvent.TYPE_CLICK)
                ClickArrow(host, area);
            return false;
        }

        if (area.id == GameView.ID_SLIST && (area.value & 0xffff) >= ListMax && e.type == TouchEvent.TYPE_UP)
            return false;

        int tab = area.value - GameView.VALUE_BUILDCATEGORY;
        if (area.id != GameView.ID_DLGSEL || tab < 0 || tab >= Tabs.Length)
            return true;
        if (e.type is TouchEvent.TYPE_UP or TouchEvent.TYPE_ENTER && tab != FormX)
            ClickTab(host, tab);
        return false;
    }

    private static void ClickArrow(SubForm host, TouchComponent arrow)
    {
        int step = arrow.value == Canvas.KEYID_LEFT ? -1 : 1;
        GameView.GetInstance().AddEffect(TouchEffect.ID_BUTTON, arrow.paintX, arrow.paintY,
            step < 0 ? GameView.TEX_LEFT_ARW_L : GameView.TEX_RIGHT_ARW_L, arrow).vx_ = 10 * step;
        ClickTab(host, FormX + step);
    }

    private static void ClickTab(SubForm host, int tab)
    {
        var view = GameView.GetInstance();
        ShowTab(tab);
        host.scrollValue_ = host.select_ = 0;
        // A cell that was marked on the last tab would be chosen by its first click on this one.
        GameView.ClearMarker();
        if (view.GetComponent(GameView.ID_DLGSEL, GameView.VALUE_BUILDCATEGORY | FormX) is { } button)
            view.AddEffect(TouchEffect.ID_BUILDTAB, button.paintX, button.paintY, -1, button);
    }

    private static void ShowTab(int tab)
    {
        FormX = (tab + Tabs.Length) % Tabs.Length;
        StatusX = StatusY = FormPageNow = 0;
    }

    /// <summary>Beyond a column, or the last type, lies the next tab; beyond a row the grid scrolls.</summary>
    private static void MoveCursor()
    {
        int across = Cursor.StepAcross, column = StatusX + across;
        if (across != 0 && (column is < 0 or >= Columns || Index + across >= ListMax))
        {
            ShowTab(FormX + across);
            column = across > 0 ? 0 : Columns - 1;
        }

        StatusX = column;

        int down = Cursor.StepDown, row = StatusY + down;
        if (row >= 0 && row < Rows)
            StatusY = row;
        else
            FormPageNow = Math.Clamp(FormPageNow + down, 0, FormPageMax);
    }

    private static void ListTypes()
    {
        Placement.LimitClassrooms();
        ScrollList.Fill(KentikuMax, static slot => KentikuEnabled[slot] >= ResearchState.Buildable && KentikuFormX[slot] == FormX
            && (KentikuMode[slot] != FacilityMode.Classroom || Remaining(slot) > 0));
        FormPageMax = Math.Max((ListMax + Columns - 1) / Columns - Rows, 0);
        KeepOnType();
    }

    /// <summary>The cursor passes over empty cells, and stays on its type when the window has become higher or lower.</summary>
    private static void KeepOnType()
    {
        int lastRow = Math.Max(ListMax - 1, 0) / Columns, row = Math.Min(StatusY + FormPageNow, lastRow);
        FormPageNow = Math.Clamp(FormPageNow, Math.Max(row - Rows + 1, 0), FormPageMax);
        StatusY = row - FormPageNow;
        if (!IsOnType)
            StatusX = 0;
    }

    private static int Remaining(int typeSlot) => KentikuBillMax[typeSlot] - KaishaPListMax[KentikuPoint[typeSlot]];

    private static void Explain(int typeSlot)
    {
        KentikuIndex = typeSlot;
        if (KentikuPoint[typeSlot] == FacilityId.StaffRoom)
            AddKaiwa(LT("ひとつの職員室に教員を4人まで所属させることが出来ます。"), WindowId.Build);
        else
            FacilityDetailsWindow.Open(typeSlot);
    }

    private static void StartBuilding(int facilityId)
    {
        BuildMode.Begin(facilityId);
        ModeForm = WindowId.None;
        ModeMenu = 0;

        int[] tips = AppData.GetInstance().save_!.ints;
        if (BuildRange.IsSurface(facilityId) && Once.Take(ref tips[AppData.SAVEI_COMMENT_ROAD]))
            AddKaiwa(LT("これから通路を敷きます!!|敷き始めたい場所をタッチで決めると、そのままドラッグで通路を伸ばせます。"), WindowId.None);
        else if (facilityId != FacilityId.Demolish && Once.Take(ref tips[AppData.SAVEI_COMMENT_KENTIKU]))
            AddKaiwa(LT("画面をスクロールしながら建てる場所を選びます。建物をタッチしながら動かせば細かい調整もできます。"), WindowId.None);
    }
}
