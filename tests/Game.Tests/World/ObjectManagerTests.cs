/*
 * Exercises the registry of world objects behind Global.ObjectManager: creation from templates,
 * instant and deferred destruction, lookups and messages. Most tests register a Probe, step the
 * host with Frames and compare the calls that the probe wrote down, so the order of registering,
 * stepping and destroying is the thing under test. A destroyed object compares equal to null while
 * its managed fields stay readable, which is why ids and call lists are still read after such an
 * assertion.
 */
using System.Numerics;
using Game.Tests.App;
using MultiGame;

namespace Game.Tests.World;

public class ObjectManagerTests() : GameHost(CompiledContent.Folder)
{
    private static ObjectManager Objects => Global.ObjectManager;

    [Fact]
    public void Objects_are_made_from_templates_far_below_the_world_and_numbers_are_never_used_again()
    {
        Assert.Null(Objects.Create("LootingProp", new Probe.Info()));
        var first = Objects.Create("Prop", new Probe.Info(SceneId: 40, eObjectType.PROP, Row: 7))!;
        // Row becomes the table index and SceneId the network number. The height of -2000 keeps a
        // fresh object out of sight until somebody places it.
        Assert.Equal((7, 40, eObjectType.PROP, new Vector3(0, -2000, 0)),
            (first.tableIDX, first.NetworkSceneId, first._objectType, first.GetPosition()));
        Objects.AllDestroy();
        Assert.True(first == null);
        // The counter survives AllDestroy: the next id is exactly one higher, so an id kept from a
        // destroyed object cannot hit a newer one.
        Assert.Equal(first!._id + 1, Objects.Create("Prop", new Probe.Info())!._id);
    }

    [Fact]
    public void One_that_cannot_begin_leaves_nothing_behind()
    {
        var template = Probe.Make("Refusing");
        template.Refuses = true;
        Assert.Null(ObjectManager.CreateInstance(new Probe.Info(), template.Owner));
        Assert.Null(ObjectManager.CreateInstance(new Probe.Info(), new SceneObject("Bare")));
        // The one root left under each name is the template itself. A count of 2 would mean that
        // the rejected copy stayed in the scene.
        Assert.Equal(1, Scenes.Active.RootObjects.Count(root => root.Name == "Refusing"));
        Assert.Equal(1, Scenes.Active.RootObjects.Count(root => root.Name == "Bare"));
    }

    [Fact]
    public void Who_still_loads_rests_and_ends_once_it_has_loaded()
    {
        var loading = Registered();
        Frames(1);
        // The probe is not loaded yet, so even an instant destruction has to wait. Asking twice
        // must still lead to a single end.
        Objects.Destroy(loading, bInstantly: true);
        Objects.Destroy(loading, bInstantly: true);
        Frames(3);
        // Only the frame before the request brought an update. The three frames after it add
        // nothing, although the object is still alive.
        Assert.Equal(["update"], loading.Calls);
        Assert.True(loading);

        loading.Loaded = true;
        Frames(2);
        Assert.Equal(["update", "end"], loading.Calls);
        Assert.True(loading == null);
        Assert.Null(Objects.Find<QXObject>(loading!._id));
        Assert.DoesNotContain(Logged, line => line.Text.Contains("삭제") || line.Text == "cleanup error");
    }

    [Fact]
    public void An_end_may_bring_others_and_itself_again()
    {
        var (first, second) = (Registered(loaded: true), Registered(loaded: true));
        // Also runs for the end as well as for the update. Ending the first from its own update
        // therefore calls this hook again from inside Destroy, before the base class has done its
        // part, and asks for the same destruction once more. The expected calls, one update and
        // one end, show that this does not recurse.
        first.Also = _ =>
        {
            Objects.Destroy(second, bInstantly: false);
            Objects.Destroy(first, bInstantly: true);
        };
        Frames(1);
        Assert.True(first == null && second, "The first ends while it is updated, the second at the beginning of the next frame.");
        Frames(1);
        Assert.True(second == null);
        Assert.Equal(["update", "end"], first!.Calls);
    }

    [Fact]
    public void A_failing_object_does_not_stop_the_others()
    {
        var (failing, other) = (Registered(loaded: true), Registered());
        // The hook throws on the update and again on the end, hence two logged exceptions. The
        // second one leaves Probe.Destroy before base.Destroy is reached, and the object must be
        // gone nevertheless.
        failing.Also = call => throw new InvalidOperationException(call);
        Frames(1);
        Objects.Destroy(failing, bInstantly: true);
        Assert.True(failing == null);
        Assert.Equal(["update"], other.Calls);
        Assert.Equal(2, Logged.Count(line => line.Kind == LogKind.Exception));
    }

    [Fact]
    public void An_object_that_vanished_without_the_registry_is_forgotten()
    {
        var lost = Registered(loaded: true);
        lost._networkSceneID = 5;
        // The request is still waiting for the next frame when the engine object is torn down
        // directly. The number must be unknown at once, and working off the stale request logs one
        // error, not one per frame.
        Objects.Destroy(lost, bInstantly: false);
        EngineObject.DestroyNow(lost.Owner);
        Assert.False(Objects.HasByNID(5));
        Frames(2);
        Objects.Foreach((_, left) => Assert.NotSame(lost, left));
        Assert.Single(Logged, line => line.Text == "cleanup error");
    }

    [Fact]
    public void Objects_are_found_by_kind_number_and_class()
    {
        var (prop, pawn) = (Registered(), new SceneObject().AddComponent<QXPawn>());
        Objects.Register(pawn);
        prop._networkSceneID = pawn._networkSceneID = 9;
        prop._objectType = pawn._objectType = eObjectType.SUMMON;
        // Both objects share number and kind, and the probe was registered first. The search by
        // number passes over it to the pawn because of the class asked for, while the search by
        // kind gives null here. An id that belongs to another class gives null too.
        Assert.Same(pawn, Objects.FindByNID<QXPawn>(9));
        Assert.Null(Objects.Find<QXPawn>(eObjectType.SUMMON));
        Assert.Null(Objects.Find<QXPawn>(prop._id));
        Assert.True(Objects.HasByNID(9) && pawn.IsMonster);
    }

    [Fact]
    public void Messages_place_turn_and_hide_an_object()
    {
        var told = Registered();
        told.SetEulerAngles(new Vector3(10, 0, 5));
        // SETROT carries one angle in degrees and replaces the turn around Y alone: (10, 0, 5)
        // becomes (10, 90, 5).
        Objects.SendMessage(told._id, EMessageID.SETROT, 90f);
        Objects.SendMessage(told._id, EMessageID.SETPOS, new Vector3(1, 2, 3));
        Objects.SendMessage(told._id, EMessageID.DEACTIVATE);
        // A message to a number that nobody has passes without an exception, and the object hidden
        // just before stays hidden.
        Objects.SendMessage(-5, EMessageID.ACTIVATE);
        Assert.True((told.Transform.EulerAngles - new Vector3(10, 90, 5)).Length() < 0.001f);
        Assert.Equal((new Vector3(1, 2, 3), false), (told.GetPosition(), told.Owner.Active));
    }

    [Fact]
    public void A_loading_puppet_that_ends_leaves_no_copy_behind()
    {
        var puppet = new SceneObject("Puppet").AddComponent<QXPuppet>();
        var hasEnded = false;
        // The puppet's own handler is wrapped so that the test knows when it has run. By then the
        // puppet is long destroyed, and whatever the handler instantiated would have to be removed
        // again.
        Global.ResourceManager.LoadAssetAsync("UI/Hello", (operation, success) =>
        {
            puppet.OnAsyncLoadCompleted(operation, success);
            hasEnded = true;
        }, isResourceLoad: true);
        puppet.Destroy();
        EngineObject.DestroyNow(puppet.Owner);
        // Counted after the puppet is gone, so a copy left by the late handler would show as one
        // root more.
        var before = Scenes.Active.RootObjects.Count;
        FramesUntil(() => hasEnded);
        Assert.Equal(before, Scenes.Active.RootObjects.Count);
    }

    private static Probe Registered(bool loaded = false)
    {
        var made = Probe.Make();
        // Set before registering, so the registry meets the probe in the state that the test
        // wants; by default it still loads.
        made.Loaded = loaded;
        Objects.Register(made);
        return made;
    }
}
