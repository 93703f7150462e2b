using System.Linq;
using form;
using surface;
using Xunit;
using static form.GameForm;

namespace Tests.game.windows;

public class BuildMenuTests : WindowStage
{
    private static int[] Offered => [.. List[..ListMax].Select(slot => KentikuPoint[slot])];

    private static int UnderCursor => Offered[StatusX + 2 * (StatusY + FormPageNow)];

    [Fact]
    public void KeysAndArrowsChangeTheTabByOne()
    {
        School();
        Open(BuildMenu.Open);
        Keys("Down Left");
        Assert.Equal((2, 1, 0), (FormX, StatusX, StatusY));
        Keys("Right");
        Assert.Equal((0, 0), (FormX, StatusX));
        TapArea(GameView.ID_ARROW, Canvas.KEYID_LEFT);
        Assert.Equal(2, FormX);
        TapArea(GameView.ID_ARROW, Canvas.KEYID_LEFT);
        Assert.Equal(1, FormX);
        TapArea(GameView.ID_DLGSEL, GameView.VALUE_BUILDCATEGORY | 0);
        Assert.Equal((WindowId.Build, 0), (ModeForm, FormX));
    }

    /// <summary>The school offers five kinds of land work, in three rows.</summary>
    [Fact]
    public void ArrowsPassOverEmptyCells()
    {
        School();
        (int Offered, string Keys, int Tab, int Index)[] walks =
        [
            (5, "Right Down Down Down", 0, 4),
            (5, "Down Down Right",      1, 0),
            (5, "Right Right Left",     0, 1),
            (4, "Down Down",            0, 2),
            (1, "Down Right Left",      0, 0),
        ];
        Each(walks, walk =>
        {
            Open(BuildMenu.Open);
            foreach (int slot in List[walk.Offered..ListMax])
                KentikuEnabled[slot] = 0;
            Frames(1);
            Keys(walk.Keys);
            Assert.Equal((walk.Tab, walk.Index), (FormX, StatusX + 2 * (StatusY + FormPageNow)));
        });
    }

    [Fact]
    public void TheCursorStaysOnItsTypeInAWindowOfAnotherHeight()
    {
        School();
        Array.Fill(KentikuEnabled, ResearchState.Buildable);
        Open(BuildMenu.Open);
        Keys("Right Right Down Down");
        int type = UnderCursor;
        foreach ((int width, int height) in new[] { (320, 240), (240, 329) })
        {
            Resize(width, height);
            Assert.Equal(type, UnderCursor);
        }
    }

    [Fact]
    public void AClickOnTheScrollBarsTrackShowsTheNextRowsWithTheCursorInItsCell()
    {
        School();
        Array.Fill(KentikuEnabled, ResearchState.Buildable);
        Open(BuildMenu.Open);
        Keys("Right Right Right Down");
        foreach ((int track, int firstRow) in new[] { (GameView.PageDown, 3), (GameView.PageDown, 6), (GameView.PageUp, 3) })
        {
            TapArea(GameView.ID_VSCROLLBTN, GameView.VALUE_SCROLL | track);
            Assert.Equal((WindowId.Build, firstRow, 1, 1), (ModeForm, FormPageNow, StatusX, StatusY));
        }
    }

    [Fact]
    public void AClassroomIsOfferedOnlyWhileItsGradeLacksOne()
    {
        School();
        Open(BuildMenu.Open);
        Keys("Left");
        Assert.DoesNotContain(FacilityId.FirstYearRoom, Offered);
        SchoolClassMax[0] = 2;
        Frames(1);
        Assert.Contains(FacilityId.FirstYearRoom, Offered);
        Assert.Equal(2, KentikuBillMax[KentikuPointIndex[FacilityId.FirstYearRoom]]);
    }

    [Fact]
    public void AfterScrollingByKeysOneClickMarksTheCellThatShowsAndASecondBuildsIt()
    {
        School();
        Array.Fill<sbyte>(KentikuEnabled, 3, 0, KentikuMax);
        Open(BuildMenu.Open);
        Keys("Right Right Down Down Down Down");
        int third = Offered[2 * 2 + 3];

        TapArea(GameView.ID_SLIST, GameView.VALUE_SELECT | 7);
        Assert.Equal((WindowId.Build, 2, third), (ModeForm, FormPageNow, UnderCursor));
        TapArea(GameView.ID_SLIST, GameView.VALUE_SELECT | 7);
        Assert.Equal((CursorMode.Building, third), (PointerMode, PointerIndex));
    }

    [Fact]
    public void EachTipIsGivenOnceAndNoneForDemolishing()
    {
        School();
        int[] choices = [FacilityId.Demolish, FacilityId.WoodenCorridor, FacilityId.WoodenCorridor, FacilityId.WoodenCorridor];
        Assert.Equal(["", "これから", "画面をス", ""], choices.Select(TipFor));

        static string TipFor(int facilityId)
        {
            Open(BuildMenu.Open);
            int index = Array.IndexOf(Offered, facilityId);
            (StatusX, FormPageNow) = (index % 2, Math.Min(index / 2, FormPageMax));
            StatusY = index / 2 - FormPageNow;
            Keys("Return");
            string tip = ModeForm == WindowId.Conversation ? ReadTalk()[..4] : "";
            CloseAll();
            return tip;
        }
    }
}
