namespace online;

/// <summary>The music and the sounds that belong to each scene.</summary>
public class SoundConfig : ConfigBase
{
    private const float FullVolume = 100;

    private readonly Dictionary<string, SceneMusicElement> _mSceneMusicElement = [];

    /// <summary>A scene without a name, or with that of an earlier one, fails with <see cref="ArgumentException"/>.</summary>
    public override bool Load(DataElement root)
    {
        if (!root.IsTable("Sounds"))
            return false;
        foreach (DataElement row in root.Children)
        {
            if (row.Tag is "LoadingMusic" or "SceneMusic" && LoadSceneMusicElement(row, out SceneMusicElement scene))
                _mSceneMusicElement.Add(scene.sceneName ?? throw new ArgumentException("A scene has no name."), scene);
        }

        return true;
    }

    public SceneMusicElement? GetSceneMusicElement(string sceneName) => _mSceneMusicElement.GetValueOrDefault(sceneName);

    /// <summary>Any element makes a row.</summary>
    public bool LoadSceneMusicElement(DataElement row, out SceneMusicElement scene)
    {
        scene = new SceneMusicElement(row.Attribute("Name"), [], []);
        foreach (DataElement child in row.Children)
        {
            if (child.Tag is "Music" or "SoundEffect" && LoadMusicElement(child, out MusicElement sound))
                (child.Tag == "Music" ? scene.usableMusicList : scene.usableSoundEffectList).Add(sound);
        }

        return true;
    }

    /// <summary>Any element makes a row. Missing numbers are 0; a volume that is there but unreadable is the full one.</summary>
    public bool LoadMusicElement(DataElement row, out MusicElement sound)
    {
        sound = new MusicElement(row.Attribute("Name"),
            Read("StartDelayTime", 0), Read("DelayTime", 0), Read("Volume", FullVolume));
        return true;

        float Read(string name, float unreadable) => row.Attribute(name) is { } text ? StrParser.ParseFloat(text, unreadable) : 0;
    }

    public sealed record SceneMusicElement(
        string? sceneName, List<MusicElement> usableMusicList, List<MusicElement> usableSoundEffectList);

    public sealed record MusicElement(string? name, float startDelay, float delay, float volume);
}
