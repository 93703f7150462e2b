using System.Globalization;

namespace form;

/// <summary>The maps as they lie in the packaged data. A layout has three sections, ended by "_", for what occupies the cells,
/// their tiles and their heights: the size, then pairs of a value and the number of cells in a row that have it.</summary>
public partial class GameForm
{
    internal static void ReadLayout(int map)
    {
        byte[] data = AssetReader.Files.Load($"maps/{map}.txt") ?? AssetReader.Files.Load("maps/blank.txt")
            ?? throw new System.IO.FileNotFoundException($"the layout of map {map} is missing");
        ReadLayout(System.Text.Encoding.ASCII.GetString(data));
    }

    internal static void ReadLayout(string layout)
    {
        string[] sections = Split(layout, "_");
        ReadSection(sections[0], (x, y, value) => MapIndex[x][y] = (sbyte)value);
        ReadSection(sections[1], (x, y, value) => MapData[x][y] = (short)value);
        ReadSection(sections[2], (x, y, value) => MapTakasa[x][y] = (sbyte)value);
    }

    private static void ReadSection(string section, Action<int, int, int> set)
    {
        int[] numbers = Array.ConvertAll(Split(section, ","), text => int.Parse(text, CultureInfo.InvariantCulture));
        (MapMaxX, MapMaxY) = (numbers[0], numbers[1]);
        int cell = 0;
        for (int i = 2; i < numbers.Length; i += 2)
        {
            for (int count = numbers[i + 1]; count > 0; count--, cell++)
                set(cell % MapMaxX, cell / MapMaxX, numbers[i]);
        }
    }
}
