using System.Collections;
using System.Linq;
using System.Numerics;
using Engine.Scenes;
using Xunit;

namespace Tests.Engine;

public sealed class SceneTests : SceneTest
{
    private readonly List<string> calls_ = [];

    [Fact]
    public void BehavioursRunInTheirOrderAndSurviveEachOthersFailures()
    {
        LoggedErrors.Expect("broken");
        var node = new SceneObject("node");
        node.Add(new Trace("a", calls_) { Updating = () => throw new InvalidOperationException("broken") });
        node.Add(new Trace("b", calls_) { Updating = node.Destroy });
        Assert.Equal("a.created b.created", TakeCalls());
        Frames(2);
        Assert.Equal("a.started b.started a.update b.update a.late b.late a.destroyed b.destroyed", TakeCalls());
        Assert.Contains("broken", Assert.Single(TakeLog()));
        Assert.Null(Scene.Find("node"));
    }

    [Fact]
    public void RoutinesAndCallsByNameWaitForTheirFrame()
    {
        Trace trace = new SceneObject("node").Add(new Trace("a", []) { Said = calls_ });
        trace.Updating = () =>
        {
            trace.Updating = null;
            trace.StartRoutine(Steps());
            trace.CallLater("Open");
            trace.CallLater("Close");
        };
        Frames();
        Assert.Equal("first", TakeCalls());
        Frames();
        Assert.Equal("second open close", TakeCalls());
        Frames(19);
        Assert.Equal("", TakeCalls());
        Frames();
        Assert.Equal("third", TakeCalls());

        Assert.True(trace.Owner.Send("Say", "word"));
        Assert.False(trace.Owner.Send("Say"));
        trace.Owner.DestroyNow();
        Frames();
        Assert.Equal("word", TakeCalls());

        IEnumerator Steps()
        {
            calls_.Add("first");
            yield return null;
            calls_.Add("second");
            yield return TimeSpan.FromSeconds(1);
            calls_.Add("third");
            yield return null;
            calls_.Add("after its end");
        }
    }

    [Fact]
    public void ATemplateStaysOutsideTheSceneAndItsCopiesAreTheirOwn()
    {
        var template = (SceneObject)ResourceFile.Read("Row.object", """
            { "children": [{ "name": "Button", "button": true, "children": [{ "name": "Title", "text": "?" }] }] }
            """u8.ToArray());
        template.Add(new Trace("t", calls_));
        Assert.Null(Scene.Find("Row"));
        Assert.Empty(calls_);

        SceneObject first = template.Copy(), second = template.Copy();
        first.Find("Button/Title")!.Get<TextControl>()!.Text = "one";
        Assert.Equal("?", second.Find("Button/Title")!.Get<TextControl>()!.Text);
        ButtonControl button = first.GetInTree<ButtonControl>().Single();
        button.Clicked += () => calls_.Add("click");
        button.Click();
        first.Active = false;
        button.Click();
        Assert.Equal("t.created t.created click", TakeCalls());
        Assert.Same(second.Find("Button/Title"), Scene.Find("Button/Title"));

        second.SurvivesSceneChange = true;
        Scene.Unload();
        Assert.Equal((true, false), (first.IsDestroyed, second.IsDestroyed));
    }

    [Fact]
    public void PlacesAndHitsFollowTurnedAndStretchedParents()
    {
        var parent = new SceneObject("parent")
        {
            LocalPosition = new(10, 0, 0),
            LocalScale = new(2),
            LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI / 2),
        };
        var child = new SceneObject("child", parent) { LocalPosition = Vector3.UnitZ };
        child.Add<BoxCollider>();
        Assert.Equal(0, Vector3.Distance(new(12, 0, 0), child.Position), 4);
        Assert.Equal(11, Scene.Cast(new Ray(Vector3.Zero, Vector3.UnitX))!.Distance, 3);
        Assert.Null(Scene.Cast(new Ray(Vector3.Zero, -Vector3.UnitX)));
        Assert.Null(Scene.Cast(new Ray(new(0, 1.1f, 0), Vector3.UnitX)));
        Assert.Throws<InvalidOperationException>(() => parent.SetParent(child));
    }

    private string TakeCalls()
    {
        string calls = string.Join(' ', calls_);
        calls_.Clear();
        return calls;
    }

    private sealed class Trace(string name, List<string> calls) : Behaviour
    {
        public Action? Updating { get; set; }

        public List<string> Said { get; init; } = [];

        public void Say(string word) => Said.Add(word);

        protected override void OnCreated() => calls.Add(name + ".created");

        protected override void OnStarted() => calls.Add(name + ".started");

        protected override void OnUpdate()
        {
            calls.Add(name + ".update");
            Updating?.Invoke();
        }

        protected override void OnLateUpdate() => calls.Add(name + ".late");

        protected override void OnDestroyed() => calls.Add(name + ".destroyed");

        private void Open() => Say("open");

        private void Close() => Say("close");
    }
}
