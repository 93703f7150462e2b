/*
 * Checks how the material manager turns the drawing state and a picture into a material: which
 * shader variant and queue it picks, when it hands out the same material again and when it
 * disposes of one. The manager is a shared instance, so the constructor clears it, or materials
 * from an earlier test could be found again. Most checks ask the manager directly; one draws a
 * pixel with a forced material, and one reads shader files written to a folder.
 */
using System.IO;
using Tests.platform;
using Xunit;

namespace Tests.render;

public class MaterialTests : RenderTest
{
    private readonly MaterialManager materials_ = MaterialManager.GetInstance();

    public MaterialTests() => materials_.Clear();

    /// <summary>
    /// The two ratios choose the variant: under OP_ADD, 128 and 127 (together 255) give Add0, a
    /// destination of 255 gives Add1, and 128 with 64 gives Add2. The queue of the context is added
    /// to 3000, or to 2999 for Add2 and Sub2, so -3 gives 2996.
    /// </summary>
    [Theory]
    [InlineData(Graphics.OP_REPL, 255, 0, 0, "Moriv/Unc/Texture-Alpha", 2450)]
    [InlineData(Graphics.OP_REPL, 200, 0, 0, "Moriv/Texture-Alpha", 2450)]
    [InlineData(Graphics.OP_ADD, 255, 0, 0, "Moriv/Unc/Texture-Alpha", 2450)]
    [InlineData(Graphics.OP_ADD, 128, 127, 5, "Moriv/Texture-Add0-Trans", 3005)]
    [InlineData(Graphics.OP_ADD, 128, 255, 0, "Moriv/Texture-Add1-Trans", 3000)]
    [InlineData(Graphics.OP_ADD, 128, 64, 0, "Moriv/Texture-Add2-Trans", 2999)]
    [InlineData(Graphics.OP_SUB, 0, 255, 0, "Moriv/Texture-Sub0-Trans", 3000)]
    [InlineData(Graphics.OP_SUB, 0, 100, -3, "Moriv/Texture-Sub2-Trans", 2996)]
    public void TheStateOfADrawNamesItsVariant(int op, int source, int destination, int queue, string name, int order)
    {
        Image picture = Picture(4, 4, static (x, _) => x == 0 ? 0 : -1);
        Graphics context = new(picture);
        context.SetRenderMode(op, source, destination);
        context.SetRenderQueue(queue);
        Material material = materials_.GetMaterial(context, picture);
        Assert.Equal((name, order), (material.GetShader().Name, material.RenderQueue));
        // Equal state and the same picture must yield the same instance; another picture gets its
        // own material even under equal state.
        Assert.Same(material, materials_.GetMaterial(context, picture));
        Assert.NotSame(material, materials_.GetMaterial(context, Picture(4, 4, static (_, _) => 0)));
    }

    [Fact]
    public void ClipFiguresAndClearsIgnoreTheModes()
    {
        g.SetRenderMode(Graphics.OP_SUB, 3, 4);
        g.SetBlendMode(Graphics.BLEND_COLOR, Red);
        Assert.Equal("Moriv/GUI/Clip/Shape", materials_.GetMaterial(g, null, 1, true).GetShader().Name);
        Assert.Equal("Moriv/Clear/DepthStencil", materials_.GetMaterial(g, true, false, true).GetShader().Name);
    }

    [Fact]
    public void BlendColoursAndShadersOfOnesOwnHaveTheirParameters()
    {
        Image picture = Picture(4, 4, static (_, _) => -1);
        // The alpha byte 0x33 is 51, and 51 / 255 = 0.2 goes to a parameter of its own while the
        // colour is stored opaque. A colour that differs by one in blue needs another material.
        g.SetBlendMode(Graphics.BLEND_COLOR, unchecked(0x33FF0000));
        Material tinted = materials_.GetMaterial(g, picture);
        Assert.Equal(0.2f, tinted.GetParameter("_BlendAlpha"));
        Assert.Equal(new Color(1, 0, 0), tinted.GetParameter("_BlendColor"));
        g.SetBlendMode(Graphics.BLEND_COLOR, unchecked(0x33FF0001));
        Assert.NotSame(tinted, materials_.GetMaterial(g, picture));

        Shader shader = new("Moriv/Test", tinted.State, 2000);
        // Parameters come as pairs of name and value and count towards the identity, so size 4
        // gives another material. A null and a text are accepted but read back as null.
        Material own = materials_.GetMaterial(shader, picture, "size", 3, "none", null, "other", "text");
        Assert.Same(own, materials_.GetMaterial(shader, picture, "size", 3, "none", null, "other", "text"));
        Assert.NotSame(own, materials_.GetMaterial(shader, picture, "size", 4));
        Assert.Equal((3, null, null), ((int)own.GetParameter("size")!, own.GetParameter("none"), own.GetParameter("other")));

        // A forced material draws every picture with a copy of its own.
        g.SetBlendMode(Graphics.BLEND_NONE, 0);
        // The blend mode is off by now, so the tint can only come from the forced material: white
        // keeps 0.8 of its green and blue, and 0.8 * 255 = 204 = 0xCC.
        g.SetMaterial(tinted);
        g.DrawImage(Picture(4, 4, static (_, _) => -1), 0, 0);
        g.SetMaterial(null);
        AssertPixel(0xFFFFCCCC, 2, 2);
    }

    [Fact]
    public void EveryVariantCanBeWrittenOut()
    {
        using GameFolder folder = new();
        ShaderBuilder.OutputShaders();
        string[] files = Directory.GetFiles(folder.Path, "*.shader", SearchOption.AllDirectories);
        string listing = File.ReadAllText(Array.Find(files, static file => file.EndsWith("ClippedTexture-Add2-Trans.shader"))!);
        Assert.Contains("\tblend Knockout\n\tdepth Test\n\tstencil Inside\n", listing);
        Assert.Contains("queue 2999", listing);
    }

    [Fact]
    public void IdleMaterialsGoOneAPassAndADisposedPictureTakesAllOfItsOwn()
    {
        Image picture = Picture(4, 4, static (_, _) => -1);
        g.SetRenderMode(Graphics.OP_ADD, 100, 155);
        Material first = materials_.GetMaterial(g, picture);
        g.SetRenderMode(Graphics.OP_SUB, 100, 155);
        Material second = materials_.GetMaterial(g, picture);
        first.SetPass(0);
        second.SetPass(0);
        // Fifty passes leave both materials; the next one takes the first and spares the second,
        // as a pass removes a single idle material. Once the picture is disposed, the second must
        // be gone after the following pass.
        for (int i = 0; i < 50; i++)
            materials_.RemoveInvalidMaterials();
        Assert.False(first.IsDisposed);
        materials_.RemoveInvalidMaterials();
        Assert.True(first.IsDisposed);
        Assert.False(second.IsDisposed);

        picture.Dispose();
        materials_.RemoveInvalidMaterials();
        Assert.True(second.IsDisposed);
    }
}
