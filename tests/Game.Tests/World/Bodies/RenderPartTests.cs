/*
 * Covers what the parts module does to a body as a whole: transparency, material values,
 * visibility, level of detail and screen light, as well as the parsing of colours. The tests go
 * through the module of an entered body and then read the single renderers, since a change counts
 * only when it has reached each part.
 */
using System.Numerics;

namespace Game.Tests.World.Bodies;

public class RenderPartTests : BodyHost
{
    [Fact]
    public void Body_wide_changes_reach_every_part()
    {
        var body = Enter(Look(Wear(Shirt, Sword)));
        Frames(2);
        var parts = body._partsModule!;
        Assert.Equal(3, parts.GetMaterialEffectorCount());
        parts.SetTransparent(0);
        Assert.Empty(Seen(body));
        parts.SetTransparent(0.5f);
        Assert.Equal(3, Seen(body).Count());
        parts.SetFloat("_Dissolve", 0.25f);
        // A property that the materials lack must be passed over without an exception.
        parts.SetFloat("_NoSuchThing", 1);
        Assert.All(body.GO.GetComponentsInChildren<SkinnedMeshRenderer>(), part => Assert.Equal(0.25f, part.Material!.GetFloat("_Dissolve")));
        Assert.True(parts.GetBoundBox().Contains(body.TF.Position + Vector3.UnitY));

        body.VisibleSkin(false);
        Assert.All(body.GO.GetComponentsInChildren<SkinnedMeshRenderer>(), part => Assert.False(part.Enabled));
    }

    [Theory]
    [InlineData(1, 4)]
    [InlineData(6, 2)]
    [InlineData(9, 1)]
    [InlineData(11, 4)]
    public void Who_is_far_away_is_drawn_with_less_effort(float distance, int bones)
    {
        var camera = new SceneObject("Camera").AddComponent<Camera>();
        camera.IsMain = true;
        // With a layer distance of 10, a body at 6 gets two bones per vertex and one at 9 a single
        // bone. At 11, past that distance, it is back at four.
        camera.LayerDistances[(int)eObjectLayer.Friend] = 10;
        var body = Enter(Look(Wear(Shirt)));
        body.SetPosition(new Vector3(0, 0, distance));
        Frames(2);
        body._partsModule!.UpdateRenderCuller = true;
        Frames(1);
        Assert.All(body.GO.GetComponentsInChildren<SkinnedMeshRenderer>(), part => Assert.Equal(bones, part.BonesPerVertex));
    }

    [Fact]
    public void Who_stood_in_the_light_of_a_screen_stands_in_that_of_the_world_afterwards()
    {
        var body = Enter(null);
        // The shell hangs on the model and is no part of the look, so it survives into the next
        // body that uses the model.
        var shell = new SceneObject("Shell", body.GO.GetComponentInChildren<Animator>()!.Transform).AddComponent<MeshRenderer>();
        shell.SharedMaterial = new Material("Quillmoth/Character");
        shell.Owner.AddComponent<MaterialEffector>();
        // The effector was added after the body was set up, so the module has to collect its
        // effectors again to reach it.
        body._partsModule!.InitializeMaterialEffectors();
        ScreenLight.Shine(body);
        Assert.True(shell.Material!.HasKeyword("USERLIGHT_ON"));
        Global.ObjectManager.Destroy(body, bInstantly: true);
        // Enter runs before the shell's root is read, so this proves that the new body took over
        // the same model.
        Assert.Same(Enter(null).GO, shell.Transform.Root.Owner);
        Assert.False(shell.Material!.HasKeyword("USERLIGHT_ON"));
    }

    [Theory]
    [InlineData("255,128,0", ",", true, 128 / 255f)]
    [InlineData("255,128", ",", false, 1)]
    [InlineData("255 x 0", " ", true, 0)]
    [InlineData("", ",", false, 1)]
    public void Colours_are_three_numbers(string text, string separator, bool isColor, float green)
    {
        var color = Color.White;
        // Text with too few numbers is refused and leaves the colour white, hence green 1. A piece
        // that is no number, like the x, counts as 0. The call stands first in the tuple because
        // green must be read after it.
        Assert.Equal((isColor, green), (CharacterRootPart.GetColor(text, separator, ref color), color.G));
    }
}
