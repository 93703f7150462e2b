/*
 * Walks one student out of the picture in legs that Arrive chains by walker.Step: every case
 * begins the next step before it sets the next goal. The first leg leads from 1640, 1360 to the
 * gateway at 1120, 1390, the second to x -200. DownTheStreet has no case, so the walk ends there.
 */
using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>The student <c>HumanIndex</c> leaves through the gate to follow the invitation <c>OfferIndex</c>.</summary>
internal sealed class DepartureScene : SceneScript
{
    private const int ToGateway = 2, DownTheStreet = 3;

    public override void SetUp(SubForm host)
    {
        SceneCaption.Show(host, LT("<0>が\n<1>に出発しました", $"{People.NameOf(HumanIndex)}\t{OfferName[OfferIndex]}"));
        Walker.AddStanding(HumanIndex, 1640, 1360, 0);
    }

    public override void Direct(Walker walker) => (walker.Facing, walker.Speed) = (Walker.FacingLeft, 6);

    public override void Arrive(Walker walker)
    {
        switch (walker.Step)
        {
            case Walker.FirstStep:
                walker.Say(Phrase.OffIGo, 50);
                walker.Begin(ToGateway);
                walker.HeadFor(1120, 1390);
                break;
            case ToGateway:
                walker.Begin(DownTheStreet);
                walker.HeadFor(-200, 1390);
                break;
        }
    }

    public override void Close()
    {
        EventStringCenter = 0;
        BackToCampusMusic();
    }
}
