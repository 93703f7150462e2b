/*
 * Takes the calls to start, finish and write mail without acting on them.
 */
namespace native;

[Pending("the device bridge")]
public static class AppPlugin
{
    public static void Init(int language, bool log) { }
    public static void Finish() { }
    public static void LaunchMailer(string subject, string text) { }
}
