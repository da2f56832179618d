/*
 * Builds jointed test bodies that share one mesh, one material and one animation controller, so a
 * crowd differs only in its scene objects. Make hangs the bones in a tree below the body, binds
 * the skinned parts to them and adds the Animator last. The clips name their bones through the
 * same name table that Make uses, which is how a rotation finds its bone. Clip is also read
 * directly by the plain form of the animation.
 */
using System.Numerics;
using Engine;
using Maths;

namespace Bench.Bodies;

/// <summary>A body with the bones and corners of a dressed player, that stands and walks.</summary>
internal sealed record Mannequin(Animator Animator, Transform[] Bones, SkinnedMeshRenderer[] Parts)
{
    public const int BoneCount = 36;
    public const int VertexCount = PartCount * 500;
    public static readonly int Walks = TextHash.Of("Walks");

    private const int PartCount = 4;
    /// <summary>
    /// Static fields are set in the order of the text: the clips read these names, and the
    /// controller reads Clip, so this line has to stay above both.
    /// </summary>
    private static readonly string[] s_names = [.. Enumerable.Range(0, BoneCount).Select(number => $"Bone {number}")];
    private static readonly Mesh s_mesh = MakeMesh();
    private static readonly Material s_material = new("Lit");

    public static AnimationClip Clip { get; } = MakeClip("Walk", 31);

    private static readonly AnimationController s_controller = new(
        [new AnimationParameter("Walks", ParameterKind.Bool)],
        [
            new AnimationLayer(new AnimationMachine("Base")
            {
                States =
                [
                    new AnimationState("Stand") { Clips = [MakeClip("Stand", 61)], Transitions = [To("Walk", "Walks")] },
                    new AnimationState("Walk") { Clips = [Clip], Transitions = [To("Stand", "!Walks")] },
                ],
            }),
        ]);

    /// <summary>Those with even numbers stand before the camera, the others behind it.</summary>
    public static Mannequin Make(int number)
    {
        var body = new SceneObject($"Body {number}");
        // Each pair of numbers shares one spot in x, and ten pairs fill a row. Number 22 gives x =
        // 11 % 10 * 2 - 9 = -7 and z = 12 + 2 = 14; number 23 has the same x with z = -14.
        body.Transform.Position = new Vector3(number / 2 % 10 * 2 - 9, 0, (number % 2 == 0 ? 1 : -1) * (12 + number / 20 * 2));
        var bones = new Transform[BoneCount];
        // Limbs of five bones each hang on the first one.
        for (var i = 0; i < BoneCount; i++)
        {
            // Bones 1, 6, 11 and so on up to 31 start a limb at bone 0, the others follow the one
            // before, so 36 bones make a root and seven limbs.
            bones[i] = new SceneObject(s_names[i], i == 0 ? body.Transform : i % 5 == 1 ? bones[0] : bones[i - 1]).Transform;
            bones[i].LocalPosition = new Vector3(0, 0.2f, 0.02f);
        }
        var parts = new SkinnedMeshRenderer[PartCount];
        for (var i = 0; i < PartCount; i++)
        {
            parts[i] = new SceneObject("Part", body.Transform).AddComponent<SkinnedMeshRenderer>();
            (parts[i].Mesh, parts[i].SharedMaterial, parts[i].Bones, parts[i].RootBone) = (s_mesh, s_material, bones, bones[0]);
        }
        var animator = body.AddComponent<Animator>();
        animator.Controller = s_controller;
        return new Mannequin(animator, bones, parts);
    }

    private static StateTransition To(string state, string when) =>
        new() { To = state, Conditions = TransitionCondition.ParseAll(when), Fade = 0.2f };

    /// <summary>
    /// Rotations lie frame after frame: i / BoneCount is the frame and i % BoneCount the bone,
    /// which also shifts the phase. Dividing by frames - 1 makes the last frame equal the first, so
    /// the loop closes without a jump.
    /// </summary>
    private static AnimationClip MakeClip(string name, int frames) => new(name, frames, 30, loop: true)
    {
        Turned = s_names,
        Rotations = [.. Enumerable.Range(0, frames * BoneCount).Select(i => Rotation.FromEuler(
            20 * MathF.Sin(MathF.Tau * (i / BoneCount) / (frames - 1) + i % BoneCount), 0))],
        Moved = [s_names[0]],
        Positions = new Vector3[frames],
    };

    private static Mesh MakeMesh()
    {
        var count = VertexCount / PartCount;
        // The fixed seed gives the same corners in every run, so that results stay comparable.
        var dice = new Random(1);
        return new Mesh
        {
            Vertices = [.. Enumerable.Range(0, count).Select(_ => new Vector3(dice.NextSingle() - 0.5f, dice.NextSingle() * 1.8f, dice.NextSingle() - 0.5f))],
            Normals = [.. Enumerable.Repeat(Vector3.UnitY, count)],
            Triangles = [[.. Enumerable.Range(0, count - 2).SelectMany(i => (int[])[i, i + 1, i + 2])]],
            BindPoses = [.. Enumerable.Repeat(Matrix4x4.Identity, BoneCount)],
            // Two of three corners hang on one bone, as on the real bodies.
            BoneWeights = [.. Enumerable.Range(0, count).Select(i => i % 3 > 0
                ? new BoneWeight((byte)(i % BoneCount), 0, 0, 0, Vector4.UnitX)
                : new BoneWeight((byte)(i % BoneCount), (byte)((i + 1) % BoneCount), (byte)((i + 2) % BoneCount), 0, new Vector4(0.5f, 0.3f, 0.2f, 0)))],
        };
    }
}
