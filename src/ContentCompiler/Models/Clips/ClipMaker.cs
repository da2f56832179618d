using System.Numerics;
using Engine;
using Maths;

namespace ContentCompiler.Models.Clips;

/// <summary>Plays a motion on the reference body and records it frame by frame.</summary>
internal sealed class ClipMaker(Skeleton skeleton)
{
    private const int FramesPerSecond = 30;

    public AnimationClip Make(Motion motion)
    {
        var rig = new Rig(skeleton);
        var frames = Math.Max(2, (int)MathF.Round(motion.Length * FramesPerSecond) + 1);
        var bones = skeleton.Bones.Where(bone => bone.Parent != null && !bone.Name.EndsWith("Grip") && bone.Name != "Eyes").ToArray();
        var (rotations, positions, scales) = (new List<Quaternion>(), new List<Vector3>(), new List<Vector3>());
        var (travel, heading) = (new List<Vector3>(), new List<float>());
        for (var frame = 0; frame < frames; frame++)
        {
            var controls = motion.At(motion.Length * frame / (frames - 1));
            rig.Pose(controls);
            foreach (var bone in bones)
                rotations.Add(Quaternion.Normalize(Quaternion.Inverse(rig.Turns[bone.Parent!.Name]) * rig.Turns[bone.Name]));
            positions.Add(rig.Places["Pelvis"] - skeleton.Find("Pelvis")!.Position);
            scales.Add(controls[Control.Eyes]);
            scales.Add(controls[Control.Size]);
            travel.Add(controls[Control.Travel]);
            heading.Add(controls[Control.Heading].X);
        }
        var moves = travel.Any(place => !place.Near(Vector3.Zero));
        var turns = heading.Any(degrees => degrees != 0);
        return new AnimationClip(motion.Name, frames, (frames - 1) / motion.Length, motion.Loop)
        {
            Turned = [.. bones.Select(bone => Skeleton.ObjectName(bone.Name))],
            Rotations = [.. rotations],
            Moved = [Skeleton.ObjectName("Pelvis")],
            Positions = [.. positions],
            Scaled = [Skeleton.ObjectName("Eyes"), Skeleton.ObjectName("Root")],
            Scales = [.. scales],
            RootPositions = moves ? [.. travel] : [],
            RootYaws = turns ? [.. heading] : [],
        };
    }
}
