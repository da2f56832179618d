/*
 * Taps on a character shown on a page and checks which animation trigger answers. A case builds a
 * puppet with chest and hip bones, gives a CharacterTouchReaction its collider areas and sets the
 * height of the camera. The click lands on an image of the page, passes to the CharacterUISlot and
 * from there to the reaction, and the result is read back from the animator's parameters.
 */
using System.Numerics;
using Engine.Backend.Null;
using Engine.UI;
using Game.Tests.World.Motion;

namespace Game.Tests.World.Screens;

public sealed class CharacterTouchReactionTests : GameHost
{
    /// <summary>
    /// An area is 0.45 high and centred on its bone, so the chest covers heights from 1.175 to
    /// 1.625 and the hips from 0.775 to 1.225. A tap at 1.4 meets the chest, at 1 the hips and at 3
    /// nothing. At 1.2 it meets both, and with the chest moved 2 back the hips are nearer.
    /// </summary>
    [Theory]
    [InlineData(1.4f, 0, eObjectLayer.Ground, "Victory")]
    [InlineData(1, 0, eObjectLayer.Ground, "Select")]
    [InlineData(3, 0, eObjectLayer.Ground, "")]
    [InlineData(1.4f, 0, eObjectLayer.UI, "")]
    // The chest stands behind the hips here: the nearer one is meant.
    [InlineData(1.2f, 2, eObjectLayer.Ground, "Select")]
    public void ATapMovesTheBodyByWhatIsNearest(float height, float chestBehind, eObjectLayer layer, string trigger)
    {
        AnimationParameter[] triggers = [new("Select", ParameterKind.Trigger), new("Victory", ParameterKind.Trigger)];
        var puppet = new Puppet(Puppet.Controller(triggers, Puppet.Clip("Idle", 1))).SetUp();
        puppet.Body._animationModule = puppet.Animation;
        AddBone("Bip001 Spine1", new Vector3(0, 1.4f, chestBehind));
        AddBone("Bip001 Pelvis", new Vector3(0, 1, 0));
        var reaction = new SceneObject("Reaction").AddComponent<CharacterTouchReaction>();
        // The first entry is empty on purpose of the case: a gap in the list must not stop the
        // search among the others.
        reaction.Colliders = [null, AddArea(), AddArea()];
        reaction.SetCharacter(puppet.Body);

        var camera = new SceneObject("Camera").AddComponent<Camera>();
        camera.Transform.Position = new Vector3(0, height, -10);
        Tap(reaction, camera, layer);
        // A set trigger reads as true, so the first one found names the reaction. If none is set,
        // the empty text matches the cases that expect nothing.
        Assert.Equal(trigger, triggers.FirstOrDefault(one => puppet.Animator.GetBool(one.NameHash))?.Name ?? "");

        void AddBone(string name, Vector3 place) => new SceneObject(name, puppet.Animator.Transform).Transform.LocalPosition = place;
    }

    private static BoxCollider AddArea()
    {
        var area = new SceneObject("Area").AddComponent<BoxCollider>();
        area.Size = new Vector3(0.5f, 0.45f, 0.3f);
        return area;
    }

    /// <summary>In the middle of a screen that shows the character.</summary>
    private void Tap(CharacterTouchReaction reaction, Camera camera, eObjectLayer layer)
    {
        var page = new SceneObject("Page").AddComponent<Canvas>();
        page.Owner.AddComponent<HitTester>();
        var slot = page.Owner.AddComponent<CharacterUISlot>();
        (slot._Camera, slot.CharacterTouchReaction) = (camera, reaction);
        var area = page.Rect.Add<Image>("Area");
        // The image fills the page, so the middle of the window is sure to hit it, and its layer
        // alone decides whether the tap counts.
        area.Rect.Stretch();
        area.Owner.Layer = (int)layer;
        Host.Tick();

        var window = (NullWindow)Host.Settings.Window;
        window.MousePosition = new Vector2(window.Width / 2f, window.Height / 2f);
        window.Press(MouseButton.Left);
        // Press and release fall into separate ticks, so that the input sees the button go down
        // and then come up.
        Host.Tick();
        window.Release(MouseButton.Left);
        Host.Tick();
    }
}
