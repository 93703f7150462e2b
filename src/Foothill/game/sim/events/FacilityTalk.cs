using System.Linq;
using static form.GameForm;
using static moriv.vanta.util.Language;

namespace form;

/// <summary>Puts into words what the facility formulas say of a facility or a type.</summary>
internal static class FacilityTalk
{
    /// <summary>What CallKentikuSetumei is asked about. The formulas number the two the other way round.</summary>
    public const int AboutType = 0, AboutPlaced = 1;

    /// <summary>The arguments are those of the formulas: a <see cref="YieldOf"/> and a slot.</summary>
    public static string Of(int mode, int slot)
    {
        int typeSlot = YieldOf.TypeSlot(mode, slot);
        string count = Speech.Text("<0>は校内に <1>個あり、", KentikuName[typeSlot], KaishaPListMax[KentikuPoint[typeSlot]]);
        if (KentikuSeichoMax[typeSlot][0] > 0)
            return count + Produce(KentikuPoint[typeSlot]);
        return count + Research(mode, slot) + Traits(mode, slot) + Aura(mode, slot) + (mode == YieldOf.Placed ? Spots(slot) : "");
    }

    private static string Produce(int facilityId) => LT(facilityId == FacilityId.Farm
        ? "周囲の環境によって植物が収穫できるようです。"
        : "周囲の環境によって収穫される商品の価格が変わるようです。");

    private static string Research(int mode, int slot)
    {
        string kinds = Names(KenkyuString[..ResearchKind.FoundOnCampus], kind => SubKentikuKenkyu(mode, slot, kind) != 0);
        return LT("教員が") + kinds
            + LT(kinds == "" ? "発見する研究ﾎﾟｲﾝﾄは無いようです…" : "の研究ﾎﾟｲﾝﾄを発見する場合があります。");
    }

    private static string Traits(int mode, int slot)
    {
        string rising = Names(SeikakuName, trait => SubKentikuSeikaku(mode, slot, trait) > 0);
        string falling = Names(SeikakuName, trait => SubKentikuSeikaku(mode, slot, trait) < 0);
        return LT("/生徒の能力は、|") + (rising, falling) switch
        {
            ("", "") => LT("特に変化が無いようです…"),
            (_, "") => rising + LT("が高くなる傾向があります。"),
            ("", _) => falling + LT("が下がってしまう傾向があるようです。"),
            _ => rising + LT("が高くなる傾向があり、") + falling + LT("が下がってしまう傾向があるようです。"),
        };
    }

    private static string Aura(int mode, int slot) => CallBillFirePer(mode, slot) switch
    {
        >= 45 => LT("/そしてオーラが非常に発生しやすいようです。"),
        >= 25 => LT("/そしてオーラが発生しやすいようです。"),
        >= 10 => LT("/そしてオーラが発生することもあるようです。"),
        _ => "",
    };

    /// <summary>Leaves the facility's combinations in SenmonList.</summary>
    private static string Spots(int facilitySlot)
    {
        SenmonListMax = 0;
        for (int combination = 0; combination < SenmonMax; combination++)
        {
            if (BillSenmon[facilitySlot][combination] > 0)
                SenmonList[SenmonListMax++] = combination;
        }

        Print($"{SenmonListMax}");
        if (SenmonListMax == 0)
            return "";
        return Speech.Text(
            "/またこの<0>は <1>個の人気スポットの指定を受けており他の場所より効果が高くなっています。",
            KentikuName[BillKentiku[facilitySlot]], SenmonListMax);
    }

    /// <summary>Other languages have a comma between all but the last two.</summary>
    private static string Names(string[] names, Func<int, bool> isMeant)
    {
        string[] meant = [.. names.Where((_, index) => isMeant(index)).Select(name => LT(name))];
        return Japanese || meant.Length < 3
            ? string.Join(LT("と"), meant)
            : string.Join(", ", meant[..^1]) + LT("と") + meant[^1];
    }
}
