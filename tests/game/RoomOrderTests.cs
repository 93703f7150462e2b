using System.IO;
using System.Linq;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using Xunit;

namespace Tests.game;

/// <summary>The order of the game's rooms, which lie in one assembly because its forms are partial classes: whatever a room calls
/// in one further up stands in a list that may only shrink.</summary>
public sealed class RoomOrderTests
{
    /// <summary>From the cellar up.</summary>
    private static readonly string[] Rooms = ["game/sim/", "game/view/", "game/shell/", "game/windows/", "service/"];

    [Fact]
    public void NoRoomCallsOneAboveItAnew()
    {
        string list = Path.Combine(AppContext.BaseDirectory, "upward-calls.txt");
        string[] known = File.ReadAllLines(list), found = FindUpwardCalls();
        Assert.True(found.Length > 0);
        Assert.True(found.Except(known).ToArray() is [], "New calls against the order of rooms (docs/architecture.md):\n"
            + string.Join('\n', found.Except(known)) + "\nLet the room above ask, or leave it a value: a rule opens a window by its number in ModeForm.");
        Assert.True(known.Except(found).ToArray() is [], "These calls are gone. Take them out of upward-calls.txt:\n"
            + string.Join('\n', known.Except(found)));
    }

    /// <summary>Each as "file: type", or "file: type.member" for a type with parts in several rooms.</summary>
    private static string[] FindUpwardCalls()
    {
        using var game = new GameCode();
        MetadataReader code = game.Names;
        Dictionary<MethodDefinitionHandle, string> files = game.Files();
        ILookup<TypeDefinitionHandle, int> floors = files.ToLookup(
            entry => code.GetMethodDefinition(entry.Key).GetDeclaringType(), entry => Floor(entry.Value));

        var calls = new SortedSet<string>(StringComparer.Ordinal);
        foreach ((MethodDefinitionHandle method, string file) in files)
        {
            foreach ((_, int used) in game.TokensIn(method))
            {
                if (Find(code, MetadataTokens.Handle(used)) is not var (type, name, target) || !floors[type].Any()
                    || Bases(code, code.GetMethodDefinition(method).GetDeclaringType()).Contains(type))
                    continue;
                int floor = files.TryGetValue(target, out string? home) ? Floor(home) : floors[type].Min();
                if (floor <= Floor(file))
                    continue;
                string typeName = code.GetString(code.GetTypeDefinition(type).Name);
                calls.Add($"{file}: {typeName}" + (floors[type].Distinct().Count() > 1 ? "." + name : ""));
            }
        }

        return [.. calls];
    }

    private static int Floor(string file) => Array.FindIndex(Rooms, room => file.StartsWith(room, StringComparison.Ordinal));

    /// <summary>The classes below a class, or below the one that it stands in: whatever room they are in, it inherits them.</summary>
    private static IEnumerable<EntityHandle> Bases(MetadataReader code, TypeDefinitionHandle type)
    {
        while (code.GetTypeDefinition(type).GetDeclaringType() is { IsNil: false } outer)
            type = outer;
        for (EntityHandle below = type; below.Kind == HandleKind.TypeDefinition && !below.IsNil;
            below = code.GetTypeDefinition((TypeDefinitionHandle)below).BaseType)
        {
            if (below != type)
                yield return below;
        }
    }

    /// <summary>The member of this assembly that a token of its code names.</summary>
    private static (TypeDefinitionHandle Type, string Name, MethodDefinitionHandle Method)? Find(
        MetadataReader code, Handle used)
    {
        if (used.Kind == HandleKind.MethodSpecification)
            used = code.GetMethodSpecification((MethodSpecificationHandle)used).Method;
        if (used.Kind == HandleKind.FieldDefinition)
        {
            FieldDefinition field = code.GetFieldDefinition((FieldDefinitionHandle)used);
            return (field.GetDeclaringType(), code.GetString(field.Name), default);
        }

        if (used.Kind != HandleKind.MethodDefinition)
            return null;
        MethodDefinition method = code.GetMethodDefinition((MethodDefinitionHandle)used);
        return (method.GetDeclaringType(), code.GetString(method.Name), (MethodDefinitionHandle)used);
    }
}
