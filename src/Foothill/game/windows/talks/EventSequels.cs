using static form.GameForm;

namespace form;

/// <summary>What follows the last page of the event window.</summary>
internal static class EventSequels
{
    public static void Run(int action)
    {
        switch (action)
        {
            case EventAction.None:
                ModeForm = WindowId.None;
                break;
            case EventAction.DogCaught:
                AddKaiwa(EventSuccess == 1
                    ? "その後ノラ犬は無事に保護されて行きました。被害がなくて良かったですね。"
                    : "その後ノラ犬は無事に保護されて行きました。次回は被害を防ぎたいですね。", WindowId.None);
                SoundPlay(0, Music.Campus);
                break;
            case EventAction.ShowTransfer:
                PersonWindow.OpenTransfer(HumanIndex);
                break;
            case EventAction.TaskTalk:
                TaskReport.Give(HumanIndex, KadaiIndex);
                break;
            // In later years the window stays, and closes after it has shown its text once more.
            case EventAction.FirstTermTalk when Once.Take(ref HelpTalk[HelpTalkId.FirstTermOver]):
                AddKaiwa("おつかれさまでした。|無事に一学期が終了しました。/このあと生徒と教員は夏休みに入り、休みが明けると二学期に突入します。/"
                    + "二学期は学校生活に慣れてきた生徒たちが最も成長しやすい時期です。", WindowId.None);
                break;
            case EventAction.SizeUpTalk:
                AddKaiwa(SizeUpTalk, WindowId.None);
                break;
            case EventAction.TeacherPoints:
                TeacherPointsWindow.Open();
                break;
            case EventAction.AnswerOffer when EventYesNo == 0:
                AcceptOffer(HumanIndex);
                break;
            case EventAction.AnswerOffer:
                Invitations.Decline();
                AddKaiwa("そうですね、本業の学力向上を優先するために今回はお断りしましょう。", WindowId.None);
                break;
        }
    }

    private static string SizeUpTalk => SchoolStar switch
    {
        2 => "学校の規模が拡大しました!!/学校の規模が拡大すると生徒が増えたり、建てられる施設などが一気に増えます。/"
            + "なお次の規模には学園内に『人気スポット』の建設が不可欠なようです。/人気スポットは、いくつかの施設が密集した場所に与えられる名称です。/"
            + "メニューの中にある人気スポット辞典を見ながら建設に挑戦してみましょう!!",
        3 => "学校の規模が有望学園になりました!!/実に順調な運営ができており、夢のマンモス校まであと一歩です。/"
            + "次の規模にはかなりの生徒数と学力水準、人気スポットも多く必要なようです。",
        4 => "おめでとうございます!!ついにマンモス校になりました!!/"
            + "ここまで長い道のりでしたが生徒達も立派に育っており、私としてもサポートをした甲斐がありました。/"
            + "更に新しい施設や職業も発見されると思うので、この後も楽しみですね!!",
        5 => "なんと、世界でも数少ない伝統と格式のある名門学園になることが出来ました…/"
            + "ここまで学校が発展するとは正直なところ驚きを隠せません。本当におめでとうございます。/"
            + "このあとも充実した運営で更なる優秀な生徒を輩出する名門校に君臨し続けましょう!!",
        _ => "",
    };

    /// <summary>The student goes home to pack, and its talk ends in the scene at the gate.</summary>
    private static void AcceptOffer(int student)
    {
        Invitations.Accept(student);
        Speaker.Student(student, Rndm(100) < 50
            ? "やったぁ!!|みんなに私の腕前を見せるべく頑張ってきます!!"
            : "楽しい青春の思い出になるように頑張って来ます!!", WindowId.None);
        BackToHome(student);
        GyouziIndex = GyouziPointIndex[CalendarId.TripDeparture];
        KaiwaNextAction = TalkFollowUp.Ceremony;
    }
}
