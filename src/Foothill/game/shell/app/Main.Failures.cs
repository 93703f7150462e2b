using System.Text;
using form;

namespace main;

/// <content>What happens after a frame has failed: the player reads about it, and the game ends with everything saved as it
/// was.</content>
public partial class Main
{
    private const int ErrorLogLength = 1024;

    /// <summary>The game ends, or has ended, because of a failure.</summary>
    public bool HasFailed { get; internal set; }

    private void EndWithoutPermission(NotPermitException error)
    {
        HasFailed = true;
        Log.Error(error);
        Dialog.Ask(Dialog.DIALOG_INFO, "確認", MyFormBase.LT("起動できません。") + "<br>" + error.DisplayMessage);
        EndForms();
    }

    private void EndAfter(Exception error)
    {
        HasFailed = true;
        AppData.GetInstance().frmGame_.GiveUpSchool();
        Engine.EngineLog.Error(error.ToString());
        KeepInErrorLog(error);
        Dialog.Ask(Dialog.DIALOG_INFO, "ｴﾗｰ", MyFormBase.LT("エラーが発生しました。") + (Config.DEBUG ? "\n" + error : ""));

        bool wantsSupport = (Canvas.GetInstance().GetKeypadState() & Canvas.KEY_POUND) != 0;
        FormManager.GetInstance().RemoveAllForms();
        if (wantsSupport)
            FormManager.GetInstance().Push(new SpForm(error));
        EndWhenEmpty();
    }

    /// <summary>Adds the failure and the open forms to the system record's error log, which the support form sends. Before a
    /// game is loaded there is nothing that the log could explain.</summary>
    private static void KeepInErrorLog(Exception error)
    {
        var data = AppData.GetInstance();
        if (data.save_ is null)
            return;

        var forms = FormManager.GetInstance();
        var log = new StringBuilder($"{data.sysSave_.strs[AppData.SYSSAVES_ERROR]}{error}:");
        for (int i = 0; i < forms.GetFormsNum(); i++)
            log.Append(forms.GetForm(i)).Append('\n');
        log.Remove(0, Math.Max(0, log.Length - ErrorLogLength));
        data.sysSave_.strs[AppData.SYSSAVES_ERROR] = log.ToString();
        data.TrySaveSystem();
    }

    private void EndForms()
    {
        FormManager.GetInstance().RemoveAllForms();
        EndWhenEmpty();
    }

    private void EndWhenEmpty()
    {
        if (FormManager.GetInstance().GetFormsNum() == 0)
            Terminate();
    }
}
