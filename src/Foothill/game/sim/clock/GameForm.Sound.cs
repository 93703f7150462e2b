namespace form;

/// <summary>Music and sounds of the simulation.</summary>
public partial class GameForm
{
    public static void SoundPlay(int TIndex, int TSound) => SoundPlay(TIndex, TSound, 0);

    /// <summary>(0, -1) goes back to the music of the campus, which the next tick starts. Else the wanted music is kept
    /// going, and for <paramref name="TIndex"/> 1 an effect sounds, as a jingle that holds the music when
    /// <paramref name="TMode"/> is 1 or the effect is one.</summary>
    public static void SoundPlay(int TIndex, int TSound, int TMode)
    {
        if (TIndex == 0 && TSound == Music.Campus)
        {
            SoundBGM = SoundMainBGM();
            return;
        }

        // A school that runs without the application, as in tools, is silent.
        if (apdat_ is null)
            return;
        apdat_.PlayBgm(SoundBGM);
        if (TIndex != 1)
            return;
        if (TMode == 1
            || TSound is Effect.Result or Effect.Failure or Effect.Fanfare or Effect.SchoolBell or Effect.Lesson)
            apdat_.PlayJingle(TSound + Effect.FirstSound);
        else
            apdat_.PlaySe(TSound + Effect.FirstSound);
    }

    /// <summary>The music of the campus: a livelier one from the third size rank on.</summary>
    public static int SoundMainBGM() => SchoolStar > 2 ? Music.BigSchool : Music.SmallSchool;
}
