using System.IO;
using System.Xml;

namespace online;

/// <summary>An XML element as the data tables see it: a tag, attributes and child elements, but no text and no comments.
/// </summary>
public sealed class DataElement
{
    /// <summary>Tables can come from the web: a document type could name files, or expand without end.</summary>
    private static readonly XmlReaderSettings Safe = new() { DtdProcessing = DtdProcessing.Prohibit, XmlResolver = null };

    private readonly Dictionary<string, string> attributes_ = [];
    private readonly List<DataElement> children_ = [];

    private DataElement(string tag) => Tag = tag;

    public string Tag { get; }

    public IReadOnlyList<DataElement> Children => children_;

    /// <summary>The root of a document; fails with <see cref="XmlException"/> unless all of it is well-formed.</summary>
    public static DataElement Parse(string xml)
    {
        using var reader = XmlReader.Create(new StringReader(xml.TrimStart('\uFEFF')), Safe);
        // The latest element of each depth.
        var open = new List<DataElement>();
        while (reader.Read())
        {
            if (reader.NodeType != XmlNodeType.Element)
                continue;
            var element = new DataElement(reader.Name);
            open.RemoveRange(reader.Depth, open.Count - reader.Depth);
            if (open.Count > 0)
                open[^1].children_.Add(element);
            open.Add(element);
            while (reader.MoveToNextAttribute())
                element.attributes_[reader.Name] = reader.Value;
        }

        return open[0];
    }

    /// <summary>Whether it has this tag and at least one child.</summary>
    public bool IsTable(string tag) => Tag == tag && children_.Count > 0;

    public string? Attribute(string name) => attributes_.GetValueOrDefault(name);

    /// <summary>An attribute; empty when it is missing.</summary>
    public string Text(string name) => Attribute(name) ?? "";

    /// <summary>An attribute; the fallback when it is missing or no decimal number.</summary>
    public int Number(string name, int fallback = 0) => StrParser.ParseDecInt(Attribute(name), fallback);
}
