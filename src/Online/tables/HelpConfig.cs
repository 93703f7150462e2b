using System.Diagnostics.CodeAnalysis;
using System.Linq;

namespace online;

/// <summary>The online edition's help: chapters, and topics whose ids begin with their chapter's digit.</summary>
public class HelpConfig : ConfigBase
{
    private const int None = -1;

    private readonly List<HelpObject> _helpList = [];

    public override bool Load(DataElement root)
    {
        if (!root.IsTable("Items"))
            return false;
        _helpList.AddRange(root.Children.Select(HelpObject.Load));
        return true;
    }

    /// <summary>The entries that begin a chapter.</summary>
    public List<HelpObject> GetMainHelpObjList() => _helpList.FindAll(entry => entry.MainID != None);

    /// <summary>The topics of a chapter. Only the first digit counts, so there are nine chapters at most.</summary>
    public List<HelpObject> GetSecondHelpObjList(int mainId) =>
        _helpList.FindAll(entry => entry.SecondID.ToString()[0] == mainId.ToString()[0]);

    public bool GetHelpObjByID(int secondId, [NotNullWhen(true)] out HelpObject? entry)
    {
        entry = _helpList.Find(listed => listed.SecondID == secondId);
        return entry is not null;
    }

    public sealed class HelpObject
    {
        public int MainID { get; set; }
        public int SecondID { get; set; }
        public string MainNameStr { get; set; } = "";
        public string SecondNameStr { get; set; } = "";
        public string Description { get; set; } = "";

        public static HelpObject Load(DataElement row) => new()
        {
            MainID = row.Number("ID_main", None),
            SecondID = row.Number("ID_second", None),
            MainNameStr = row.Text("Main_Name"),
            SecondNameStr = row.Text("Second_Name"),
            Description = row.Text("Description"),
        };
    }
}
