/*
 * Gives all forms one place to ask for music, effects and jingles; the three methods do nothing
 * when called.
 */
namespace main;

/// <summary>The application data that all forms share.</summary>
[Pending("everything but the names of the sound routines")]
public partial class AppData
{
    [Pending("music")]
    public void PlayBgm(int bgm) { }

    [Pending("sound effects")]
    public void PlaySe(int se) { }

    [Pending("sound effects that hold the music")]
    public void PlayJingle(int jingle) { }
}
