namespace moriv.vanta.ui;

/// <content>Saving a tree whose byte blocks the game packs: at once, or on a thread of its own while the game goes on.</content>
public abstract partial class SaveRecorder
{
    private const int FormPauseMillis = 100;

    /// <summary>Guards the decision between ending the thread and starting again, so that no request falls in between.</summary>
    private readonly object asLock_ = new();

    private AutoSave? asSave_;
    private volatile bool asRedo_;
    private volatile bool asCancel_;
    private volatile JThread? asThread_;
    private volatile List<FormBase> asForms_ = [];
    private volatile bool asCheckSaveForm_;

    public delegate void PreSaveMethod();

    public delegate void PrePackMethod();

    /// <summary>Gives the content of a byte block. An automatic save calls it on its own thread, so it only reads.</summary>
    public delegate byte[]? PackMethod(int id);

    public delegate void PostPackMethod(byte[]?[] data);

    /// <summary>Stores the serialised tree.</summary>
    public delegate void PostSaveMethod(byte[] save);

    private sealed record AutoSave(PropertyBase Property, PackMethod Pack, PreSaveMethod? PreSave, PostSaveMethod? PostSave,
        PrePackMethod? PrePack, PostPackMethod? PostPack, bool Log);

    /// <summary>Whether an automatic save is gathering data of the form on screen.</summary>
    public bool IsAutoSaving() => asThread_ is not null && asCheckSaveForm_ && CheckSaveForm();

    /// <summary>Stops a running automatic save and waits for its end.</summary>
    public void CancelAutoSave()
    {
        if (asThread_ is null)
            return;
        asCancel_ = true;
        IApplication.GetCurrentApp().Wait(() => asThread_ is null, 1, 0);
        asCancel_ = false;
    }

    /// <summary>Packs the blocks of a tree and hands over its bytes. By hand it happens at once, and the tree keeps its blocks.
    /// An automatic save works in the background; one requested while another runs makes that one start again.</summary>
    protected void SaveGame(bool auto, PropertyBase property, PackMethod packMethod, PreSaveMethod? preSaveMethod,
        PostSaveMethod? postSaveMethod, PrePackMethod? prePackMethod, PostPackMethod? postPackMethod, bool log)
    {
        if (!auto || IApplication.GetCurrentApp().IsTermination())
        {
            CancelAutoSave();
            SaveNow(property, packMethod, preSaveMethod, postSaveMethod, prePackMethod, postPackMethod);
            return;
        }

        asForms_ = ActiveForms();
        lock (asLock_)
        {
            if (asThread_ is not null)
            {
                asRedo_ = true;
                return;
            }

            asSave_ = new AutoSave(property, packMethod, preSaveMethod, postSaveMethod, prePackMethod, postPackMethod, log);
            asRedo_ = false;
            asThread_ = new JThread(AutoSaveRun);
            asThread_.Start();
        }
    }

    private static void SaveNow(PropertyBase property, PackMethod pack, PreSaveMethod? preSave, PostSaveMethod? postSave,
        PrePackMethod? prePack, PostPackMethod? postPack)
    {
        byte[]?[] kept = [.. property.bins];
        preSave?.Invoke();
        prePack?.Invoke();
        for (int id = 0; id < property.bins.Length; id++)
            property.bins[id] = pack(id);
        postPack?.Invoke(property.bins);
        postSave?.Invoke(property.ToByteArray());
        kept.CopyTo(property.bins, 0);
    }

    private void AutoSaveRun()
    {
        AutoSave save = asSave_!;
        do
        {
            try
            {
                Attempt(save);
            }
            catch (Exception e)
            {
                Log.Error(e);
                if (save.Log)
                    MorivPlugin.ShowToast(e.ToString(), 0);
            }
        }
        while (!TryEnd());
    }

    private bool TryEnd()
    {
        lock (asLock_)
        {
            if (asRedo_ && !asCancel_)
                return false;
            asThread_ = null;
            return true;
        }
    }

    private void Attempt(AutoSave save)
    {
        asRedo_ = false;
        asCheckSaveForm_ = true;
        long begin = JSystem.CurrentTimeMillis();
        save.PreSave?.Invoke();
        asRedo_ = false;
        if (asCancel_)
            return;

        long packBegin = JSystem.CurrentTimeMillis();
        var snapshot = new SaveSnapshot(save.Property, save.Pack, save.PrePack, save.PostPack, new FrameGate(this));
        Property? tree = snapshot.Take();
        long packTime = JSystem.CurrentTimeMillis() - packBegin;
        if (!CheckSaveForm() || IsBreak() || tree is null)
            return;

        asCheckSaveForm_ = false;
        save.PostSave?.Invoke(tree.ToByteArray());
        if (!IsBreak() && save.Log)
            MorivPlugin.ShowToast(snapshot.Report(packTime, JSystem.CurrentTimeMillis() - begin), 0);
    }

    private bool IsBreak() => asCancel_ || asRedo_;

    private static List<FormBase> ActiveForms()
    {
        var forms = new List<FormBase>();
        FormManagerBase manager = IApplication.GetCurrentApp().GetFormManager()!;
        for (int i = 0; i < manager.GetFormsNum(); i++)
        {
            FormBase form = manager.GetForm(i);
            if (form.GetProcessMode() is not (FormManagerBase.MODE_INIT or FormManagerBase.MODE_FINISH))
                forms.Add(form);
        }

        return forms;
    }

    /// <summary>Whether one of the forms that asked for the save is still on top.</summary>
    private bool CheckSaveForm() =>
        IApplication.GetCurrentApp().GetFormManager()?.GetTopForm() is { } top && asForms_.Contains(top);

    private void WaitSaveForm()
    {
        while (!asCancel_ && !CheckSaveForm())
        {
            if (IApplication.GetCurrentApp().GetFormManager()!.GetFormsNum() < 2)
                throw new InvalidOperationException("serialize failure (changed form)");
            JThread.Sleep(FormPauseMillis);
        }
    }

    /// <summary>The frame as a snapshot meets it.</summary>
    private sealed class FrameGate(SaveRecorder recorder) : IFrameGate
    {
        private readonly FormManagerBase manager_ = IApplication.GetCurrentApp().GetFormManager()!;

        public bool IsBreak => recorder.IsBreak();

        public long UpdateStartTime => manager_.GetUpdateStartTime();

        public bool WaitForUpdate()
        {
            if (!manager_.WaitLateUpdate())
                return false;
            recorder.WaitSaveForm();
            return true;
        }

        public void Hold() => manager_.LockUpdate();

        public long Release() => manager_.UnlockUpdate();
    }
}
