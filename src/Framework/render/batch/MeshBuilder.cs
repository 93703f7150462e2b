using System.Numerics;
using Engine;

namespace moriv.vanta.graphics;

/// <summary>Collects the triangles that one material draws during a batching frame, by depth layer and, within a layer, in
/// groups of bounded size. Every primitive lies one depth step nearer than the one before, so that later ones cover earlier
/// ones without sorting. Arrays stay from frame to frame.</summary>
public partial class MeshBuilder
{
    private const int MaxVertices = 59999, MaxIndices = 54999;

    /// <summary>Four steps of a 24-bit depth buffer. With a single one the card's rounding lets neighbours fall together, and a
    /// figure's body can vanish behind what was drawn just before it.</summary>
    private const float FineStep = 0.5f;

    private static readonly int[] QuadIndicies = [0, 1, 2, 0, 2, 3];

    private readonly MeshManager meshMan;
    private readonly bool vertexColor;
    private Layer? currentLayer;

    /// <summary>Factor of a vertex's own depth.</summary>
    internal readonly float DEPTH_SCALE;

    /// <summary>What each primitive comes nearer.</summary>
    internal readonly float DEPTH_STEP;

    /// <summary>End-of-frame checks in a row that found nothing here.</summary>
    internal int emptyFrames;

    /// <summary>Depth layers by number, layer 0 from the start.</summary>
    public readonly Dictionary<int, Layer> layers = [];

    public MeshBuilder(MeshManager meshMan, bool vertexColor)
    {
        this.meshMan = meshMan;
        this.vertexColor = vertexColor;
        layers.Add(0, new Layer(this, 0));
        // Only a deep buffer tells small steps apart.
        bool fine = meshMan.GetOffscreen() is not null && !meshMan.IsLowDepth;
        DEPTH_SCALE = fine ? 1 : 1024;
        DEPTH_STEP = fine ? FineStep : DEPTH_SCALE * 0.1f;
    }

    public bool HasVertexColor() => vertexColor;

    /// <summary>Empties every group and keeps its arrays.</summary>
    public void Reset()
    {
        foreach (Layer layer in layers.Values)
        {
            foreach (Group group in layer.groups)
                group.Reset();
        }
    }

    /// <summary>Opens a primitive; its vertices and indices follow.</summary>
    public void ReadyAddition()
    {
        Group group = BeginPrimitive();
        group.head = group.vertexCount;
    }

    public void AddVertex(Vector3 vertex, Color color) => AddVertex(vertex.X, vertex.Y, vertex.Z, 0, 0, color);

    public void AddVertex(float x, float y, float z, Color color) => AddVertex(x, y, z, 0, 0, color);

    public void AddVertex(Vector3 vertex, float u, float v) => AddVertex(vertex.X, vertex.Y, vertex.Z, u, v, Color.White);

    public void AddVertex(float x, float y, float z, float u, float v) => AddVertex(x, y, z, u, v, Color.White);

    public void AddVertex(Vector3 vertex, float u, float v, Color color) => AddVertex(vertex.X, vertex.Y, vertex.Z, u, v, color);

    public void AddVertex(float x, float y, float z, float u, float v, Color color) =>
        currentLayer!.Current.AddVertices(1)[0] = ToVertex(x, y, z, u, v, color.ToRgba());

    public void AddIndex(int tris) => AddIndicies([tris]);

    /// <summary>Adds triangles over the vertices of the open primitive, counted from 0.</summary>
    public void AddIndicies(ReadOnlySpan<int> tris) => currentLayer!.Current.AddIndicies(tris, meshMan.meshRecord_);

    public void AddIndicies(int[] tris, int count) => AddIndicies(tris.AsSpan(0, Math.Max(0, count)));

    public void AddTriangleIndicies() => AddIndicies([0, 1, 2]);

    public void AddQuadIndicies() => AddIndicies(QuadIndicies);

    public void AddQuad(ReadOnlySpan<Vector3> vertices, float tu, float tv, float tw, float th) =>
        AddQuad(vertices, tu, tv, tw, th, Color.White);

    /// <summary>A whole primitive: a textured quad, its corners clockwise from the top left.</summary>
    public void AddQuad(ReadOnlySpan<Vector3> vertices, float tu, float tv, float tw, float th, Color color)
    {
        ReadyAddition();
        uint rgba = color.ToRgba();
        Span<Vertex> corners = currentLayer!.Current.AddVertices(4);
        corners[0] = ToVertex(vertices[0].X, vertices[0].Y, vertices[0].Z, tu, tv + th, rgba);
        corners[1] = ToVertex(vertices[1].X, vertices[1].Y, vertices[1].Z, tu + tw, tv + th, rgba);
        corners[2] = ToVertex(vertices[2].X, vertices[2].Y, vertices[2].Z, tu + tw, tv, rgba);
        corners[3] = ToVertex(vertices[3].X, vertices[3].Y, vertices[3].Z, tu, tv, rgba);
        AddQuadIndicies();
    }

    public void AddQuad(RectangleF dst, float tu, float tv, float tw, float th) => AddQuad(dst, tu, tv, tw, th, Color.White);

    public void AddQuad(RectangleF dst, float tu, float tv, float tw, float th, Color color) => AddQuad(
        [new(dst.left, dst.top, 0), new(dst.right, dst.top, 0), new(dst.right, dst.bottom, 0), new(dst.left, dst.bottom, 0)],
        tu, tv, tw, th, color);

    /// <summary>The layer's current group as a mesh on the card, with its newest content; null for a layer never used.</summary>
    public Mesh? ConvertMesh(int layer) => layers.TryGetValue(layer, out Layer? found) ? found.Current.ConvertMesh() : null;

    /// <summary>The same mesh as it was last converted.</summary>
    public Mesh? GetMesh(int layer) => layers.TryGetValue(layer, out Layer? found) ? found.Current.mesh : null;

    public int GetTriangleCount()
    {
        int count = 0;
        foreach (Layer layer in layers.Values)
            count += layer.GetIndexCount();
        return count / 3;
    }

    public int GetVertexCount()
    {
        int count = 0;
        foreach (Layer layer in layers.Values)
        {
            foreach (Group group in layer.groups)
                count += group.vertexCount;
        }

        return count;
    }

    /// <summary>Frees the meshes; the builder is not usable afterwards.</summary>
    public virtual void Dispose()
    {
        foreach (Layer layer in layers.Values)
        {
            foreach (Group group in layer.groups)
                group.Dispose();
        }
    }

    private Group BeginPrimitive()
    {
        if (!layers.TryGetValue(meshMan.CurrentDepthLayer, out Layer? layer))
            layers.Add(meshMan.CurrentDepthLayer, layer = new Layer(this, meshMan.CurrentDepthLayer));
        currentLayer = layer;
        meshMan.CurrentDepth -= DEPTH_STEP;
        return layer.MakeRoom();
    }

    private Vertex ToVertex(float x, float y, float z, float u, float v, uint rgba) =>
        new(x, y, DEPTH_SCALE * z + meshMan.CurrentDepth, u, v, vertexColor ? rgba : Colour.White);

    /// <summary>What is drawn between two clearings of the depth buffer.</summary>
    public class Layer
    {
        /// <summary>Depth at which every batching frame starts.</summary>
        public const int DEPTH_MAX = 1498976;

        private readonly MeshBuilder builder_;

        public readonly int layer;
        public readonly List<Group> groups = [];

        internal Layer(MeshBuilder builder, int layer)
        {
            builder_ = builder;
            this.layer = layer;
            groups.Add(new Group(builder));
        }

        /// <summary>The group being filled: always the last.</summary>
        public Group Current => groups[^1];

        public int GetIndexCount()
        {
            int count = 0;
            foreach (Group group in groups)
                count += group.indexCount;
            return count;
        }

        /// <summary>The group for the next primitive. When the current one is full an empty earlier one goes to the end and is
        /// used again, so that a busy scene needs no more groups than its busiest frame.</summary>
        internal Group MakeRoom()
        {
            if (Current.vertexCount > MaxVertices || Current.indexCount > MaxIndices)
            {
                int empty = groups.FindIndex(static group => group.vertexCount == 0 && group.indexCount == 0);
                Group next = empty < 0 ? new Group(builder_) : groups[empty];
                if (empty >= 0)
                    groups.RemoveAt(empty);
                groups.Add(next);
            }

            Current.change = true;
            return Current;
        }
    }
}
