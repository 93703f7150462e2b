namespace form;

/// <summary>The six balloons that a drawable object can show at once, with what their index and number say.</summary>
public static class BalloonLine
{
    public const int Phrase    = 0;  // a Phrase
    public const int Trait     = 1;  // the trait; its change
    public const int Research  = 2;  // the kind of points; how many
    public const int Discovery = 3;  // the picture
    public const int Money     = 4;  // 0; the amount
    public const int Subject   = 5;  // the subject; its gain
}
