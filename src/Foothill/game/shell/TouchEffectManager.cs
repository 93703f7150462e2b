/*
 * Provides one shared manager, created when first asked for; removing a surface does nothing.
 */
namespace surface;

/// <summary>The effects that answer a touch.</summary>
[Pending("the effects")]
public class TouchEffectManager
{
    private static TouchEffectManager? instance_;

    public static TouchEffectManager GetInstance() => instance_ ??= new TouchEffectManager();

    public void RemoveSurface(SurfaceBase surface)
    {
    }
}
