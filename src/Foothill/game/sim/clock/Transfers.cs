namespace form;

/// <summary>Transfer students and invitations.</summary>
internal static class Transfers
{
    [Pending("transfers and invitations")]
    public static void Step()
    {
    }
}
