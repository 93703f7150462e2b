using form;

namespace main;

/// <content>Keys and forms as all screens ask for them, and care for downloaded resources.</content>
public partial class AppData
{
    public bool IsPushSoftLabel(int softlabel) => IsPushSoftLabel(softlabel, 0);

    /// <summary>Whether the soft key that shows a caption was pressed, or one of <paramref name="key"/>. Only the key asked for
    /// is used up.</summary>
    public bool IsPushSoftLabel(int softlabel, int key)
    {
        string caption = softLabels_[softlabel];
        return (canvas_.GetSoftLabelL() == caption && canvas_.CheckKeyPulse(Canvas.KEY_SOFT1))
            || (canvas_.GetSoftLabelR() == caption && canvas_.CheckKeyPulse(Canvas.KEY_SOFT2))
            || (key != 0 && canvas_.CheckKeyPulse(key));
    }

    public bool IsTopForm(FormBase formBase) => FormManager.GetInstance().GetTopForm() == formBase;

    /// <summary>Closes every menu on the stack.</summary>
    public bool RemoveAllMenuForms()
    {
        var forms = FormManager.GetInstance();
        for (int i = forms.GetFormsNum() - 1; i >= 0; i--)
        {
            if (forms.GetForm(i) is SubForm form && form.IsMenu())
                form.Pop();
        }

        return true;
    }

    /// <summary>Forgets the downloaded resources, so that they are fetched again.</summary>
    public void ResourceReDownload()
    {
        sysSave_.ints[SYSSAVEI_FLAG] &= ~SYSSAVE_FLAG_RES_DOWNLOADED;
        try
        {
            RecordStore.OpenRecordStore(RS_RESOURCE).RemoveAllRecord();
        }
        finally
        {
            SaveSystem();
        }
    }
}
