using Engine;
using form;
using surface;
using Xunit;
using static form.GameForm;

namespace Tests.game.windows;

/// <summary>The menu bar, the menus that drop from it, and the rules that the host keeps for every window.</summary>
public class HostTests : WindowStage
{
    [Fact]
    public void KeysLeadFromTheBarThroughTheMenusAndBack()
    {
        (string Keys, int Window, int Bar)[] walks =
        [
            ("Escape",                                   WindowId.None,           0),
            ("Return",                                   WindowId.Build,          0),
            ("Up Right",                                 WindowId.SystemMenu,     1),
            ("Up Right Left",                            WindowId.None,           1),
            ("Up Return Down Down Return",               WindowId.Help,           0),
            ("Up Return Down Down Return Escape",        WindowId.None,           0),
            ("Up Return Up Return Escape",               WindowId.SystemMenu,     1),
            ("Up Return Up Return S",                    WindowId.SystemMenu,     1),
            ("Up Return Up Return Return",               WindowId.SystemMenu,     1),
            ("Up Up Return Return",                      WindowId.None,           1),
            ("Down Return Down Return",                  WindowId.Research,       0),
            ("Down Return Up Return",                    WindowId.Classroom,      0),
            ("Down Down Return Return",                  WindowId.SchoolInfo,     0),
            ("Down Down Return Down Return",             WindowId.Budget,         0),
            ("Down Down Down Return Down Return",        WindowId.List,           0),
        ];

        School();
        Assert.All(walks, walk =>
        {
            OpenBar();
            Keys(walk.Keys);
            Assert.Equal((walk.Window, walk.Bar), (ModeForm, ModeMenu));
        });
    }

    /// <summary>The key that says "menu" says "back" a moment later. Where it says "back" both times, both halves count.</summary>
    [Fact]
    public void ADoubleClickOrTapOpensTheMenuOrClosesItAndLeavesTwoWindows()
    {
        School();
        // Of the quickest clicks, the second is heard before the first has opened or closed anything.
        foreach (Action<SurfaceBase, int, int> press in new[] { Click, Touch, QuickClick, QuickTouch })
        {
            foreach (int bar in new[] { 1, 0 })
            {
                TapBack(press);
                TapBack(press);
                Frames(3);
                Assert.Equal(bar, ModeMenu);
                Frames(10);
            }

            OpenBar();
            Keys("Up Return");
            TapBack(press);
            TapBack(press);
            Frames(3);
            Assert.Equal((WindowId.None, 0), (ModeForm, ModeMenu));
            Frames(10);
        }
    }

    /// <summary>The first two presses were meant for what lay there before: the menu, something on the campus, or a notice that had
    /// been read.</summary>
    [Fact]
    public void WhatComesByItselfClosesOnceItWasSeen()
    {
        School();
        Each<(Action Open, int Window)>(
        [
            (() => Staging.Event(EventKind.ResearchDone), WindowId.ResearchConfirm),
            (() => { Staging.Event(EventKind.Newspaper, ArticleId.NewPlant); Frames(30); }, WindowId.Newspaper),
            (() => PersonWindow.OpenTransfer(FullSchool.Students[1]), WindowId.Person),
        ], one =>
        {
            // The campus has been in play for a while.
            FormTime = 100;
            Open(one.Open);
            Keys("S Return");
            Assert.Equal((one.Window, 0), (ModeForm, KaiwaPage));
            Frames(15);
            Keys("S Return");
            Assert.NotEqual(one.Window, ModeForm);
        });
    }

    /// <summary>Unlike the back key it never asks whether to quit.</summary>
    [Fact]
    public void TheRightButtonGoesBackWhereSomethingIsOpen()
    {
        School();
        OpenBar();
        Keys("Up Return Up Return");
        foreach ((int window, int bar) in new[] { (WindowId.SystemMenu, 1), (WindowId.None, 1), (WindowId.None, 0), (WindowId.None, 0) })
        {
            Input.FeedButton(1, true);
            Frames(2);
            Input.FeedButton(1, false);
            Frames(3);
            Assert.Equal((window, bar), (ModeForm, ModeMenu));
        }

        Assert.False(FormManager.GetInstance().CheckShowTerminationDialog());
    }

    [Fact]
    public void AMenuOpensOnTheRowThatWasChosenLast()
    {
        School();
        OpenBar();
        Keys("Up Return Down Down Return Escape");
        Open(() => ModeMenu = 1);
        Keys("Return Down Left Return");
        Assert.Equal((WindowId.SystemMenu, 2), (ModeForm, StatusY));
    }

    [Fact]
    public void TheKeyThatOpensAWindowDoesNotActInIt()
    {
        School();
        OpenBar();
        Keys("Down Down Right Up Right");
        Assert.Equal((WindowId.SpotDictionary, 0), (ModeForm, StatusX));
    }

    /// <summary>A finger is less exact than the mouse.</summary>
    [Fact]
    public void BesideAMenuAFingerOpensTheEntryAndTheMouseGoesBack()
    {
        School();
        foreach ((Action<SurfaceBase, int, int> press, int window) in new (Action<SurfaceBase, int, int>, int)[]
            { (Click, WindowId.None), (Touch, WindowId.SchoolInfo) })
        {
            OpenBar();
            Keys("Down Down Return");
            TouchComponent entry = View.GetComponent(GameView.ID_SUBMENU, GameView.VALUE_SELECT)!;
            press(View, entry.x + entry.width - 20, entry.paintY + 15);
            Assert.Equal(window, ModeForm);
        }
    }

    [Fact]
    public void AClickAtTheEndOfAButtonIsItsOwn()
    {
        School();
        Open(BuildMenu.Open);
        Keys("Left");
        Tap(58, 58);
        Assert.Equal((WindowId.Build, 0), (ModeForm, FormX));

        Open(WindowId.Settings);
        Tap(80, 127);
        Assert.Equal(SubForm.CONFIG_SPEED, ((SubForm)Top!).select_);

        Open(() => CaptionWindow.Open(CaptionId.Quit, WindowId.None));
        Tap(132, 188);
        Assert.Equal(WindowId.None, ModeForm);
    }

    [Fact]
    public void AClickOnAnotherButtonReplacesTheOpenMenu()
    {
        School();
        OpenBar();
        TapButton(MenuButton.System);
        Assert.Equal(WindowId.SystemMenu, ModeForm);
        TapButton(MenuButton.Lists);
        Assert.Equal((WindowId.ListsMenu, MenuButton.Lists), (ModeForm, MenuSubY));
    }

    /// <summary>An event that comes in the tick in which the bar opens shows its windows over the bar.</summary>
    [Fact]
    public void AClickFindsItsRowOfAMenuAfterAListWasScrolledOverTheBar()
    {
        School();
        OpenBar();
        ((SubForm)Top!).scrollValue_ = 3;
        TapButton(MenuButton.Campus);
        TapArea(GameView.ID_SUBMENU, GameView.VALUE_SELECT | 1);
        Assert.Equal(WindowId.Budget, ModeForm);
    }

    [Fact]
    public void TheBarTakesNoClickUnderAQuestion()
    {
        School();
        OpenBar();
        Keys("Up Return Up Return");
        Tap(40, 100);
        Assert.Equal(WindowId.Caption, ModeForm);
    }

    [Fact]
    public void TheWheelPressesNothingInAWindow()
    {
        School();
        OpenBar();
        Input.FeedMouse(View.GetX() + 40, View.GetY() + 92);
        Input.FeedWheel(1);
        Frames(20);
        Assert.Equal((WindowId.None, 1, MenuButton.Build), (ModeForm, ModeMenu, MenuSubY));
    }

    /// <summary>The cursor as first entry shown and row.</summary>
    [Fact]
    public void AListScrollsAtItsEdgesAndGoesRoundAtItsEnds()
    {
        (int Entries, int First, int Row, string Key, (int, int) After)[] cases =
        [
            (10, 0, 0, "Up",   (4, 5)),
            (10, 2, 0, "Up",   (1, 0)),
            (10, 3, 5, "Down", (4, 5)),
            (10, 4, 5, "Down", (0, 0)),
            ( 3, 0, 2, "Down", (0, 3)),
            ( 3, 0, 0, "Up",   (0, 5)),
        ];

        School();
        FormManager.GetInstance().Push(new SubForm(SubForm.TYPE_TEST));
        Frames(4);
        Assert.All(cases, one =>
        {
            (ListMax, FormY, StatusY) = (one.Entries, one.First, one.Row);
            Keys(one.Key);
            Assert.Equal(one.After, (FormY, StatusY));
        });
    }

    private static void OpenBar()
    {
        CloseAll();
        Array.Clear(MenuZenkaiY);
        MenuSubY = MenuButton.Build;
        Open(() => ModeMenu = 1);
    }

    private static void TapButton(int button) => TapArea(GameView.ID_MAINMENU, GameView.VALUE_MAINMENU | button);
}
