using static form.GameForm;
using static moriv.vanta.util.Language;

namespace form;

/// <summary>An article in the player's language.</summary>
internal readonly record struct Article(string Title, string Body);

/// <summary>The words of the newspaper. A Japanese paragraph begins with two blanks and runs on over the pages.</summary>
internal static class Articles
{
    /// <summary>The article about a person or a career; empty for a number that has none.</summary>
    public static Article Write(int articleId, int subject) => articleId is >= ArticleId.FirstSpot and <= ArticleId.LastSpot
        ? NewSpot(articleId - ArticleId.FirstSpot)
        : SchoolNews(articleId, subject) ?? Achievement(articleId, subject) ?? Anniversary(articleId) ?? Criticism(articleId)
            ?? Advice(articleId) ?? new Article("", "");

    private static Article? SchoolNews(int articleId, int person) => articleId switch
    {
        ArticleId.SpringSpecial => Set("春の特別号",
            "  桜が綺麗に咲き誇り、季節は春まっさかりです。|  今年も各地の学校で入学式が行われました。"
            + "この新聞はそんな全国の学校ニュースをまとめて伝える新聞です。/  さて今年は新たに<0>が設立されました。|"
            + "  少子化といわれる中、どのような独自の特色を出して生徒を獲得していくのか業界が注目しています。",
            SchoolName),
        ArticleId.FirstTransfer => Set("転校生きたる",
            "  各地の学校に早くも転校生がやってきてるようです。|"
            + "  この前開校した<0>にもさっそく<1>が転校してきています。|  私たちのインタビューに対して"
            + "「パンフレットを見て親ともよく相談しましたが、今年からできた学校という点が気に入りました。」"
            + "と語ってました。",
            SchoolName, People.NameOf(EventCall[EventFlag.FirstTransferStudent])),
        ArticleId.MoreFarms => Set("農作業場の拡大",
            "  <0>は農作物の育成に力を入れており、その成果として農作業場の数がｱｯﾌﾟしたようです。|"
            + "  <1>は『毎日すくすくと成長した植物を見ると楽しいです。"
            + "私も成長しないといけないな』と哲学的なことを語っていました。",
            SchoolName, People.NameOf(person)),
        ArticleId.PrincipalsRoom => Set("校長室建設",
            "  私達の調べによると<0>に校長室ができることがわかりました。|"
            + "  校長室は入った人に校長先生が昔話をするという、大変ありがたい施設です。|"
            + "  ほとんどの生徒は退屈しますが中には感動で心打たれ、やる気のオーラが出ることもあるそうです。",
            SchoolName),
        ArticleId.BoyMeetsGirl => Set("みんな仲良く",
            "  私達の調査によると<0>の人々は恥ずかしがり屋さんが多く、"
            + "いままで廊下で異性と会話をしたことがありませんでした。|"
            + "  しかしこのほど<1>がその先陣を切り、会話に挑戦しています。|"
            + "  異性との会話中はテンションが高くなり、うっかりオーラが出てしまうこともあるようです。実に青春ですね。",
            SchoolName, People.NameOf(person)),
        ArticleId.MoreGates => Set("校門の増設",
            "  順調な運営をしている<0>では、この度建てられる校門の数が増えたようです。|"
            + "  人々は登下校時に近くの校門を使うため帰宅時間が早くなりスムーズな学校運営も期待できます。|"
            + "  なお校門はマップのはじっこに建設できますが、正門と道がつながってないと機能しないのでご注意ください。",
            SchoolName),
        ArticleId.NewPlant => Set("新しい植物",
            "  大変貴重な<0>の種を<1>が入手したことがわかりました。|"
            + "  農作業場に埋めることで収穫ができるようになります。|"
            + "  農作業場では周囲の環境や種を埋める生徒によって、何が収穫できるか変わってきます。|"
            + "  せっかく入手した貴重な種も、場合によってはなかなか収穫には結びつかないかもしれません。",
            PlantName[EventCall[EventFlag.FirstSeedPlant]], SchoolName),
        ArticleId.TenStudents => Set("生徒数10人突破",
            "  この前の転校生が加わり<0>の生徒数が10人を突破しました。|"
            + "  学園はすっかり地域にも馴染み、続々と入学を希望する生徒が増えているようです。|"
            + "  記念すべき10人目となった<1>は『入学して間もないのですが先輩達もやさしく楽しい学校です。"
            + "この記事を見てる人も是非入学を考えてください!!』とさりげなく学校をアピールしていました。",
            SchoolName, People.NameOf(person)),
        ArticleId.TwentyStudents => Set("生徒数20人突破",
            "  この前の転校生が加わり<0>の生徒数が20人を突破しました。|"
            + "  気づけば学園もすっかり拡大され、設備や教師陣も充実してきました。|"
            + "  記念すべき20人目となった<1>は『パンフレットの写真より何倍も綺麗な学校で驚きました。"
            + "こんなステキな学校で学園生活を送れて幸せです。』と笑顔で語っていました。",
            SchoolName, People.NameOf(person)),
        ArticleId.FirstSchoolEvent => Set("初の行事開催",
            "  <0>で初の行事として<1>が開催されました。|"
            + "  生徒達の間でも、ついに行事が開催できるようになったと感動の声もあがっていました。|"
            + "  行事を開催するとご近所を中心に様々な層の入学希望者が増えることもあるようです。",
            SchoolName, ZyugyoName[EventCall[EventFlag.LastSchoolEvent]]),
        ArticleId.SchoolKeepsGrowing => Set("拡大を続ける学園",
            "  <0>の規模が先日<1>への拡大に成功しました。|  これを記念して職員室の最大数がアップしたようです。|"
            + "  職員を多く雇えるようになり、更なる規模の拡大もそう遠くないかもしれません。|"
            + "  次の規模拡大には学力向上や人気ｽﾎﾟｯﾄの増加が必要なようで、いろいろ配置を試してみると良いでしょう。",
            SchoolName, StarName[SchoolStar - 1]),
        ArticleId.FixedGrant => Set("定額な給付金",
            "  政府は全国の学校に一律50万円の給付金を配ると発表しました。|"
            + "  金額の根拠について担当者は『きりが良かったから』と説明しています。|"
            + "  使い道は自由ですが、校長先生のおやつ代にはしないよう呼びかけています。"),
        _ => null,
    };

    private static Article? Achievement(int articleId, int subject) => articleId switch
    {
        ArticleId.Score200 => Set("将来が楽しみな学校",
            "  設立わずか<0>年目の<1>で、ついに試験が200点を超える生徒が現れたようです。|"
            + "  全国試験は優秀な学者が毎回問題を作り、全国の名門を目指す学校で実施されています。|"
            + "  この時期に200点を超える生徒が誕生するとは<1>の将来が非常に楽しみです。",
            Today.Year, SchoolName),
        ArticleId.Score300 => Set("秀才の可能性現る",
            "  先日行われた全国試験で合計点が300点を超える生徒が登場したようです。|"
            + "  さっそく現地に飛んだ私達取材班は学園内を見て驚きました。|"
            + "  たくみに配置された教室と優秀な教員の数々、順調な成績の伸びもうなずけます。|  私達のインタビューに対して"
            + "最優秀成績をおさめた<0>は『最初はあまり勉強が好きではなかったのですが、"
            + "毎日の学校生活が楽しくてうっかり成績が伸びてしまいました。』と語っていました。",
            People.NameOf(subject)),
        ArticleId.Score400 => Set("恐るべき頭脳",
            "  この前の全国試験で<0>に通う<1>が合計400点を超える得点を叩き出し、業界でも話題になっています。|"
            + "  試験の難易度は世界的にもよく知られているため、"
            + "<0>には今後全国の名門学校を探す学生たちが多くやってくるかもしれません。",
            SchoolName, People.NameOf(subject)),
        ArticleId.Score450 => Set("衝撃の高得点",
            "  全国試験で前人未到の450点を超える生徒が誕生したようです。|"
            + "  さっそく私達取材班は<0>に向かいましたが、すでに多くの取材陣が集まっていました。|"
            + "  しかし首席の<1>は取材に優しく応じ『いやー、まさかここまで高い点になるとは…先生達に感謝でござる。』"
            + "と語っていました。|"
            + "  また、この水準の得点では就職先も引く手あまたで、将来どのような道に進むのかも注目されています。",
            SchoolName, People.NameOf(subject)),
        ArticleId.Score500 => Set("500点満点!!!!",
            "  この前の全国試験で大変なことが発生しました。|"
            + "  なんと試験が始まって以来の初の500点満点が出てしまったのです。|"
            + "  集計をしていた職員達も最初は何かの間違いではないかと騒ぎになりましたが、"
            + "<0>の生徒だということで納得しました。|"
            + "  海外ニュースでもトップで報じられ、注目の的となった<1>は『私も結果を聞いて驚きました。"
            + "しかし油断はしていません。今後は600点をめざします。え、もう上は無いって？へけけ。』"
            + "と流暢な英語でしゃべっていました。",
            SchoolName, People.NameOf(subject)),
        ArticleId.TuitionUp => Set("授業料アップ",
            "  この前<0>で課題の挑戦に成功した生徒が現れました。|"
            + "  課題の挑戦に成功すると学園全体の教育水準が上がり、生徒達の学力が向上します。|"
            + "  また学園が手にする授業料もアップするため充実した運営がしやすくなります。|"
            + "  この件について保護者の一人は「こちらが払う授業料はアップしてしまうが、"
            + "その分学力がアップするならば大歓迎だ」と語っておりました。",
            SchoolName),
        ArticleId.RichGraduate => Set("年収1000万の卒業生",
            "  卒業式が終了し、新社会人が準備にいそしむ季節になりました。|"
            + "  そんな中で卒業後にいきなり年収1000万を超える就職に成功した生徒が現れ話題になっています。|"
            + "  <0>に通っていた<1>は春から高給な<2>の勤務が決まりました。|"
            + "  私達のインタビューに対して『高給なお仕事につけて感動です。"
            + "いままで心配をかけた親にマイホームをプレゼントするのが夢です。』と語っていました。",
            SchoolName, Speech.NameOfResident(DreamZyumin[subject]), DreamName[subject]),
        ArticleId.VeryRichGraduate => Set("年収2000万の卒業生",
            "  卒業式が終了し、新社会人が準備にいそしむ季節になりました。|"
            + "  そんな中で卒業後にいきなり年収2000万を超える就職に成功した生徒が現れ話題になっています。|"
            + "  <0>に通っていた<1>は春から高給な<2>の勤務が決まりました。|"
            + "  私達のインタビューに対して『ここに就職できたのも全て<3>の恩師のおかげです。"
            + "これからは新社会人として胸を張って生きていきたい。』と語っていました。",
            SchoolName, Speech.NameOfResident(DreamZyumin[subject]), DreamName[subject], SchoolName),
        _ => null,
    };

    private static Article? Anniversary(int articleId) => articleId switch
    {
        ArticleId.Anniversary5 => Set("創立5周年",
            "  <0>がこの度創立5周年を迎えました。|  各界からも今日までの運営をねぎらう言葉が届いているようです。|"
            + "  また卒業生有志による立派な金の銅像が寄贈され、今後の学校運営にも期待が高まります。",
            SchoolName),
        ArticleId.Anniversary8 => Set("創立8周年",
            "  <0>がこの度創立8周年を迎えました。|  各界からも今日までの運営をねぎらう言葉が届いているようです。|"
            + "  また卒業生有志による『モリブくん像』が寄贈され、今後の学校運営にも更なる期待が持たれています。",
            SchoolName),
        ArticleId.Anniversary15 => Set("創立15周年",
            "  <0>がなんと創立15周年を迎えました。|  各界からも今日までの運営をねぎらう言葉が届いているようです。|"
            + "  また卒業生有志と地元の会社が合同で『金のモリブ君』を寄付しました。"
            + "今後の学校運営にも更なる期待が持たれています。",
            SchoolName),
        ArticleId.Anniversary30 => Set("創立30周年",
            "  <0>がなんと創立30周年を迎えました。|"
            + "  ここまで長く運営が続けられるとは、取材を続けていた私達も大変驚いています。|"
            + "  今まで輩出された数多くの卒業生達はこれを記念して立派な銅像シリーズをひとつずつ寄付してくれました。|"
            + "  噛めば噛むほど味の出るかもしれない今後の学校運営にも更なる期待が持たれています。",
            SchoolName),
        ArticleId.Anniversary50 => Set("創立50周年",
            "  <0>がなんと創立50周年を迎えました。|  ここまで長く運営が続けられるとは、取材班も驚きを隠せません。|"
            + "  『もうたぶんこれ以上のイベントは起きないと思います。長く遊んでくれて本当にありがとう。』"
            + "と語っていました。",
            SchoolName),
        _ => null,
    };

    private static Article? Criticism(int articleId) => articleId switch
    {
        ArticleId.ClassroomShortage => Set("深刻な教室不足",
            "  入学したのに通う教室が無い生徒がいることがわかりました。|"
            + "  ある生徒は『毎朝制服に着替えて、そのまま家でテレビを見ています』と寂しそうに語っています。|"
            + "  教室は学年ごとに必要なので、評判がこれ以上落ちる前に建設を急ぐべきでしょう。"),
        ArticleId.TeacherShortage => Set("先生不足か",
            "  教育に関する調査を行っていた中で興味深いデータが発覚しました。|"
            + "  先生の数が少ないと学校全体の学力が極端に下がる傾向にあるようです。|"
            + "  危機感を抱く<0>の保護者会でも『そろそろ先生を増やしていいのではないか』という声が上がり始めているようです。|"
            + "  先生は職員室を開くと新規採用できます。"
            + "しかし先生を雇うにも人件費が必要なため、予算とよく相談すると良いでしょう。",
            SchoolName),
        ArticleId.TasksNeglected => Set("まだまだ伸びる学力",
            "  課題の挑戦に成功すると授業料や学力がアップすることはよく知られていますが、"
            + "しばらく挑戦をしていない学校があるようです。|"
            + "  <0>の保護者会ではこの事が議題にあがり『失敗を恐れずに挑戦することも大切ではないか…"
            + "あれ、そうでもないかな』といった意見が出ていました。|"
            + "  挑戦には費用がかかりますが、その分の効果もあるので検討してみてはどうでしょうか。",
            SchoolName),
        ArticleId.SpecialLessonsNeglected => Set("教育放棄か",
            "  特別授業をすると生徒達の学力を直接高められますが、しばらく行っていない学校があるようです。|"
            + "  <0>では前回特別授業が開催されてからかなりの期間が経過しており、"
            + "生徒達も『たまにはいつもと違った授業を受けてみたい』と嘆いています。|"
            + "  特別授業には研究ﾎﾟｲﾝﾄを消費しますが、"
            + "うまく使えば学力や就職率にも大きな効果があることは間違いないようです。",
            SchoolName),
        >= ArticleId.FewFacilitiesAtRank2 and <= ArticleId.FewFacilitiesAtRank5 => Set("施設不足",
            "  編集部の覆面調査員が全国各地の学校を偵察していたところ衝撃的な事実が発覚しました。|"
            + "  <0>は学校の規模に対して施設の種類が少なすぎるのです。|"
            + "  これには生徒の一人も『毎日似たような生活で飽きてしまう。少し刺激が欲しいです』と語っていました。|"
            + "  施設を増やすと珍しい進路を発見することもあるので、ぜひ改善して欲しいものです。",
            SchoolName),
        ArticleId.TransfersHesitate => Set("転校に躊躇",
            "  <0>は教員の数が少なく、転校希望者も躊躇してるようです。|"
            + "  ある外部の生徒は『たまたまかもしれませんが、わたしがこっそりと見学に行ったときは教員が少なかったです。"
            + "人気がある学校なのにもったいないと思います』と語っていました。|"
            + "  教員を増やすと転校生も増えるかもしれません。",
            SchoolName),
        _ => null,
    };

    private static Article? Advice(int articleId) => articleId switch
    {
        ArticleId.ExamsAhead => Set("試験日せまる",
            "  来月はいよいよ全国共通試験です。|  五教科の平均点で学校の全国順位が決まり、成績に応じて報奨金も出ます。|"
            + "  各地の文具店では六角形の鉛筆が品薄ですが、専門家は『転がすより勉強を』と呼びかけています。"),
        ArticleId.TryTasks => Set("課題に挑戦",
            "  各地の学校で、学科の課題への挑戦が流行しています。|"
            + "  成功すると学科のレベルが上がり、毎月の授業料もアップします。|"
            + "  ただし費用がかかるので、得意な生徒やオーラの出ている生徒に任せましょう。"
            + "失敗しても、言い訳だけは上達します。"),
        ArticleId.CareerExamAhead => Set("就職試験迫る",
            "  3月には3年生の就職試験が行われます。|  合否を決めるのは試験の点数と本人の能力、そして少々の運です。|"
            + "  見込みが薄い生徒は特別授業で鍛えるか、進路を変えるのも手です。神社のお守りは既に売り切れました。"),
        ArticleId.Following => Set("追跡機能の紹介",
            "  気になる生徒や先生を選び、「追跡」を押すと、その一日を追いかけられます。|"
            + "  勉強の様子やオーラの発生も逐一報告されます。|  本紙記者も試してみましたが、職務質問を受けました。"),
        ArticleId.HowToGrow => Set("規模拡大の秘訣",
            "  学校を大きくする秘訣を専門家に聞きました。|"
            + "  発展学園の次に進むには、設立2年目以降で生徒が14人以上、さらに人気スポットが1つ必要だそうです。|"
            + "  『まずは教室と先生を増やし、辞典を片手に施設を並べることです。牛乳は効きません』とのことでした。"),
        ArticleId.AuraChance => Set("オーラ発生度とは",
            "  施設でオーラが出やすいかどうかは、周囲5×5マスの環境で決まることが解明されました。|"
            + "  木や水辺、坂や立派な銅像などが近くにあると発生度が上がります。|"
            + "  なお職員室が近いと下がりますが、理由について研究者は口を閉ざしています。"),
        _ => null,
    };

    private static Article NewSpot(int spotId)
    {
        int spot = SenmonPointIndex[spotId];
        string[] members =
            Array.ConvertAll(SenmonKentikuP[spot][..3], facilityId => LT(Facilities.NameInSpot(KentikuPointIndex[facilityId])));
        return new Article(
            Speech.Text("<0>誕生", SenmonName[spot]),
            Speech.Text("  先ほど入ったニュースによると<0>内に、", SchoolName) + string.Join(Japanese ? "," : ", ", members)
            + Speech.Text(
                "が集まり『<0>』が誕生したようです。|"
                + "  この影響で周りの施設を巻き込み、手に入る研究ﾎﾟｲﾝﾄや生徒への影響が大幅にﾊﾟﾜｰｱｯﾌﾟしました!!|"
                + "  また人気ｽﾎﾟｯﾄを目当てにした入学希望者も増加しているようです。", SenmonName[spot]));
    }

    private static Article Set(string title, string body, params ReadOnlySpan<object> values) =>
        new(LT(title), Speech.Text(body, values));
}
