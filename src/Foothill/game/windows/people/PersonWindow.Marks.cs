using static form.GameForm;
using static form.MyFormBase;
using static form.WindowColours;

namespace form;

/// <content>A student's second page: the family, the last exam and the marks by subject.</content>
internal sealed partial class PersonWindow
{
    private static void GoToClassroom()
    {
        if (!People.HasClass(HumanIndex))
            return;

        int code = HumanClass[HumanIndex];
        for (int slot = 0; slot < BillMax; slot++)
        {
            if (BillEnabled[slot] > 0 && Facilities.IsClassroom(slot) && BillClass[slot] == code)
            {
                Locator.GoTo(slot);
                return;
            }
        }

        AddKaiwa(LT("<0>がありません!!急いで教室を建てましょう!!", JClass(code)), WindowId.Person);
    }

    private static void DrawMarks(Graphics g)
    {
        // The family's column is the wider one in other languages, the exam's in Japanese.
        int border = Jp ? 126 : 137, family = ZyuminZikkaDream[ZyuminIndex];
        Card.DrawFact(g, LT("実家"), DreamName[family], 26, border - 4, 102);
        Card.DrawFact(g, LT("年収"), TenThousands("万", DreamNenpo[family]), 26, border - 4, 123);

        int rank = ZyuminZenkaiZyuni[ZyuminIndex][0];
        // The blank sets the caption apart from the same word in the menu bar, which other languages put differently.
        Card.DrawFact(g, LT("校内 "), rank == 0 ? "--" : LT("<0>位", rank), border + 4, 212, 102);
        int exam = 0;
        foreach (int score in ZyuminTestTen[ZyuminIndex])
            exam += Math.Max(score, 0);
        Card.DrawFact(g, LT("前回試験"), exam == 0 ? "--" : LT("<0>点", exam), border + 4, 212, 123);

        g.Fill((248, 204, 183), 32, 151, 176, 1);
        Marks.DrawColumns(g, ZyuminIndex, 32);
        g.Centre(LT("合計"), 196, 161, Blue);
        Marks.Draw(g, Marks.Total(ZyuminIndex), 207, 178);

        // A touch gives the cursor as a place among all pages, so the button stands for its page.
        if (FormX == Details)
            Card.DrawButton(g, LT("所属教室に移動"), 66, 197, 108, row: MarksPage);
    }
}
