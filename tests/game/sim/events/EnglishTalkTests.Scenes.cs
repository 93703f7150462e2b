using form;
using Tests.game.windows;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.events;

/// <content>What is said after scenes and events, and in the windows of lessons, research and tasks.</content>
public partial class EnglishTalkTests
{
    [Fact]
    public void WhatFollowsScenesAndEventsKeepsItsWordsWholeToo()
    {
        School(English, students: 2);
        SchoolName = LongName + "\b";
        int student = Staging.Students[0];
        ZyuminName[HumanZyumin[student]] = "Wembley Me\b";
        words_.Add("Me");

        for (TimeDay = 13; TimeDay < 200; TimeDay += 48)
            ShowClosing(() => Staging.Ceremony(CalendarId.EntranceCeremony));
        ShowTrips(student);
        ShowTasks(student);
        ShowSequels();
        ShowChoices();
        SchoolZenkaiGokakuPer = 100;
        ShowClosing(() => Staging.Ceremony(CalendarId.Graduation));
        Assert.True(faults_.Count == 0, string.Join('\n', faults_));
    }

    private void ShowTrips(int student)
    {
        for (OfferIndex = 0; OfferIndex < OfferMax; OfferIndex++)
        {
            foreach (sbyte luck in new sbyte[] { 0, 5, 10, 50 })
            {
                SisterGoRndm100 = luck;
                ShowClosing(() => Staging.Ceremony(CalendarId.TripReturn));
            }

            (HumanIndex, EventYesNo, Rnd) = (student, OfferIndex % 2, new JRandom(OfferIndex));
            Show(() => EventSequels.Run(EventAction.AnswerOffer));
        }

        for (int id = 40; id < 60; id++)
            ShowClosing(() => Staging.SchoolEvent(id));
    }

    private void ShowTasks(int student)
    {
        for (int course = 0; course < KadaiMax; course++)
        {
            for (int attempt = 0; attempt < 8; attempt++)
            {
                (KadaiLevelNow[course], EventMonthCall[MonthFlag.TasksTried]) = ((sbyte)(1 + attempt / 2), 0);
                ShowClosing(() =>
                {
                    Staging.Task(course);
                    KadaiSuccessOK = attempt % 2;
                });
                Show(() => TaskReport.Give(student, course));
            }
        }
    }

    private void ShowSequels()
    {
        Show(() => EventSequels.Run(EventAction.FirstTermTalk));
        for (SchoolStar = 2; SchoolStar <= 5; SchoolStar++)
            Show(() => EventSequels.Run(EventAction.SizeUpTalk));

        foreach (bool friendly in new[] { false, true })
        {
            ModeForm = WindowId.None;
            Staging.DogMeeting(friendly);
            EventTargetHuman = Staging.Students[0];
            Show(() => Open(() => (ModeForm, EventTime) = (WindowId.StrayDog, 119)));
            ShowSelected(WindowId.StrayDog);
            Show(() => EventSequels.Run(EventAction.DogCaught));

            (FormX, ClearPointTotal) = (1, friendly ? 1 : 0);
            ShowSelected(WindowId.ClearPoints);
        }
    }

    private void ShowChoices()
    {
        (FormY, StatusX, StatusY, ListMax) = (0, 0, 0, 1);
        Array.Clear(KenkyuPoint);
        EventMonthCall[MonthFlag.TasksPassed] = 0;
        foreach ((int window, int entry) in new[]
        {
            (WindowId.SpecialLesson, 1), (WindowId.Research, KentikuPointIndex[FacilityId.Gym]),
            (WindowId.SchoolEvent, ZyugyoPointIndex[42]), (WindowId.SchoolEvent, ZyugyoPointIndex[56]), (WindowId.Subjects, 0),
        })
        {
            List[0] = entry;
            ShowSelected(window);
        }

        KadaiLevelNow[0] = 1;
        foreach ((sbyte passed, int teachers) in new (sbyte, int)[] { (2, 1), (0, 0), (0, 1) })
        {
            (EventMonthCall[MonthFlag.TasksPassed], SchoolHumanMax[PersonKind.Teacher]) = (passed, teachers);
            ShowSelected(WindowId.Subjects);
        }
    }

    private void ShowClosing(Action start) => Show(() =>
    {
        start();
        SceneScript.Current.Close();
    });

    /// <summary>What select brings in a window that has played to its end.</summary>
    private void ShowSelected(int window) => Show(() =>
    {
        Open(window);
        FormUnload = 1;
        Press("Return");
        Assert.True(KaiwaMax > 0, $"window {window} said nothing");
    });
}
