namespace form;

/// <summary>The pictures of events and scenes (EventGraphic, SceneGraph) that rules name.</summary>
public static class EventPicture
{
    public const int GoodNews  = 0;
    public const int BadNews   = 1;
    public const int Reception = 2;
    public const int Gate      = 3;
    public const int Summer    = 5;
    public const int Winter    = 6;
    public const int Stage     = 11;
    public const int Hallway   = 14;
    public const int Yard      = 15;
    public const int Classroom = 17;
    public const int School    = 18;
}
