/*
 * Moves a tree in and out of the view between camera and player and reads the _Alpha of its leaves
 * after a number of frames. The steps build on each other: each starts with the fading that the
 * one before has left.
 */
using System.Numerics;

namespace Game.Tests.World;

/// <summary>Things between the camera and the player.</summary>
public sealed class DiscovererTests : PlayHost
{
    [Fact]
    public void What_hides_the_player_fades_and_comes_back()
    {
        Begin(eWorldType.Town, 1);
        Rig.Owner.AddComponent<PlayerDiscoverer>();
        Frames(1);
        var shared = new Material("Lit");
        var tree = new SceneObject("Tree") { Layer = (int)eObjectLayer.Prop };
        tree.AddComponent<BoxCollider>().Size = new Vector3(1, 12, 1);
        var leaves = new SceneObject("Leaves", tree.Transform).AddComponent<MeshRenderer>();
        leaves.SharedMaterial = shared;
        tree.Transform.Position = Vector3.Lerp(Rig.Transform.Position, Player.Transform.Position, 0.5f) with { Y = 0 };
        Frames(12);
        Assert.InRange(Alpha(), 0.3f, 0.95f);
        Frames(30);
        Assert.Equal(0.2f, Alpha(), 0.001f);
        // The fading must work on the renderer's own material, or everything else that shares it
        // would fade, too.
        Assert.Equal(1, shared.GetFloat("_Alpha"));

        tree.Transform.Position = new Vector3(15, 0, 15);
        // The tree stays faint for a while after it has left the view, and is solid only after a
        // hundred frames.
        Frames(50);
        Assert.Equal(0.2f, Alpha(), 0.001f);
        Frames(50);
        Assert.Equal(1, Alpha(), 0.001f);

        // Also when the camera is in the middle of it.
        tree.Transform.Position = Rig.Transform.Position;
        Frames(50);
        Assert.Equal(0.2f, Alpha(), 0.001f);

        // Whoever has just come through a gate has seen nothing solid there.
        tree.Transform.Position = new Vector3(15, 0, 15);
        Frames(100);
        Assert.Equal(1, Alpha(), 0.001f);
        tree.Transform.Position = Player.Transform.Position + new Vector3(0, 0, 30);
        Player.SetPosition(Player.Transform.Position + new Vector3(0, 0, 34));
        // The camera stands at 26, the tree at 30 and the player at 34, counted from his old
        // place. Eight frames must do here, while the ordinary fading above was still under way
        // after twelve.
        Rig.Transform.Position = Player.Transform.Position + new Vector3(0, 4, -8);
        Frames(8);
        Assert.Equal(0.2f, Alpha(), 0.001f);

        float Alpha() => leaves.Material!.GetFloat("_Alpha");
    }
}
