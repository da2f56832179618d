using System.Numerics;
using Engine;
using Maths;

namespace ContentCompiler.Models.Clips;

/// <summary>Plays a motion on the reference body and records it frame by frame.</summary>
/// <param name="girth">How much thicker than a person the body is, so that it does not sink into the ground when it lies.</param>
internal sealed class ClipMaker(Skeleton skeleton, float girth = 0)
{
    private const int FramesPerSecond = 30;

    // Grips are held by their hands, and eyes only blink.
    private readonly Bone[] _turning = [.. skeleton.Bones.Where(bone => bone.Parent != null && !bone.Name.EndsWith("Grip", StringComparison.Ordinal) && bone.Name != "Eyes")];

    /// <param name="pace">Below 1 for heavy bodies that take longer for everything.</param>
    public AnimationClip Make(Motion motion, float pace = 1)
    {
        var frames = Record(motion);
        new Dangling(skeleton, "Cape", 0.17f).AddTo(frames, motion.Length, motion.Loop);
        new Dangling(skeleton, "Hair", 0.19f).AddTo(frames, motion.Length, motion.Loop);

        var travels = frames.Any(frame => !frame.Controls[Control.Travel].Near(Vector3.Zero));
        var turns = frames.Any(frame => frame.Controls[Control.Heading].X != 0);
        return new AnimationClip(motion.Name, frames.Length, (frames.Length - 1) / motion.Length * pace, motion.Loop)
        {
            Turned = [.. _turning.Select(bone => skeleton.ObjectName(bone.Name))],
            Rotations = [.. frames.SelectMany(frame => _turning.Select(bone => TurnOf(frame, bone)))],
            Moved = [skeleton.ObjectName("Pelvis")],
            Positions = [.. frames.Select(frame => frame.Places["Pelvis"] - skeleton.Find("Pelvis")!.Position)],
            Scaled = [skeleton.ObjectName("Eyes"), skeleton.ObjectName("Root")],
            Scales = [.. frames.SelectMany(frame => (Vector3[])[frame.Controls[Control.Eyes], frame.Controls[Control.Size]])],
            RootPositions = travels ? [.. frames.Select(frame => frame.Controls[Control.Travel])] : [],
            RootYaws = turns ? [.. frames.Select(frame => frame.Controls[Control.Heading].X)] : [],
        };
    }

    private Frame[] Record(Motion motion)
    {
        var rig = new Rig(skeleton);
        var frames = new Frame[Math.Max(2, (int)MathF.Round(motion.Length * FramesPerSecond) + 1)];
        for (var i = 0; i < frames.Length; i++)
        {
            // A loop ends where it begins, although its time has run on.
            var time = motion.Length * i / (frames.Length - 1);
            var controls = motion.At(time);
            var upright = Vector3.Transform(Vector3.UnitY, Rotation.FromEuler(controls[Control.Turn])).Y;
            controls.Add(Control.Hips, new Vector3(0, girth * (1 - MathF.Abs(upright)), 0));
            rig.Pose(controls);
            frames[i] = new Frame(controls, new Dictionary<string, Quaternion>(rig.Turns), new Dictionary<string, Vector3>(rig.Places));
        }
        return frames;
    }

    private static Quaternion TurnOf(Frame frame, Bone bone) =>
        Quaternion.Normalize(Quaternion.Inverse(frame.Turns[bone.Parent!.Name]) * frame.Turns[bone.Name]);
}
