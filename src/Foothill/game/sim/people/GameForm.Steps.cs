namespace form;

/// <summary>Small operations on people that all the rules of walking share.</summary>
public partial class GameForm
{
    [Pending("the way home")]
    public static void BackToHome(int t) => throw new NotImplementedException();

    [Pending("the queues")]
    public static void CallHumanNarabuUp(int THumanIndex) => throw new NotImplementedException();

    [Pending("directions")]
    public static int Atan2(int tx1, int ty1, int tx2, int ty2) => throw new NotImplementedException();

    [Pending("friends")]
    public static void CheckFriend() => throw new NotImplementedException();

    [Pending("distances")]
    public static int SubWalkLong(int THumanIndex) => 8;

    [Pending("distances")]
    public static int Distan(int tx1, int ty1, int tx2, int ty2) => throw new NotImplementedException();

    [Pending("distances")]
    public static int MyISqrt(int x) => throw new NotImplementedException();

    [Pending("distances")]
    public static int BalloonDistan(int tx1, int ty1, int tx2, int ty2) => throw new NotImplementedException();
}
