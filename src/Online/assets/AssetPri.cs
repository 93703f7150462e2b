using System.IO;
using System.Linq;
using online;

namespace ResAssetBundle;

/// <summary>Decides in which order packages are fetched: each player level has its packages, and each kind of network a policy,
/// whose rules name levels one after the other.</summary>
public class AssetPri
{
    private const int TopLevel = 100;

    private readonly Dictionary<int, List<string>> _packageDict = [];
    private readonly Dictionary<string, Policy> _policyDict = [];
    private LinkedList<Dictionary<int, List<string>>> _linkedList = new();
    private int _currentLevel, _currentNetWork;

    public static List<string> listCopy(List<string> files) => [.. files];

    /// <summary>Reads as far as the first element that is out of place; an empty one fails. What came before stays, and later
    /// entries replace earlier ones.</summary>
    public void Load(DataElement root)
    {
        if (root.Tag != "Packages")
            return;
        foreach (DataElement group in root.Children.TakeWhile(child => child.Tag is "Policys" or "Package"))
        {
            if (group.Children.Count == 0)
                throw new InvalidDataException($"An element {group.Tag} is empty.");
            if (group.Tag == "Policys")
            {
                foreach (Policy policy in group.Children.Select(ReadPolicy))
                    _policyDict[policy.PlayerType] = policy;
            }
            else if (group.Children.All(child => child.Tag == "Asset"))
                _packageDict[group.Number("Level")] = [.. group.Children.Select(asset => asset.Text("FileName"))];
            else
                return;
        }
    }

    /// <summary>The levels to fetch, each as a table of one entry with its files; a level may come more than once. Fails when
    /// the policy, or a level that it names, is not listed.</summary>
    /// <param name="previous">The answer when level and network are those of the last call.</param>
    public LinkedList<Dictionary<int, List<string>>> GetAssetsInLevelAndNetwork(
        int level, int network, LinkedList<Dictionary<int, List<string>>> previous)
    {
        if ((level, network) == (_currentLevel, _currentNetWork))
            return previous;
        (_linkedList, _currentLevel, _currentNetWork) = (new(), level, network);
        Policy policy = _policyDict[network is 0 or 1 ? network.ToString() : ""];
        Action<Policy>[] rules = [policyRule1, policyRule2, policyRule3, policyRule4, policyRule5];
        foreach (int rule in policy.PolicyCollections)
            rules.ElementAtOrDefault(rule - 1)?.Invoke(policy);
        return _linkedList;
    }

    /// <summary>Nothing is fetched ahead.</summary>
    public void policyRule1(Policy policy)
    {
    }

    /// <summary>The player's level.</summary>
    public void policyRule2(Policy policy) => Append(_currentLevel);

    /// <summary>The lowest levels, upwards.</summary>
    public void policyRule3(Policy policy)
    {
        for (int level = 1; level <= policy.Policy3Num; level++)
            Append(level);
    }

    /// <summary>The highest levels, downwards.</summary>
    public void policyRule4(Policy policy)
    {
        for (int i = 0; i < policy.Policy4Num; i++)
            Append(TopLevel - i);
    }

    /// <summary>The levels around the player's; an odd number takes one from the lower side.</summary>
    public void policyRule5(Policy policy)
    {
        (int half, int odd) = Math.DivRem(policy.Policy5Num, 2);
        for (int away = odd - half; away <= half; away++)
        {
            if (away != 0)
                Append(_currentLevel + away);
        }
    }

    private void Append(int level) =>
        _linkedList.AddLast(new Dictionary<int, List<string>> { [level] = listCopy(_packageDict[level]) });

    private static Policy ReadPolicy(DataElement row) => new(row.Text("PlayerType"),
        Array.ConvertAll(row.Text("PolicyCollection").Split('#'), rule => StrParser.ParseDecInt(rule, 0)),
        row.Number("Policy3Num"), row.Number("Policy4Num"), row.Number("Policy5Num"));

    /// <param name="PlayerType">The kind of network that it is for: "0", "1", or empty for any other.</param>
    /// <param name="PolicyCollections">Numbers of its rules, in order.</param>
    public sealed record Policy(string PlayerType, int[] PolicyCollections, int Policy3Num, int Policy4Num, int Policy5Num);
}
