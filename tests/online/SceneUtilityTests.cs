using System.Linq;
using System.Numerics;
using Engine.Scenes;
using online;
using Xunit;

namespace Tests.online;

public sealed class SceneUtilityTests : ShellTest
{
    private static readonly Vector2 Picture = new(200, 100);

    [Fact]
    public void ObjectsAreFoundByNameDepthAndPath()
    {
        var root = new SceneObject("Root");
        var arm = new SceneObject("Arm", root) { Active = false };
        SceneObject deep = new("Hand", arm), shallow = new("hand", root);
        Assert.Equal([deep, shallow], ObjectUtil.FindChildObjects(root, "HAND"));
        Assert.Equal((deep, null), (ObjectUtil.FindChildObject(root, "Hand", 2), ObjectUtil.FindChildObject(root, "Hand", 1)));
        Assert.Equal(("Root/Arm/Hand", 2u), (HelpUtil.GetObjectFullName(deep), ObjectUtil.GetTransformDepth(deep)));
        Assert.Equal([deep, root, null, null],
            new[] { @"\root\Arm/Hand", "root", "Root/Arm", "root/arm" }.Select(path => ObjectUtil.GetTransFromRoot(root, path)));
        ObjectUtil.DestroyChildObjects(root);
        Frames();
        Assert.Equal([root], root.Tree());
    }

    [Fact]
    public void BoundsHoldEveryRendererButParticles()
    {
        var root = new SceneObject("root") { LocalPosition = new(10, 0, 0), LocalScale = new(2) };
        Assert.Equal(new Box(root.Position, root.Position), ObjectUtil.GetMaxBounds(root));
        SceneObject far = new("far") { LocalPosition = new(0, 5, 0) }, near = new("near") { LocalPosition = new(0, 5, 0) };
        ObjectUtil.AttachToParentAndKeepLocalTrans(root, far);
        ObjectUtil.AttachToParentAndKeepWorldTrans(root, near);
        far.Add<MeshRenderer>();
        near.Add<MeshRenderer>();
        root.Add<ParticleRenderer>();
        Assert.Equal(new Box(new(-1, 4, -1), new(11, 11, 1)), ObjectUtil.GetMaxBounds(root));
    }

    [Fact]
    public void APickGoesThroughThreeBoxes()
    {
        SceneCamera camera = Camera();
        SceneObject[] boxes = [Block(5, "Pupil"), Block(2, "Pupil"), Block(9, "Pupil"), Block(0, "Wall")];
        Vector2 centre = Picture / 2;
        Assert.Equal((boxes[3], boxes[1]), (SceneQueryUtil.PickObject(centre), SceneQueryUtil.PickObject(centre, "Pupil")));
        Assert.Same(boxes[3], HelpUtil.GetPickObject(centre));
        Assert.Equal(boxes[..3], SceneQueryUtil.PickObjects(centre, "Pupil"));
        Assert.Equal((null, null), (SceneQueryUtil.PickObject(centre, "pupil"), SceneQueryUtil.PickObject(Vector2.Zero)));
        Near(new(20, 10, 0), SceneQueryUtil.GetWorldPos(Picture));
        camera.FlatHalfHeight = 3;
        Near(new(-6, 0, 0), SceneQueryUtil.GetWorldPos(new(0, 50)));
    }

    /// <summary>The planes come from the matrices, the corners from the camera's own geometry.</summary>
    [Theory]
    [InlineData(null)]
    [InlineData(3f)]
    public void TheFrustumOfATurnedCameraHoldsWhatItSees(float? flatHalfHeight)
    {
        SceneCamera camera = Camera();
        (camera.Owner.Rotation, camera.Near, camera.Far) = (Quaternion.CreateFromYawPitchRoll(1, 0.5f, 2), 1, 20);
        camera.FlatHalfHeight = flatHalfHeight;
        LumoMath.CalcFrustumPlanes(camera, out List<Plane> planes);
        (float X, float Y, float Depth)[] onPlanes = [(9, 9, 1), (9, 9, 20), (0, 9, 5), (200, 9, 5), (9, 100, 5), (9, 0, 5)];
        foreach ((Plane plane, (float x, float y, float depth)) in planes.Zip(onPlanes))
        {
            Assert.Equal(0, Plane.DotCoordinate(plane, camera.ToWorld(new(x, y), depth)), 0.001f);
            Assert.Equal(1, plane.Normal.Length(), 0.001f);
            Assert.Equal(LumoMath.PlaneSide.POSITIVE_SIDE, LumoMath.GetSide(plane, camera.ToWorld(Picture / 2, 5)));
        }
    }

    [Theory]
    [InlineData(0, 1, 0, true, 0)]
    [InlineData(-3, 1, 0, true, 2)]
    [InlineData(-3, -1, 0, false, 0)]
    [InlineData(-3, 1, 1, false, float.NegativeInfinity)]
    public void ARayMeetsACube(float fromX, float alongX, float alongY, bool meets, float distance)
    {
        Vector3[] axes = [Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ];
        IEnumerable<Plane> cube = axes.Concat(axes.Select(axis => -axis)).Select(normal => new Plane(normal, -1));
        bool met = LumoMath.Intersects(new Ray(new(fromX, 0, 0), new(alongX, alongY, 0)), cube, true, out float at);
        Assert.Equal((meets, distance), (met, at));
    }

    [Fact]
    public void ADottedCircleIsACopyOfThePackagedTemplate()
    {
        SceneObject circle = GraphicsTools.DrawDottedCircle(new(1, 2, 3), 10, 90, 0.5f, 1);
        LineRenderer line = circle.Get<LineRenderer>()!;
        Vector3[] points = [new(11, 2, 3), new(1, 2, 13), new(-9, 2, 3), new(1, 2, -7), new(11, 2, 3)];
        Assert.All(points.Index(), point => Near(point.Item, line.Points[point.Index]));
        Assert.Equal(new Vector2(5, 1), line.SharedMaterials[0]!["_MainTex"].Scale);
        GraphicsTools.ManualDestroyObject(circle, immediate: false);
        Assert.Same(circle, Scene.Find("LineInst"));
        Frames();
        Assert.Null(Scene.Find("LineInst"));
    }

    private static void Near(Vector3 expected, Vector3 actual) => Assert.Equal(0, Vector3.Distance(expected, actual), 0.001f);

    private static SceneCamera Camera() =>
        new SceneObject("Camera", new SceneObject("UI_ROOT")) { LocalPosition = new(0, 0, -10) }
            .Add(new SceneCamera { IsMain = true, FieldOfView = 90, PictureSize = Picture });

    private static SceneObject Block(float z, string tag) =>
        new SceneObject("block") { LocalPosition = new(0, 0, z), Tag = tag }.Add<BoxCollider>().Owner;
}

public sealed class AnchorTests() : Tests.Engine.WindowTest(1920, 1080)
{
    [Fact]
    public void ControlsAreScaledToTheScreenAndAnchoredToItsEdges()
    {
        (EPlaceType Type, float X, float Y)[] places =
        [
            (EPlaceType.LeftTop,           -858.75f,     464.0625f),
            (EPlaceType.RightBottom,       858.75f,      -464.0625f),
            (EPlaceType.Bottom,            1,            -464.0625f),
            (EPlaceType.BeyongLeft,        -1072.8516f,  2),
            (EPlaceType.BeyongRightBottom, 1061.25f,     -464.0625f),
            (EPlaceType.BeyongBottom,      1,            -615.9375f),
            (EPlaceType.Top,               0,            0),
            (EPlaceType.StrethHorizontal,  1,            -464.0625f),
        ];
        SceneObject[] nodes = Array.ConvertAll(places, row => new SceneObject("control") { LocalPosition = new(1, 2, 3) }
            .Add(new EZUIPlaceUtil { size = new(100, 50), place = new(row.Type, new(10, 20)) }).Owner);
        global::Engine.Host.Frame();
        Assert.Equal(places.Select(row => new Vector3(row.X, row.Y, 3)), nodes.Select(node => node.LocalPosition));
        Assert.Equal((new(1.6875f, 1.6875f, 1), new(2, 1.6875f, 1)), (nodes[0].LocalScale, nodes[^1].LocalScale));
    }
}
