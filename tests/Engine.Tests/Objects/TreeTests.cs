/*
 * Checks the tree of transforms: placement under a new parent, the order of siblings, activation
 * of children while hooks rearrange them, and look-ups by type, path and scene. Most tests build a
 * small tree from scene objects, change it through SetParent, SiblingIndex or SetActive, and
 * compare positions or order with values worked out by hand. The sibling test keeps a plain list
 * as a model and applies each change to both. Scenes is shared state, so the look-up test counts
 * on finding its own objects and no others.
 */
using System.Numerics;
using Maths;

namespace Engine.Tests.Objects;

public sealed class TreeTests : HeadlessHost
{
    [Fact]
    public void AnotherParentKeepsTheWorldPlacementOrTheLocalOne()
    {
        var parent = new SceneObject("parent").Transform;
        parent.SetLocal(new Vector3(10, 0, 0), Rotation.FromEuler(0, 90, 0), new Vector3(2));
        var child = new SceneObject("child").Transform;
        child.SetLocal(new Vector3(1, 2, 3), Rotation.FromEuler(0, 30, 0), Vector3.One);

        child.SetParent(parent);
        // The parent is moved, turned and doubled in size, yet the child's world values stay as
        // they were; its local scale must have become one half to make up for the parent's 2.
        Assert.True(Vector3.Distance(child.Position, new Vector3(1, 2, 3)) < 1e-5f);
        Assert.Equal(30, child.EulerAngles.Y, 3);
        Assert.Equal(1, child.WorldScale.X, 4);

        child.SetParent(null, keepWorld: false);
        child.SetLocal(Vector3.UnitZ, Quaternion.Identity, Vector3.One);
        child.SetParent(parent, keepWorld: false);
        Assert.Equal(Vector3.UnitZ, child.LocalPosition);
        // The local (0, 0, 1) is doubled to (0, 0, 2), turned by 90 degrees about Y to (2, 0, 0)
        // and moved by 10 to (12, 0, 0).
        Assert.True(Vector3.Distance(child.Position, new Vector3(12, 0, 0)) < 1e-5f);
        // A parent can't go below its own child, as that would close a loop.
        Assert.Throws<InvalidOperationException>(() => parent.SetParent(child));
    }

    [Fact]
    public void ChildrenFollowAParentThatGotAnotherKindOfTransform()
    {
        var parent = new SceneObject("parent");
        var child = new SceneObject("child", parent.Transform).Transform;
        // Reading the position before the change matters: a value or parent reference remembered
        // from here would show up as wrong below.
        Assert.Equal(Vector3.Zero, child.Position);
        // Adding a Rect replaces the parent's plain transform, and the child must follow the new
        // one although it was attached to the old.
        parent.AddComponent<Engine.UI.Rect>().LocalPosition = Vector3.UnitZ;
        Assert.Equal(Vector3.UnitZ, child.Position);
    }

    [Fact]
    public void SiblingsKeepTheirOrderWhoeverComesAndGoes()
    {
        var (parent, chance) = (new SceneObject("parent").Transform, new Random(7));
        var expected = new List<Transform>();
        var away = Enumerable.Range(0, 30).Select(i => new SceneObject($"{i}").Transform).ToList();
        for (var turn = 0; turn < 3000; turn++)
        {
            // A random turn moves one transform between the two lists, which mirror who is under
            // the parent. The fixed seed repeats the same sequence in each run.
            var (from, to) = chance.Next(2) == 0 ? (away, expected) : (expected, away);
            if (from.Count == 0) continue;
            var one = from[chance.Next(from.Count)];
            from.Remove(one);
            to.Add(one);
            one.SetParent(ReferenceEquals(to, expected) ? parent : null);
            if (turn % 10 == 0 && expected.Count > 0)
            {
                // The place may lie past the end, where the index is clamped. With 3 children it
                // can be 4; once the moved one is taken out 2 remain, so Math.Min gives 2, the
                // last place.
                var (moved, place) = (expected[chance.Next(expected.Count)], chance.Next(expected.Count + 2));
                moved.SiblingIndex = place;
                expected.Remove(moved);
                expected.Insert(Math.Min(place, expected.Count), moved);
            }
            Assert.Equal(expected.Count, parent.ChildCount);
            // Not every time, or no more than one would ever have left since the last look.
            if (turn % 7 == 0) Assert.Equal(expected, parent.Children);
        }
    }

    [Fact]
    public void StandsOnAPathAndLooksAlongIt()
    {
        var driver = new SceneObject().Transform;
        driver.SetOnPath(new BezierPath([Vector3.Zero, new(4, 0, 0), new(8, 0, 0)]), 0.25f);
        // The three points are evenly spaced on a line of length 8, so a quarter of the way is x =
        // 2, and the path's direction is +X.
        Assert.True(Vector3.Distance(new Vector3(2, 0, 0), driver.Position) < 0.01f);
        Assert.True(Vector3.Distance(Vector3.UnitX, driver.Forward) < 1e-4f);
    }

    [Fact]
    public void EveryChildAwakesAlthoughHooksMoveThemAbout()
    {
        var awake = new List<string>();
        var parent = new SceneObject("parent");
        parent.SetActive(false);
        foreach (var name in (string[])["leaves", "first", "hides", "last"])
        {
            var script = new SceneObject(name, parent.Transform).AddComponent<Script>();
            script.WhenCreated = () =>
            {
                awake.Add(name);
                // Leaving during the walk shifts the others: a walk by index would go on at 1,
                // which is now "hides", and skip "first". The moved object is still active, so its
                // enabled hook follows.
                if (name == "leaves") script.Transform.SetParent(null);
                if (name == "first") script.Transform.SetAsFirstSibling();
                // Switching itself off inside created keeps enabled from running, so "hides"
                // appears once in the result.
                if (name == "hides") script.Owner.SetActive(false);
            };
            script.WhenEnabled = () => awake.Add(name + " enabled");
        }
        parent.SetActive(true);

        Assert.Equal(["leaves", "leaves enabled", "first", "first enabled", "hides", "last", "last enabled"], awake);
    }

    [Fact]
    public void LookUpsGoNearestFirstAndPassInactiveObjects()
    {
        var root = new SceneObject("root");
        var hidden = new SceneObject("hidden", root.Transform).AddComponent<Script>();
        var deep = new SceneObject("deep", new SceneObject("between", root.Transform).Transform).AddComponent<Script>();
        hidden.Owner.SetActive(false);

        Assert.Same(deep, root.GetComponentInChildren<Script>());
        // The search begins with root itself, whose transform is the first Component found; its
        // child 0 is the hidden object.
        Assert.Same(hidden, root.GetComponentInChildren<Component>(includeInactive: true)!.Transform.GetChild(0).GetComponent<Script>());
        Assert.Equal([hidden, deep], root.GetComponentsInChildren<Script>(includeInactive: true));
        Assert.Same(deep, deep.GetComponentInParent<Script>());
        Assert.Same(deep.Transform, root.Transform.Find("between/deep"));
        Assert.Null(root.Transform.Find("between/Deep"));
        Assert.Same(deep, Scenes.FindComponent<Script>());
        Assert.Equal([root], Scenes.GetRootObjects());
    }
}
