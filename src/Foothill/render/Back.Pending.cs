/*
 * Gives drawing code the types for mesh batches, materials and offscreen targets, with bodies that
 * do nothing or return neutral values. A MeshManager carries the context, target and dynamic flag
 * from its constructor and maps materials to builders, which in turn hold layers of groups. Only
 * MaterialManager.GetInstance and Offscreen.CreateOffscreen throw; the other calls can be made in
 * any order without effect.
 */
using System.Numerics;

namespace moriv.vanta.graphics;

[Pending("batches")]
public class MeshBuilder
{
    public readonly Dictionary<int, Layer> layers = [];

    public class Layer
    {
        public readonly List<Group> groups = [];
    }

    public class Group
    {
        public bool change;
    }
}

[Pending("batches")]
public class MeshRecord
{
    public bool Delete() => false;
    public void Combine(MeshRecord record) { }
    /// <summary>
    /// Returns the first record that is not null, and null only when both are, so a result of
    /// Graphics.EndMeshRecord can be passed in unchecked.
    /// </summary>
    public static MeshRecord? Combine(MeshRecord? record1, MeshRecord? record2) => record1 ?? record2;
    public void Dispose() { }
}

[Pending("batches")]
public class MeshManager(Graphics g, Offscreen? offscreen, bool dynamic)
{
    /// <summary>
    /// Material defines no equality of its own, so the key is the object: two materials with equal
    /// content get two entries.
    /// </summary>
    public readonly Dictionary<Material, MeshBuilder> meshList_ = [];
    public void BeginMesh() { }
    public void EndMesh() { }
    public void EndAlterRender() { }
    public void SetDepth(int depth, bool back) { }
    /// <summary>
    /// One below GetDepthMin, so the back depth stays apart from the range -749999 to 750000.
    /// </summary>
    public int GetDepthBack() => -750000;
    public void SetDepthFront() { }
    public int GetDepthMin() => -749999;
    public int GetDepthMax() => 750000;
    public void SetDepthLayer(int layer) { }
    public int GetDepthLayer() => 0;
    public void Clear() { }
    public bool IsDynamic() => dynamic;
    public Graphics GetGraphics() => g;
    public Offscreen? GetOffscreen() => offscreen;
}

[Pending("materials")]
public class Material;

[Pending("materials")]
public class MaterialManager
{
    public static MaterialManager GetInstance() => throw new NotImplementedException();
    public void RemoveInvalidMaterials() { }
    public void Clear() { }
}

[Pending("offscreen targets")]
public class Offscreen
{
    public delegate bool RenderMethod(Graphics g, Offscreen offscreen);
    public delegate bool MultiRenderMethod(Graphics g, Offscreen offscreen, int id);
    public delegate void GetLayoutMethod(out int width, out int height, out Image.Format format, out Image.Filter filterMode);

    /// <summary>
    /// Static, so one value holds for all targets; it is 0 until someone sets it.
    /// </summary>
    public static int DepthBits;

    public Matrix4x4 dynamicTransform_ = Matrix4x4.Identity;

    /// <summary>
    /// Goes together with IsEmpty being true: callers have to expect null here.
    /// </summary>
    public Image? Image => null;
    public bool IsEmpty => true;
    public static bool IsRendering() => false;
    public static int GetDepthBits() => DepthBits;
    public static Offscreen CreateOffscreen(RenderMethod? dynamicRender, RenderMethod? staticRender, GetLayoutMethod layout, int order) => throw new NotImplementedException();
    /// <summary>
    /// The delegate is not invoked, so a caller can't count on side effects of its render method.
    /// </summary>
    public static void Render(Image image, RenderMethod render) { }
    public static void SetLowDepthScaling(float scale) { }
    public void SetStaticsTransform(int x, int y, int depth, float scaleX, float scaleY) { }
    public void SetStaticsTransform(Matrix4x4 matrix) { }
    public void SetMultiStaticsTransform(int id, int x, int y, int depth, float scaleX, float scaleY) { }
    public void SetMultiStaticsTransform(int id, Matrix4x4 matrix) { }
    public void SetDynamicsTransform(int x, int y, int depth, float scaleX, float scaleY) { }
    public void SetDynamicsTransform(Matrix4x4 matrix) { }
    public void RenderStatics() { }
    public void RenderMultiStatics(int id, MultiRenderMethod method) { }
    public void RenderAlterStatics(RenderMethod? method) { }
    public void Clear(int color) { }
    public void Clear(int r, int g, int b, int a) { }
    public void Dispose() { }
    public static void DisposeAll() { }
    /// <summary>
    /// Both sizes are 0, so an integer division by them throws.
    /// </summary>
    public int GetWidth() => 0;
    public int GetHeight() => 0;
}
