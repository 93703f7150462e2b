/*
 * Turns the children of an "Items" document into rows through VIPItem.Load, and finds a level by
 * searching them from the end.
 */
using System.Linq;

namespace online;

/// <summary>Title and description of each patron's level.</summary>
public class VIPDescriptionConfig : ConfigBase
{
    private readonly List<VIPItem> _vipDescriptionlist = [];

    public override bool Load(DataElement root)
    {
        if (!root.IsTable("Items"))
            return false;
        // Rows are appended whatever their tag, so a later document wins for the levels that it
        // repeats.
        _vipDescriptionlist.AddRange(root.Children.Select(VIPItem.Load));
        return true;
    }

    /// <summary>The last row of the level.</summary>
    public VIPItem? GetVIPItemByVIPLevel(int level) => _vipDescriptionlist.FindLast(item => item._vipLevel == level);

    public sealed record VIPItem(int _vipLevel, string _vipDescription, string _vipTitle)
    {
        /// <summary>
        /// An unreadable level becomes -1, and the row is still kept.
        /// </summary>
        public static VIPItem Load(DataElement row) =>
            new(row.Number("VIP_Level", -1), row.Text("VIP_Description"), row.Text("VIP_Title"));
    }
}
