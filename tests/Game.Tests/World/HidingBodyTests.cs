/*
 * Checks which bodies PlayerDiscoverer makes see-through, for a monster, a townsperson or another
 * player near the line from the eye to the player. A body counts as solid while its first skinned
 * renderer draws in the opaque queue. Each test waits until what it watches is in its normal state
 * before provoking the change. The last one turns to target marks, which must be gone while a
 * conversation is open.
 */
using System.Numerics;
using Game.Tests.World.Commanders;

namespace Game.Tests.World;

/// <summary>Large monsters and people between the camera and the player.</summary>
public sealed class HidingBodyTests : CharacterHost
{
    private const int Kiln = 2013, OldPincer = 2004, Maud = 1001;

    [Theory]
    [InlineData(Kiln, 4)]
    [InlineData(OldPincer, 3)]
    [InlineData(Maud, 1.5f)]
    public void One_looks_through_whoever_hides_the_player(int who, float height)
    {
        var meadow = new Meadow(eWorldType.HuntingField);
        meadow.EnterOwn();
        var place = new Vector3(0, 0, -3);
        // People and monsters enter through different calls, but share the Commander type, so the
        // rest of the test is the same for both.
        Commander body = who == Maud ? meadow.Enter<NonPlayer>(meadow.PersonOf(who, place)) : meadow.Enter<Monster>(meadow.MonsterOf(who, place));
        FramesUntil(() => body.GetActorObject() is { IsChangeSkin: false } && IsSolid());
        var eye = new SceneObject("Eye").AddComponent<PlayerDiscoverer>();
        // The eye's height goes with the body's size: it has to sit low enough for a small one to
        // still cover the player.
        eye.Transform.Position = new Vector3(0, height, -9);
        FramesUntil(() => !IsSolid());
        body.SetPosition(new Vector3(9, 0, -3));
        FramesUntil(IsSolid);

        bool IsSolid() => body.GetActorObject()!.Owner.GetComponentsInChildren<SkinnedMeshRenderer>() is [var skin, ..] && skin.Material!.Queue == Material.OpaqueQueue;
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void An_opponent_beside_the_player_stays_solid_whatever_he_holds_out(float beside, bool isSolid)
    {
        // Turned by 90 degrees, he holds what he carries across the view. At 1 aside only that may
        // reach the line of sight, which is no reason to fade him; at 0 his body itself is in the
        // way.
        const float sideways = 90;
        var meadow = new Meadow(eWorldType.PVPHonor);
        meadow.EnterOwn();
        var body = meadow.Enter<Player>(meadow.PlayerOf(eCharacterClassType.Tovira, new Vector3(beside, 0, -1), sideways));
        FramesUntil(() => body.GetActorObject() is { IsChangeSkin: false } && IsSolid());
        new SceneObject("Eye").AddComponent<PlayerDiscoverer>().Transform.Position = new Vector3(0, 3, -9);
        // A fixed wait, because staying solid is no event to wait for: FramesUntil(IsSolid) would
        // succeed at once and prove nothing.
        Frames(60);
        Assert.Equal(isSolid, IsSolid());

        bool IsSolid() => body.GetActorObject()!.Owner.GetComponentsInChildren<SkinnedMeshRenderer>() is [var skin, ..] && skin.Material!.Queue == Material.OpaqueQueue;
    }

    [Fact]
    public void Nobody_is_marked_as_a_target_while_somebody_speaks()
    {
        const int lamp = 100;
        var meadow = new Meadow(eWorldType.HuntingField);
        var own = meadow.EnterOwn();
        // The mark is expected to go while a discoverer is at work in the scene, so one is added
        // although nobody hides the player.
        new SceneObject("Eye").AddComponent<PlayerDiscoverer>();
        own.SetTargetCharacter(meadow.Enter<Monster>(meadow.MonsterOf(2001, new Vector3(0, 0, 9))), false, attachedFx: true);
        FramesUntil(IsMarked);
        Global.QuestManager.OpenConversationBox(lamp, null);
        FramesUntil(() => !IsMarked());
        Global.UIManager.GetUI<UIConversationBox>()!.OnComplete();
        FramesUntil(IsMarked);

        // Looks at the whole scene for an active decal, so a second one from elsewhere would keep
        // this true.
        static bool IsMarked() => Scenes.FindComponents<QXProjectorDecal>().Exists(mark => mark.ActiveAndEnabled);
    }
}
