/*
 * Adds the server side to AppData; the error text comes straight from Http.
 */
namespace main;

/// <content>Requests to the makers' servers.</content>
[Pending("everything but the error text")]
public partial class AppData
{
    public string GetHttpErrorText() => Http.GetErrorText();

    public byte[] PhpDlFile2(string? dir, string file) => throw new NotImplementedException();
}
