namespace online;

/// <summary>Substitutions for the texts of saves that come from elsewhere, in the order in which they are applied.</summary>
#pragma warning disable CS8981 // The class is named like its file among the resources.
public class changegaoji : ConfigBase
#pragma warning restore CS8981
{
    /// <summary>The rows by their numbers, from 1 on.</summary>
    public OrderedDictionary<int, changegaojiObject> _mTaskObjectDic { get; } = [];

    /// <summary>Tags mean nothing here.</summary>
    public override bool Load(DataElement root)
    {
        foreach (DataElement row in root.Children)
            _mTaskObjectDic.Add(_mTaskObjectDic.Count + 1, new changegaojiObject(row.Text("from"), row.Text("to")));
        return root.Children.Count > 0;
    }

    public sealed record changegaojiObject(string from, string to);
}
