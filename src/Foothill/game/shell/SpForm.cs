namespace form;

/// <summary>The support form, which sends save data to the makers.</summary>
[Pending("the support form")]
public class SpForm(Exception? error) : MyFormBase(main.AppData.FORMID_DEBUG)
{
    public SpForm() : this(null)
    {
    }

    public override string ToString() => "SpForm:" + error?.Message;

    public override bool Init() => true;

    public override bool Update() => Pop();

    public override bool Finish() => true;
}
