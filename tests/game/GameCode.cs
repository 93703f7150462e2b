using System.IO;
using System.Linq;
using System.Reflection.Emit;
using System.Reflection.Metadata;
using System.Reflection.PortableExecutable;

namespace Tests.game;

/// <summary>The game's assembly as it was compiled, with the files and lines that it came from.</summary>
internal sealed class GameCode : IDisposable
{
    private static readonly Dictionary<int, OperandType> Operands = typeof(OpCodes).GetFields()
        .Select(field => (OpCode)field.GetValue(null)!).ToDictionary(code => (int)(ushort)code.Value, code => code.OperandType);

    private readonly PEReader assembly_;
    private readonly MetadataReaderProvider symbols_;
    private readonly MetadataReader lines_;

    public GameCode()
    {
        assembly_ = new PEReader(File.OpenRead(typeof(form.GameForm).Assembly.Location));
        symbols_ = assembly_.ReadEmbeddedPortablePdbDebugDirectoryData(
            assembly_.ReadDebugDirectory().Single(entry => entry.Type == DebugDirectoryEntryType.EmbeddedPortablePdb));
        (Names, lines_) = (assembly_.GetMetadataReader(), symbols_.GetMetadataReader());
    }

    public MetadataReader Names { get; }

    /// <summary>The file of each method, below src/Foothill. The start values of a partial class's fields lie in several, and have
    /// none.</summary>
    public Dictionary<MethodDefinitionHandle, string> Files()
    {
        var files = new Dictionary<MethodDefinitionHandle, string>();
        foreach (MethodDefinitionHandle method in Names.MethodDefinitions)
        {
            if (FileOf(lines_.GetMethodDebugInformation(method).Document) is { } file)
                files[method] = file;
        }

        return files;
    }

    /// <summary>The statements of a method: where each begins, and the tokens of all that it names.</summary>
    public IEnumerable<(string Place, int[] Tokens)> Statements(MethodDefinitionHandle method)
    {
        SequencePoint[] points = [.. lines_.GetMethodDebugInformation(method).GetSequencePoints().Where(point => !point.IsHidden)];
        return TokensIn(method)
            .GroupBy(found => Array.FindLastIndex(points, point => point.Offset <= found.Offset), found => found.Token)
            .Where(statement => statement.Key >= 0)
            .Select(statement => ($"{FileOf(points[statement.Key].Document)}:{points[statement.Key].StartLine}", statement.ToArray()));
    }

    /// <summary>What a method names, as metadata tokens, and where in its code.</summary>
    public IEnumerable<(int Offset, int Token)> TokensIn(MethodDefinitionHandle method)
    {
        int body = Names.GetMethodDefinition(method).RelativeVirtualAddress;
        return body == 0 ? [] : TokensIn(assembly_.GetMethodBody(body).GetILReader());
    }

    public void Dispose()
    {
        symbols_.Dispose();
        assembly_.Dispose();
    }

    private string? FileOf(DocumentHandle document) => !document.IsNil
        && lines_.GetString(lines_.GetDocument(document).Name).Replace('\\', '/').Split("/src/Foothill/") is [_, var file] ? file : null;

    private static List<(int Offset, int Token)> TokensIn(BlobReader il)
    {
        var tokens = new List<(int, int)>();
        while (il.RemainingBytes > 0)
        {
            int offset = il.Offset, code = il.ReadByte();
            switch (Operands[code == 0xFE ? 0xFE00 | il.ReadByte() : code])
            {
                case OperandType.InlineField or OperandType.InlineMethod or OperandType.InlineTok or OperandType.InlineType
                    or OperandType.InlineString:
                    tokens.Add((offset, il.ReadInt32()));
                    break;
                case OperandType.InlineSwitch:
                    int cases = il.ReadInt32();
                    il.Offset += 4 * cases;
                    break;
                case OperandType.InlineI8 or OperandType.InlineR:
                    il.Offset += 8;
                    break;
                case OperandType.InlineVar:
                    il.Offset += 2;
                    break;
                case OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar:
                    il.Offset += 1;
                    break;
                case not OperandType.InlineNone:
                    il.Offset += 4;
                    break;
            }
        }

        return tokens;
    }
}
