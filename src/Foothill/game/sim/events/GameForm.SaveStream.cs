namespace form;

/// <summary>The running game as a stream of bytes, in one fixed order.</summary>
public partial class GameForm
{
    [Pending("the game stream")]
    public static void Serialize(OutputStream stream)
    {
    }

    [Pending("the game stream")]
    public static void Deserialize(InputStream stream)
    {
    }
}
