/*
 * Sets a PlayerDiscoverer behind a large monster and checks that the monster turns see-through
 * while it hides the player, then that target marks vanish during a conversation. Both tests enter
 * a hunting ground and wait with FramesUntil, as bodies and marks take an unknown number of frames
 * to appear.
 */
using System.Numerics;
using Game.Tests.World.Commanders;

namespace Game.Tests.World;

/// <summary>Large monsters between the camera and the player.</summary>
public sealed class GiantTests : CharacterHost
{
    [Fact]
    public void One_looks_through_a_giant_that_hides_the_player()
    {
        var meadow = new Meadow(eWorldType.HuntingField);
        meadow.EnterOwn();
        var kiln = meadow.Enter<Monster>(meadow.MonsterOf(2013, new Vector3(0, 0, -3)));
        // The body must be complete and solid first. IsSolid is also false while there is no
        // renderer, so the wait for see-through could otherwise end before anything had been
        // hidden.
        FramesUntil(() => kiln.GetActorObject() is { IsChangeSkin: false } && IsSolid());
        var eye = new SceneObject("Eye").AddComponent<PlayerDiscoverer>();
        eye.Transform.Position = new Vector3(0, 4, -9);
        FramesUntil(() => !IsSolid());
        // Moved 9 aside, it leaves the line between eye and player free.
        kiln.SetPosition(new Vector3(9, 0, -3));
        FramesUntil(IsSolid);

        bool IsSolid() => kiln.GetActorObject()!.Owner.GetComponentsInChildren<SkinnedMeshRenderer>() is [var skin, ..] && skin.Material!.Queue == Material.OpaqueQueue;
    }

    [Fact]
    public void Nobody_is_marked_as_a_target_while_somebody_speaks()
    {
        const int lamp = 100;
        var meadow = new Meadow(eWorldType.HuntingField);
        var own = meadow.EnterOwn();
        new SceneObject("Eye").AddComponent<PlayerDiscoverer>();
        own.SetTargetCharacter(meadow.Enter<Monster>(meadow.MonsterOf(2001, new Vector3(0, 0, 9))), false, attachedFx: true);
        // Seeing the mark first makes its disappearance mean something; finishing the conversation
        // must bring it back.
        FramesUntil(IsMarked);
        Global.QuestManager.OpenConversationBox(lamp, null);
        FramesUntil(() => !IsMarked());
        Global.UIManager.GetUI<UIConversationBox>()!.OnComplete();
        FramesUntil(IsMarked);

        static bool IsMarked() => Scenes.FindComponents<QXProjectorDecal>().Exists(mark => mark.ActiveAndEnabled);
    }
}
