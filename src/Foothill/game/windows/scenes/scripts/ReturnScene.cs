/*
 * Brings one student back from the left edge, through the gateway and out of sight on the right,
 * then settles the visit in Close. Arrive chains the legs by walker.Step. Close works out the fee
 * once and uses that one amount for the choice of report, the announcement and the money handed on
 * in KaiwaNextShikin, so the three cannot disagree.
 */
using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>The student <c>HumanIndex</c> comes back from the invitation <c>OfferIndex</c>, and hands over the fee.</summary>
internal sealed class ReturnScene : SceneScript
{
    private const int UpTheStreet = 2, ThroughGateway = 3, BehindWall = 4;

    private const string Overslept = "どうもお久しぶりです、|<0>に出演してきたのですが…/"
        + "うっかり宿泊ホテルで寝過ごして半分しか出演できませんでした…/出演の報酬も半額になってしまいましたが、学園の運営に役立ててください。";

    private const string MissedCue = "どうもお久しぶりです、|<0>に出演してきたのですが…/"
        + "どうも出番を間違えたようで半分しか出演できませんでした。/出演の報酬も半額になってしまいましたが、学園の運営に役立ててください。";

    private const string Acclaimed = "どうもお久しぶりです、|無事に<0>に出演してきました!!大変楽しい思い出になりました。/"
        + "また現地でも大変評判が高くて特別に出演の報酬を二倍に増やしてもらいました。学園の運営に役立ててください。";

    private const string WentWell = "どうもお久しぶりです、|無事に<0>に出演してきました!!大変楽しい思い出になりました。/"
        + "また出演の報酬を受け取ってきましたので、学園の運営に役立ててください。";

    public override void SetUp(SubForm host)
    {
        SceneCaption.Show(host, LT("<0>が\n<1>から帰還", $"{People.NameOf(HumanIndex)}\t{OfferName[OfferIndex]}"));
        Walker.AddStanding(HumanIndex, -200, 1390, 0);
    }

    public override void Direct(Walker walker) => (walker.Facing, walker.Speed) = (Walker.FacingRight, 6);

    public override void Arrive(Walker walker)
    {
        switch (walker.Step)
        {
            case Walker.FirstStep:
                walker.Say(Phrase.ImBack, 50);
                walker.Begin(UpTheStreet);
                walker.HeadFor(1120, 1390);
                break;
            case UpTheStreet:
                walker.Begin(ThroughGateway);
                walker.HeadFor(1540, 1340);
                break;
            case ThroughGateway:
                walker.Begin(BehindWall);
                walker.HeadFor(2400, 1340);
                break;
        }
    }

    public override void Close()
    {
        EventStringCenter = 0;
        BackToCampusMusic();
        HumanData[HumanIndex][PersonData.LastOffer] = (short)OfferIndex;

        string offer = OfferName[OfferIndex];
        int fee = Invitations.Fee();
        // Only the sign counts: with a usual fee of 1000, a fee of 1000 gives WentWell, 2000 gives
        // Acclaimed and 500 one of the two excuses. SisterGoRndm100 picks the excuse; below 4 it
        // is Overslept.
        string report = (fee - OfferHousyu[OfferIndex]) switch
        {
            0 => WentWell,
            > 0 => Acclaimed,
            < 0 => SisterGoRndm100 < 4 ? Overslept : MissedCue,
        };
        // Both halves use <0>, for the invitation in the first and the school in the second, so
        // each is filled in before they are joined.
        Speech.ByPerson(HumanIndex,
            LT(report, offer) + Speech.Text("/今後はまた<0>に通って勉学にはげみますので、よろしく。", SchoolName));
        Speech.Announce("<0>の報酬 <1>入金", offer, YEN(fee));
        (KaiwaNextShikin, KaiwaNextShikinMode) = (fee, Ledger.Other);
    }
}
