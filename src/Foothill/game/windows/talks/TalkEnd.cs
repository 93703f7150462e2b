using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>What happens when a talk ends: its return window, the rewards attached to it, its follow-up and the yearly advert.
/// Each is cleared as it is used, so that nothing is paid twice.</summary>
internal static class TalkEnd
{
    public static void Run()
    {
        KaiwaPage = FormTime = 0;
        ModeForm = KaiwaMoforiForm;
        PayRewards();

        int followUp = KaiwaNextAction;
        KaiwaNextAction = TalkFollowUp.None;
        Follow(followUp);

        // With a window open the advert waits for the end of a later talk.
        if (KaiwaAdMob == 1 && ModeForm == WindowId.None)
        {
            KaiwaAdMob = 0;
            AdvertWindow.Open();
        }
    }

    private static void PayRewards()
    {
        if (KaiwaNextShikin != 0)
            Calcu(KaiwaNextShikin, KaiwaNextShikinMode);
        if (KaiwaNextKenkyu != 0)
            KenkyuPoint[KaiwaNextKenkyuMode] =
                Math.Min(KenkyuPoint[KaiwaNextKenkyuMode] + KaiwaNextKenkyu, ResearchKind.MostPoints);
        KaiwaNextShikin = KaiwaNextKenkyu = 0;
    }

    private static void Follow(int followUp)
    {
        switch (followUp)
        {
            case TalkFollowUp.Ceremony:
                StartScene(SceneStart.Ceremony, GyouziIndex);
                break;
            case TalkFollowUp.ExamRanking:
                CallSikenNext();
                break;
            case TalkFollowUp.TransferHint when Once.Take(ref HelpTalk[HelpTalkId.FirstTransfer]):
                AddEvent(EventKind.Tutorial, HelpTalkId.FirstTransfer, 0);
                break;
            case TalkFollowUp.ChooseChair:
                PersonWindow.OpenChairChoice();
                break;
            case TalkFollowUp.ChooseSchoolEvent:
                OfferSchoolEvents();
                break;
            case TalkFollowUp.HoldSchoolEvent:
                ZyugyoIndex = ZyugyoZikkoIndex;
                StartScene(SceneStart.Lesson, ZyugyoIndex);
                break;
            case TalkFollowUp.SchoolEventEffect:
                SchoolEventEffect.Show();
                break;
            case TalkFollowUp.CareerHint:
                ExplainCareers();
                break;
            case TalkFollowUp.Offer:
                AskAboutOffer();
                break;
        }
    }

    private static void OfferSchoolEvents()
    {
        ScrollList.Fill(ZyugyoMax, SchoolEventDays.IsOffered);
        FormX = FormY = StatusX = StatusY = 0;
        ModeForm = WindowId.SchoolEvent;
    }

    private static void ExplainCareers() => AddKaiwa(LT("新しい進路が発見されました!!/"
        + "発見された進路は学校全体で共有され、他の生徒が目指すことも出来ます。/"
        + "生徒達は希望進路に沿って能力や学力を高めていきます。目指す進路によっては何かイベントが起きることも…/"
        + "3年生の卒業前に就職進学試験が行われるので、はたして夢を叶えられるか…たまにサポートしてあげましょう!!"), WindowId.None);

    private static void AskAboutOffer()
    {
        Speech.Narrate("", EventPicture.Stage);
        EventGraphMode = 1;
        EventFuki = Phrase.WhatNow;
        EventYesNo = 0;
        EventActionMode = EventAction.AnswerOffer;
    }
}
