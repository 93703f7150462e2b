namespace surface;

/// <summary>The running touch effects. Effects that are over are kept and used again.</summary>
public class TouchEffectManager
{
    private static TouchEffectManager? instance_;

    /// <summary>In drawing order.</summary>
    private readonly FastVector<TouchEffect> effects = new();

    /// <summary>Every effect ever made.</summary>
    private readonly FastVector<TouchEffect> effectsBuffer_ = new();

    public static TouchEffectManager GetInstance() => instance_ ??= new TouchEffectManager();

    /// <summary>Lets the next program of this process start anew. The kept effects know the surfaces of this one.</summary>
    internal static void Forget() => instance_ = null;

    public TouchEffect AddEffect(SurfaceBase surface, int id, float x, float y, TouchComponent? component) =>
        AddEffect(surface, id, x, y, component, null);

    /// <summary>Starts an effect, which the caller may then give a speed.</summary>
    public TouchEffect AddEffect(SurfaceBase surface, int id, float x, float y, TouchComponent? component, object? arg)
    {
        TouchEffect effect = TakeFree();
        effect.Init(surface, id, x, y, component, arg);
        Add(effect);
        return effect;
    }

    public void Add(TouchEffect effect) => effects.AddElement(effect);

    public void RemoveEffect(int index) => effects.RemoveElementAt(index);

    public void RemoveEffect(TouchEffect effect) => effects.RemoveElement(effect);

    /// <summary>Nothing calls this, nor the two for a component: effects end by themselves or with their surface.</summary>
    public void RemoveId(int id)
    {
        for (int i = effects.Size() - 1; i >= 0; i--)
        {
            if (effects.ElementAt(i).id_ == id)
                RemoveEffect(i);
        }
    }

    public void RemoveSurface(SurfaceBase surface)
    {
        for (int i = effects.Size() - 1; i >= 0; i--)
        {
            if (effects.ElementAt(i).surface_ == surface)
                RemoveEffect(i);
        }
    }

    public void RemoveComponentId(SurfaceBase surface, int componentId)
    {
        for (int i = effects.Size() - 1; i >= 0; i--)
        {
            TouchEffect effect = effects.ElementAt(i);
            if (effect.surface_ == surface && TouchComponent.GetId(effect.key_) == componentId)
                RemoveEffect(i);
        }
    }

    public void RemoveComponentKey(SurfaceBase surface, long componentKey)
    {
        for (int i = effects.Size() - 1; i >= 0; i--)
        {
            TouchEffect effect = effects.ElementAt(i);
            if (effect.surface_ == surface && effect.key_ == componentKey)
                RemoveEffect(i);
        }
    }

    public void Clear() => effects.RemoveAllElementsKeep();

    /// <summary>Draws them all; one that fails does not keep the others from showing.</summary>
    public void Draw(Graphics g)
    {
        for (int i = 0; i < effects.Size(); i++)
        {
            try
            {
                effects.ElementAt(i).Draw(g);
            }
            catch (Exception error)
            {
                Log.Error("TouchEffect", error);
            }
        }
    }

    /// <summary>Moves them on and lets those go that are over.</summary>
    public void Frame()
    {
        for (int i = effects.Size() - 1; i >= 0; i--)
        {
            if (effects.ElementAt(i).Frame())
                RemoveEffect(i);
        }
    }

    private TouchEffect TakeFree()
    {
        for (int i = 0; i < effectsBuffer_.Size(); i++)
        {
            if (!effects.Contains(effectsBuffer_.ElementAt(i)))
                return effectsBuffer_.ElementAt(i);
        }

        var effect = new TouchEffect();
        effectsBuffer_.AddElement(effect);
        return effect;
    }
}
