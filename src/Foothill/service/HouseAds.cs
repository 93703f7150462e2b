namespace moriv.vanta.system;

/// <summary>The banner for the makers' other games.</summary>
[Pending("the banner")]
public class CmBanner
{
    public bool load(string url) => true;

    public Image? GetImage() => null;

    public void Send()
    {
    }
}

/// <summary>The icons of the makers' other games.</summary>
[Pending("the icons")]
public class CmIcon
{
    public bool Load(string url) => true;

    public void Send()
    {
    }

    public void Shuffle()
    {
    }
}
