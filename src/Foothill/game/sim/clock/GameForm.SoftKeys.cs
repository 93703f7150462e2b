namespace form;

/// <summary>The captions of the soft keys, and the memory of where each window's cursor stood.</summary>
public partial class GameForm
{
    /// <summary>Chooses the two captions by what the keys do at the moment.</summary>
    public static void SoftKeyChange() => (SoftLabelTemp1, SoftLabelTemp2) = SoftKeys.Choose();

    /// <summary>Shows the captions that a state of the form starts with; a state without any leaves them.</summary>
    public void SetStateSoftLabel(int state)
    {
        if (state >= 0 && state < softLabels_.Length)
            SetSoftLabel(softLabels_[state][0], softLabels_[state][1]);
    }

    /// <summary>Remembers a window's cursors and page before another one opens over it.</summary>
    public static void SaveForm(int TModeForm)
    {
        FormBackX[TModeForm] = FormX;
        FormBackY[TModeForm] = FormY;
        StatusBackX[TModeForm] = StatusX;
        StatusBackY[TModeForm] = StatusY;
        FormPageBack[TModeForm] = FormPageNow;
    }

    /// <summary>Brings them back.</summary>
    public static void LoadForm(int TModeForm)
    {
        FormX = FormBackX[TModeForm];
        FormY = FormBackY[TModeForm];
        StatusX = StatusBackX[TModeForm];
        StatusY = StatusBackY[TModeForm];
        FormPageNow = FormPageBack[TModeForm];
    }
}
