namespace form;

/// <summary>The developer's figures over the screen.</summary>
[Pending("the overlay")]
public static class PrintForm
{
    public static int updateMSec_, drawMSec_;
}
