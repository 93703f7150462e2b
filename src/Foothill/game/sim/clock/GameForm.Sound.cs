namespace form;

/// <summary>Music and sounds of the simulation.</summary>
public partial class GameForm
{
    private const int FirstEffect = 11;

    public static void SoundPlay(int TIndex, int TSound) => SoundPlay(TIndex, TSound, 0);

    /// <summary>(0, -1) goes back to the music of the campus, which the next tick starts. Else the wanted music is kept
    /// going, and for <paramref name="TIndex"/> 1 an effect sounds, as a jingle that holds the music when
    /// <paramref name="TMode"/> is 1 or the effect is one.</summary>
    public static void SoundPlay(int TIndex, int TSound, int TMode)
    {
        if (TIndex == 0 && TSound == -1)
        {
            SoundBGM = SoundMainBGM();
            return;
        }

        apdat_.PlayBgm(SoundBGM);
        if (TIndex != 1)
            return;
        if (TMode == 1 || TSound is 1 or 2 or 6 or 7 or 15)
            apdat_.PlayJingle(TSound + FirstEffect);
        else
            apdat_.PlaySe(TSound + FirstEffect);
    }

    /// <summary>The music of the campus: a livelier one from the third size rank on.</summary>
    public static int SoundMainBGM() => SchoolStar > 2 ? 0 : 8;
}
