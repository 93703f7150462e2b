using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Title;

/// <summary>The makers' name, lettered to fill its two places exactly.</summary>
public static class MakersName
{
    /// <summary>50 by 7 pixels. Every upright stroke is two pixels thick: the keypad is enlarged by no whole number.</summary>
    public static Canvas Narrow(Colour colour) => Write("""
        xxxx. xxxx. .xxx. xx..xx xxxx xx...xx xxxx xx. xx.
        xx.xx xx.xx xx.xx xxx.xx xxxx xx...xx xx.. xx. xx.
        xx.xx xx.xx xx.xx xxx.xx .xx. xx...xx xx.. xx. xx.
        xxxx. xxxx. xx.xx xx.xxx .xx. xx.x.xx xxx. xx. xx.
        xx.xx xx.xx xxxxx xx.xxx .xx. xx.x.xx xx.. xx. xx.
        xx.xx xx.xx xx.xx xx..xx .xx. xxxxxxx xx.. xx. xx.
        xxxx. xx.xx xx.xx xx..xx .xx. .xx.xx. xxxx xxx xxx
        """, ".", colour);

    /// <summary>82 by 7 pixels: the length of the start screen's bar.</summary>
    public static Canvas Wide(Colour colour) => Write("""
        xxxxxx. xxxxxx. ..xxxx.. xxx...xx xxxxxxxx xx......xx xxxxxx xx.... xx....
        xx...xx xx...xx .xx..xx. xxxx..xx ...xx... xx..xx..xx xx.... xx.... xx....
        xx...xx xx...xx xx....xx xx.xx.xx ...xx... xx..xx..xx xx.... xx.... xx....
        xxxxxx. xxxxxx. xx....xx xx.xx.xx ...xx... xx.xxxx.xx xxxxx. xx.... xx....
        xx...xx xx.xx.. xxxxxxxx xx..xxxx ...xx... xxxx..xxxx xx.... xx.... xx....
        xx...xx xx..xx. xx....xx xx...xxx ...xx... xxx....xxx xx.... xx.... xx....
        xxxxxx. xx...xx xx....xx xx....xx ...xx... xx......xx xxxxxx xxxxxx xxxxxx
        """, "..", colour);

    private static Canvas Write(string rows, string gap, Colour colour) =>
        Pattern.Draw(rows.Replace(" ", gap, StringComparison.Ordinal), "x=" + Name(colour));
}
