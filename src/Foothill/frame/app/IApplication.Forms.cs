namespace moriv.vanta.ui;

public abstract partial class IApplication
{
    /// <summary>The stack of forms; the program ends when it is empty.</summary>
    public virtual FormManagerBase? GetFormManager() => FormManagerBase.GetInstance();
}
