/*
 * Drives a mesh builder by hand and looks at what it has gathered: depths, group sizes, vertices
 * and indices. The constructor opens the mesh set before it asks for the builder of one material,
 * and the tests add their quads to that builder. Frames are played by closing and reopening the
 * set, and a recorded draw is a quad between BeginMeshRecord and EndMeshRecord.
 */
using Xunit;

namespace Tests.render;

public class MeshTests : RenderTest
{
    private readonly MeshManager set_;
    private readonly MeshBuilder builder_;

    public MeshTests()
    {
        set_ = new MeshManager(g, null, true);
        set_.BeginMesh();
        Material material = MaterialManager.GetInstance().GetMaterial(g);
        material.SetPass(0);
        builder_ = set_.GetMeshBuilder(material);
    }

    [Fact]
    public void EachPrimitiveComesOneStepNearer()
    {
        builder_.AddQuad(new RectangleF(0, 0, 1, 1), 0, 0, 1, 1);
        Assert.Equal(1498976 - 102.4f, set_.CurrentDepth);
        // The quad has moved the front depth by 102.4. A depth set with true counts from the far
        // end instead (1500000 - 1), and the addition made there must not disturb the front value,
        // which SetDepthFront takes up again.
        set_.SetDepth(1, true);
        Assert.Equal(1499999, set_.CurrentDepth);
        builder_.ReadyAddition();
        set_.SetDepthFront();
        Assert.Equal(1498976 - 102.4f, set_.CurrentDepth);
    }

    /// <summary>A scene that never fits one group needs the same groups in every frame.</summary>
    [Fact]
    public void FullGroupsAreUsedAgain()
    {
        MeshBuilder.Layer layer = builder_.layers[0];
        for (int frame = 0; frame < 4; frame++)
        {
            for (int quad = 0; quad < 20000; quad++)
                builder_.AddQuad(new RectangleF(0, 0, 1, 1), 0, 0, 1, 1);
            // A frame adds 20000 * 4 = 80000 vertices, more than one group takes. A count that
            // stays at 3 shows that the list does not grow from frame to frame.
            Assert.Equal(3, layer.groups.Count);
            Assert.Equal((80000, 40000), (builder_.GetVertexCount(), builder_.GetTriangleCount()));
            Assert.InRange(layer.Current.vertexCount, 1, 60003);
            set_.EndMesh();
            set_.BeginMesh();
        }
    }

    [Fact]
    public void ARecordedDrawCanBeDeletedOnceAndTheOthersStay()
    {
        var records = new MeshRecord[3];
        for (int i = 0; i < 3; i++)
        {
            set_.BeginMeshRecord();
            builder_.AddQuad(new RectangleF(i * 10, 0, i * 10 + 5, 5), 0, 0, 1, 1);
            records[i] = set_.EndMeshRecord()!;
        }

        MeshBuilder.Group group = builder_.layers[0].Current;
        Assert.True(records[1].Delete());
        Assert.False(records[1].Delete());
        Assert.True(set_.AlterStaticMesh);
        // After this call the gap is closed: the third quad has moved from vertices 8 to 11 down
        // to 4 to 7, so its indices drop by four as well, and its X of 20 is found at vertex 4.
        set_.EndAlterRender();
        Assert.Equal((8, 12), (group.vertexCount, group.indexCount));
        Assert.Equal([4, 5, 6, 4, 6, 7], group.Indices[6..].ToArray());
        Assert.Equal(20, group.Vertices[4].X);

        // The last one's place in the list has moved; a record that took it over deletes it no second time.
        records[0].Combine(records[2]);
        Assert.True(records[0].Delete());
        Assert.True(records[2].Delete());
        set_.EndAlterRender();
        Assert.Equal((0, 0), (group.vertexCount, group.indexCount));
    }
}
