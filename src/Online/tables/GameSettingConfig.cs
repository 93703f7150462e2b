using System.Diagnostics.CodeAnalysis;
using System.Linq;

namespace online;

/// <summary>A row of the game's settings: up to nine values, whose meaning its description gives.</summary>
public sealed record GameSettingData(int _ID, string _value1, string _value2, string _value3, string _value4, string _value5,
    string _value6, string _value7, string _value8, string _value9, string _desc);

/// <summary>Figures of the online game that can change without a new program.</summary>
public class GameSettingConfig : ConfigBase
{
    private const int ConvoyCoins = 10000031, ConvoyHonor = 10000032;

    private readonly Dictionary<int, GameSettingData> _dictGameSetting = [];

    /// <summary>Of two rows with the same id the last holds.</summary>
    public override bool Load(DataElement root)
    {
        if (!root.IsTable("Configs"))
            return false;
        foreach (DataElement row in root.Children)
        {
            var data = new GameSettingData(row.Number("ID"),
                Value(1), Value(2), Value(3), Value(4), Value(5), Value(6), Value(7), Value(8), Value(9), row.Text("Desc"));
            _dictGameSetting[data._ID] = data;

            string Value(int number) => row.Text("Value" + number);
        }

        return true;
    }

    public bool GetSettingConfig(int id, [NotNullWhen(true)] out GameSettingData? data) =>
        _dictGameSetting.TryGetValue(id, out data);

    /// <inheritdoc cref="FiveNumbers"/>
    public List<int> GetConvoyCoinList() => FiveNumbers(ConvoyCoins);

    /// <inheritdoc cref="FiveNumbers"/>
    public List<int> GetConvoyHonorList() => FiveNumbers(ConvoyHonor);

    /// <summary>The first five values of the row, which must be numbers; none without the row.</summary>
    private List<int> FiveNumbers(int id) => GetSettingConfig(id, out GameSettingData? row)
        ? [.. new[] { row._value1, row._value2, row._value3, row._value4, row._value5 }.Select(value => int.Parse(value))]
        : [];
}
