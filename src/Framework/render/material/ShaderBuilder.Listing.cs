using System.Text;

namespace moriv.vanta.graphics;

/// <summary>The variants written out as text, for developers who look for the state behind a name.</summary>
public partial class ShaderBuilder
{
    public string GetCode() => GetCode(GetNameId());

    /// <summary>The variant's whole state, one property a line.</summary>
    public static string GetCode(int nameId)
    {
        Engine.State state = GetState(nameId);
        return $$"""
            variant "{{GetName(nameId)}}"
            {
            	texture {{(nameId & NAMEBIT_TEXTURE) != 0}}
            	blend {{state.Blend}}
            	depth {{state.Depth}}
            	stencil {{state.Stencil}}
            	discard {{state.Discard}}
            	writesColour {{state.ColourMask}}
            	vertexColour {{!state.Untinted}}
            	tint {{(nameId & NAMEBIT_BLEND) != 0}}
            	queue {{GetRenderQueue(nameId)}}
            }

            """;
    }

    /// <summary>Writes every variant that drawing can ask for to the application's files, below "shader/".</summary>
    public static void OutputShaders()
    {
        int[] texture = [0, NAMEBIT_TEXTURE];
        int[] clipped = [0, NAMEBIT_USECLIP];
        int[] tint = [0, NAMEBIT_BLEND, NAMEBIT_UNTICOLOR];
        int[] operators = [NAMEBIT_ADD, NAMEBIT_SUB];
        int[] indexes = [NAMEBIT_INDEX0, NAMEBIT_INDEX1, NAMEBIT_INDEX2];
        int[] alphaKind = [0, NAMEBIT_TRANSPARENT, NAMEBIT_ALPHATEST];
        int[] orders = [0, NAMEBIT_OPATRANS1, NAMEBIT_OPATRANS2];
        int[] solid = [0, NAMEBIT_OPAQUE];

        var figure = Node.New(NAMEBIT_SETCLIP);
        figure.Add(0, NAMEBIT_MASKMODE);

        var clear = Node.New(0, NAMEBIT_CLEAR_COLOR);
        clear.Add(0, NAMEBIT_CLEAR_DEPTH).Add(0, NAMEBIT_CLEAR_STENCIL);

        var gui = Node.New(NAMEBIT_GUI);
        Node guiTexture = gui.Add(texture);
        guiTexture.Add(figure);
        Node guiTint = guiTexture.Add(clipped).Add(tint);
        guiTint.Add(operators).Add(indexes);
        guiTint.Add(solid);

        var batch = Node.New(texture);
        batch.Add(figure);
        Node batchTint = batch.Add(clipped).Add(tint);
        batchTint.Add(operators).Add(indexes).Add(alphaKind).Add(orders);
        batchTint.Add(solid).Add(alphaKind).Add(orders);

        foreach (Node root in new[] { clear, gui, batch })
            OutputShaders(root, 0);
    }

    /// <summary>Writes the variants below a node, <paramref name="flag"/> being the bits chosen above it.</summary>
    public static void OutputShaders(Node node, int flag)
    {
        foreach (int value in node.Flags)
        {
            int bits = flag | value;
            foreach (Node child in node.Nodes)
                OutputShaders(child, bits);
            if (node.Nodes.Count > 0)
                continue;
            byte[] code = Encoding.UTF8.GetBytes(GetCode(bits));
            Storage.Write(Storage.MEDIA_DATAFOLDER, false, "shader/" + GetName(bits) + ".shader", code);
        }
    }

    /// <summary>One level of the tree of variants: the bits of which one is chosen there, and the levels below.</summary>
    public class Node
    {
        public Node? Parent;
        public int[] Flags;
        public List<Node> Nodes = [];

        public Node(params int[]? flags) => Flags = flags is { Length: > 0 } ? [.. flags] : [0];

        public static Node New(params int[]? flags) => new(flags);

        /// <summary>A deep copy; every copy keeps the parent of the node it copies.</summary>
        public static Node New(Node node)
        {
            Node copy = new(node.Flags) { Parent = node.Parent };
            foreach (Node child in node.Nodes)
                copy.Nodes.Add(New(child));
            return copy;
        }

        /// <summary>Adds a level below this one and returns it.</summary>
        public Node Add(params int[]? flags) => Adopt(new Node(flags));

        /// <summary>Adds a copy of a level, with all below it, and returns the copy.</summary>
        public Node Add(Node node) => Adopt(New(node));

        /// <summary>Replaces what lies below this level by copies, and returns this level.</summary>
        public Node Add(Node[] nodes)
        {
            Nodes.Clear();
            foreach (Node node in nodes)
                Nodes.Add(New(node));
            return this;
        }

        public Node Clone() => New(this);

        public Node Top() => Parent?.Top() ?? this;

        private Node Adopt(Node child)
        {
            child.Parent = this;
            Nodes.Add(child);
            return child;
        }
    }
}
