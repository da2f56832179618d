/*
 * Checks how a skinned mesh is bent by its bones. The tests pose or bake a body of a single
 * vertex, so an expected place can be worked out by hand. MakeBody supplies three bones at the
 * origin with identity bind poses, and a vertex there ends up at the weighted sum of the bones'
 * places.
 */
using System.Numerics;
using Maths;

namespace Engine.Tests.Animation;

public sealed class SkinningTests : HeadlessHost
{
    /// <summary>
    /// Bone 1 is raised by 10/3 and weighs 0.3, which gives 1 with four bones. With two, the
    /// weights left over are scaled back to a sum of one: 0.3 / 0.8 × 10/3 = 1.25. With one, only
    /// bone 0 counts, and that has not moved.
    /// </summary>
    [Theory]
    [InlineData(4, 1f)]
    [InlineData(2, 1.25f)]
    [InlineData(1, 0f)]
    public void BonesPullAVertexByTheirWeights(int bonesPerVertex, float expected)
    {
        var renderer = MakeBody(new BoneWeight(0, 1, 2, 0, new Vector4(0.5f, 0.3f, 0.2f, 0)));
        renderer.Bones[1]!.Position = new Vector3(0, 10f / 3, 0);
        renderer.BonesPerVertex = bonesPerVertex;
        Host.Animation.Pose([renderer]);
        Assert.Equal(expected, renderer.Posed[0].Position.Y, 0.001f);
    }

    /// <summary>
    /// The bone stands at x = 5 like the object itself, so x drops out of the baked place and only
    /// the height of 1 and the turned shape remain.
    /// </summary>
    [Fact]
    public void TheBakedPoseHoldsShapesAndBonesInTheObjectsOwnSpace()
    {
        var renderer = MakeBody(new BoneWeight(0, 0, 0, 0, Vector4.UnitX));
        renderer.Transform.Position = new Vector3(5, 0, 0);
        renderer.Bones[0]!.SetPositionAndRotation(new Vector3(5, 1, 0), Rotation.FromEuler(0, 90));
        renderer.SetBlendShapeWeight(0, 50);
        var baked = new Mesh();
        renderer.Bake(baked);
        // Half of one unit forward, turned to the right.
        Assert.True(Vector3.Distance(new Vector3(0.5f, 1, 0), baked.Vertices[0]) < 0.001f, $"{baked.Vertices[0]}");
        Assert.True(Vector3.Distance(Vector3.UnitX, baked.Normals[0]) < 0.001f);
    }

    [Fact]
    public void APartTakesTheBonesOfTheBodyThatItIsPutOn()
    {
        var body = new SceneObject("body");
        body.AddComponent<Animator>();
        var spine = new SceneObject("Spine", body.Transform);
        var head = new SceneObject("Head", spine.Transform);
        var part = new SceneObject("hat", body.Transform).AddComponent<SkinnedMeshRenderer>();
        part.Mesh = new Mesh
        {
            Vertices = [Vector3.Zero],
            BoneNames = ["Head", "Antenna"],
            BindPoses = [Matrix4x4.Identity, Matrix4x4.Identity],
            BoneWeights = [new BoneWeight(0, 0, 0, 0, Vector4.UnitX)],
        };
        head.Transform.Position = Vector3.UnitY;
        Host.Animation.Pose([part]);
        // Bones are found by name below the body, and a name that the body lacks leaves null in
        // its place, so the indices in the weights stay right.
        Assert.Equal([head.Transform, null], part.Bones);
        Assert.Equal(Vector3.UnitY, part.Posed[0].Position);
    }

    private static SkinnedMeshRenderer MakeBody(BoneWeight weight)
    {
        var renderer = new SceneObject("skin").AddComponent<SkinnedMeshRenderer>();
        renderer.Bones = [.. Enumerable.Range(0, 3).Select(number => new SceneObject($"bone {number}").Transform)];
        renderer.Mesh = new Mesh
        {
            Vertices = [Vector3.Zero],
            Normals = [Vector3.UnitZ],
            BindPoses = [Matrix4x4.Identity, Matrix4x4.Identity, Matrix4x4.Identity],
            BoneWeights = [weight],
            BlendShapes = [new BlendShape("Long", [Vector3.UnitZ])],
        };
        return renderer;
    }
}
