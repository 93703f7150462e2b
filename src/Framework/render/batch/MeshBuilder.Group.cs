using Engine;

namespace moriv.vanta.graphics;

public partial class MeshBuilder
{
    /// <summary>Triangles that go to the card as one mesh. <c>head</c> is where the open primitive's vertices start; the indices
    /// it is given count from there.</summary>
    public class Group
    {
        private readonly MeshBuilder builder_;

        /// <summary>Index ranges of the mesh records that reach into this group.</summary>
        private readonly List<IndexRange> records_ = [];
        private readonly List<int> removeIndicies_ = [];

        private Vertex[] verticies = [];
        private int[] indicies = [];

        internal int head;
        internal Mesh? mesh;

        public int vertexCount;
        public int indexCount;

        /// <summary>Received a primitive or a deletion since the canvas last cleared the marks.</summary>
        public bool change;

        internal Group(MeshBuilder builder) => builder_ = builder;

        internal ReadOnlySpan<Vertex> Vertices => verticies.AsSpan(0, vertexCount);

        internal ReadOnlySpan<int> Indices => indicies.AsSpan(0, indexCount);

        internal void Reset()
        {
            vertexCount = 0;
            indexCount = 0;
            head = 0;
            records_.Clear();
            removeIndicies_.Clear();
        }

        internal Span<Vertex> AddVertices(int count)
        {
            int first = vertexCount;
            vertexCount += count;
            if (verticies.Length < vertexCount)
                Array.Resize(ref verticies, vertexCount + first / 2);
            return verticies.AsSpan(first, count);
        }

        /// <summary>Appends triangles and notes them in the active record, if there is one.</summary>
        internal void AddIndicies(ReadOnlySpan<int> tris, MeshRecord? record)
        {
            if (record is not null)
            {
                IndexRange range = new() { Start = indexCount, Length = tris.Length };
                records_.Add(range);
                record.Add(this, range);
            }

            if (indicies.Length < indexCount + tris.Length)
                Array.Resize(ref indicies, indexCount + tris.Length + indexCount / 2 + 6);
            foreach (int index in tris)
                indicies[indexCount++] = head + index;
        }

        /// <summary>Brings the content to the card.</summary>
        internal Mesh ConvertMesh()
        {
            mesh ??= new Mesh();
            mesh.Set(Vertices, Indices);
            return mesh;
        }

        /// <summary>Marks one index for deletion by the next <see cref="UpdateRemoveMesh"/>.</summary>
        public void RemoveIndex(int index)
        {
            removeIndicies_.Add(index);
            change = true;
            builder_.meshMan.AlterStaticMesh = true;
        }

        /// <summary>Deletes the marked indices with every vertex they name, and moves the records behind them up.</summary>
        public void UpdateRemoveMesh()
        {
            if (removeIndicies_.Count == 0)
                return;
            bool[] removed = new bool[indexCount];
            bool[] droppedVertices = new bool[vertexCount];
            foreach (int index in removeIndicies_)
            {
                removed[index] = true;
                droppedVertices[indicies[index]] = true;
            }

            removeIndicies_.Clear();

            int[] newVertices = new int[vertexCount];
            int vertexEnd = 0;
            for (int i = 0; i < vertexCount; i++)
            {
                newVertices[i] = vertexEnd;
                if (!droppedVertices[i])
                    verticies[vertexEnd++] = verticies[i];
            }

            vertexCount = vertexEnd;

            int[] newPositions = new int[indexCount + 1];
            int indexEnd = 0;
            for (int i = 0; i < indexCount; i++)
            {
                newPositions[i] = indexEnd;
                if (!removed[i])
                    indicies[indexEnd++] = newVertices[indicies[i]];
            }

            newPositions[indexCount] = indexEnd;
            records_.RemoveAll(static range => range.IsDeleted);
            foreach (IndexRange range in records_)
                range.Start = newPositions[range.Start];
            indexCount = indexEnd;
        }

        internal void Dispose()
        {
            mesh?.Dispose();
            mesh = null;
            verticies = [];
            indicies = [];
            Reset();
        }
    }
}
