using static form.GameForm;
using static moriv.vanta.util.Language;

namespace form;

/// <summary>What each kind of event does, and the small ones themselves. An event changes the school and opens a window; money
/// that it promises is booked when that window closes.</summary>
internal static class Events
{
    private const int HighestRank = 5;

    /// <summary><see cref="EventKind"/> says what the two arguments mean. An unknown kind does nothing.</summary>
    public static void Run(int kind, int first, int second)
    {
        switch (kind)
        {
            case EventKind.ExamResult: Exams.GiveResults(); break;
            case EventKind.TransferStudent: Arrivals.AdmitTransfer(year: first); break;
            case EventKind.TermEnd: EndTerm(Term.SpringBreak + first); break;
            case EventKind.ResearchDone: FinishResearch(); break;
            case EventKind.Tutorial: DeputyHeadTalks.Explain(helpTalkId: first, person: second); break;
            case EventKind.Newspaper: Newspaper.Publish(articleId: first, subject: second); break;
            case EventKind.StrayDog: Arrivals.StepStrayDog(step: second); break;
            case EventKind.Graduation: Ceremonies.HoldGraduation(); break;
            case EventKind.EntranceCeremony: Ceremonies.HoldEntrance(); break;
            case EventKind.CareerExam: Exams.HoldCareerExam(); break;
            case EventKind.DeputyHeadTalk: DeputyHeadTalks.Report(talk: first, subject: second); break;
            case EventKind.PersonTalk: PersonTalks.Hold(talk: first, speaker: second); break;
            case EventKind.SizeUp: RaiseRank(); break;
            case EventKind.GameEnd: FinalScore.EndGame(); break;
            case EventKind.TripReturn: ReturnFromTrip(); break;
            case EventKind.Subsidy: DeputyHeadTalks.ReportFunds(eventFlag: first); break;
            case EventKind.FacilityLevelUp: RaiseLevel(typeSlot: first); break;
            case EventKind.SchoolEvent: SchoolEventDays.Step(first); break;
            case EventKind.Invitation: Invite(offer: first, student: second); break;
        }
    }

    private static void EndTerm(int holidays)
    {
        SoundPlay(1, Effect.Fanfare);
        switch (holidays)
        {
            case Term.SpringBreak:
                Speech.Narrate(LT("三学期が終了しました|春休みに入ります!!"), EventPicture.Gate);
                break;
            case Term.SummerBreak:
                EventActionMode = EventAction.FirstTermTalk;
                Speech.Narrate(LT("一学期が終了しました|夏休みに入ります!!"), EventPicture.Summer);
                break;
            case Term.WinterBreak:
                Speech.Narrate(LT("二学期が終了しました|冬休みに入ります!!"), EventPicture.Winter);
                break;
            default:
                Speech.Narrate("");
                break;
        }
    }

    private static void FinishResearch()
    {
        KentikuIndex = KenkyuIndex;
        SoundPlay(1, Effect.Fanfare);
        KentikuEnabled[KentikuIndex] = ResearchState.Buildable;
        MenuNew[MenuButton.Build] = 1;
        if (KentikuBillMax[KentikuIndex] == 0)
            KentikuBillMax[KentikuIndex] = 1;
        (FormPageNow, FormTime, ModeForm) = (1, 0, WindowId.ResearchConfirm);
    }

    private static void RaiseRank()
    {
        if (SchoolStar >= HighestRank)
            return;

        SchoolStar++;
        SoundPlay(0, Music.Campus);
        SoundPlay(1, Effect.Fanfare);
        EventActionMode = EventAction.SizeUpTalk;
        EventStringCenter = 1;
        Speech.Narrate(Speech.Text(
            "学校の規模が拡大して|『<0>』になりました!!", StarName[SchoolStar - 1]), EventPicture.GoodNews);
    }

    private static void ReturnFromTrip()
    {
        HumanIndex = SisterGoHuman;
        OfferIndex = SisterGoIndex;
        StartScene(SceneStart.Ceremony, GyouziPointIndex[CalendarId.TripReturn]);
    }

    /// <summary>Every visitor who arrives while the level is due queues this, so the visits are counted again.</summary>
    private static void RaiseLevel(int typeSlot)
    {
        if (!Facilities.HasEarnedLevel(typeSlot))
            return;

        KentikuIndex = typeSlot;
        KentikuLevel[typeSlot]++;
        SoundPlay(1, Effect.Gain);
        (FormTime, ModeForm) = (0, WindowId.LevelUp);
    }

    private static void Invite(int offer, int student)
    {
        (OfferIndex, HumanIndex) = (offer, student);
        Speech.ByDeputyHead(Speech.Text(
            "なんと<0>に|<1>の事務局から招待状が届いたようです!!", People.NameOf(student), OfferName[offer]), TalkFollowUp.Offer);
    }
}
