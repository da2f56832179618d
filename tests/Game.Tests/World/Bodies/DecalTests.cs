/*
 * Checks three components that place something relative to another object: a decal's projector, a
 * cloth anchor and a foot shadow. Each test builds bare scene objects, moves the one that leads,
 * and reads where the follower ends up. Some followers are updated by running frames, others by
 * calling their method directly.
 */
using System.Numerics;

namespace Game.Tests.World.Bodies;

public class DecalTests : GameHost
{
    [Fact]
    public void A_decal_fills_the_box_of_its_object()
    {
        var owner = new SceneObject("Mark");
        owner.Transform.SetLocal(new Vector3(5, 1, 0), Quaternion.Identity, new Vector3(2, 4, 3));
        var decal = owner.AddComponent<QXProjectorDecal>();
        decal.DecalMaterial = new Material("Projected");
        decal.TargetLayer = 1 << (int)eObjectLayer.Ground;
        decal.ClearProjector();
        decal.CreateProjector();
        var projector = Assert.Single(Scenes.FindComponents<Projector>());
        // For scale (2, 4, 3) the size is the height 4, the aspect is 2 / 4 = 0.5 and the depth is
        // twice 3. The projector therefore starts 3 behind the centre plus a margin of 0.1, at
        // -3.1.
        Assert.Equal((4f, 0.5f, 6f), (projector.OrthographicSize, projector.AspectRatio, projector.Far));
        Assert.Equal(-3.1f, projector.Transform.Position.Z, 0.0001f);
        Assert.Equal(~(1 << 19), projector.IgnoredLayers);

        owner.Transform.Position = Vector3.Zero;
        Frames(1);
        Assert.Equal(0, projector.Transform.Position.X);
        owner.SetActive(false);
        Assert.False(projector.Owner.Active);
        EngineObject.DestroyNow(owner);
        // The local still holds a reference, so this passes only because a destroyed component
        // compares equal to null.
        Assert.True(projector == null);
    }

    [Fact]
    public void Cloth_runs_ahead_by_half_of_its_parents_way()
    {
        var parent = new SceneObject("Shoulder");
        parent.Transform.EulerAngles = new Vector3(0, 90, 0);
        var cloth = new SceneObject("Cloth", parent.Transform).AddComponent<InteractiveClothAttachPoint>();
        Frames(2);
        Assert.Equal(0, cloth.Transform.LocalPosition.Length(), 0.0001f);
        parent.Transform.Position = new Vector3(2, 0, 0);
        cloth.UpdateClothOffsetCorrection();
        // The parent went 2, so the cloth stands at 2 + 1 = 3. The parent's quarter turn makes a
        // local offset that ignores rotation land on the wrong axis.
        Assert.Equal(3, cloth.Transform.Position.X, 0.0001f);
    }

    [Theory]
    [InlineData(1.5f, 0)]
    [InlineData(3, 2)]
    public void A_shadow_stays_on_the_ground_below_its_foot(float foot, float lift)
    {
        var shadow = new SceneObject("Shadow").AddComponent<SetShadowPosition>();
        var renderer = shadow.Owner.AddComponent<MeshRenderer>();
        renderer.SharedMaterial = new Material("Unlit");
        (shadow.foot, shadow.heightScale) = (new SceneObject("Foot").Transform, 2);
        shadow.foot.Position = new Vector3(4, foot, 5);
        Frames(1);
        // X and Z follow the foot while Y stays 0; the foot's height shows only in the material.
        Assert.Equal(new Vector3(4, 0, 5), shadow.Transform.Position);
        Assert.Equal(lift, renderer.Material!.GetFloat("_HeightAdd"));
    }
}
