namespace surface;

/// <summary>The keypad below the game view.</summary>
[Pending("the keypad")]
public class GamePad
{
    public static bool versionVisible_ = true;
}
