/*
 * Reads the keys of a clip into one curve for each bone and kind of change, then samples the
 * curves at even times to make the clip. The constructor does all the reading, and Make only
 * samples. Both find a curve by the bone's name without spaces plus an ending, so the endings must
 * agree between them. Bones that no key names are left out of the clip.
 */
using System.Numerics;
using Engine;
using Maths;

namespace ContentCompiler.Models.Clips;

/// <summary>
/// A movement of things that are no persons: wings, lids, doors. Keys name the bones without spaces, in degrees; "Lid.at" moves a
/// bone and "Lid.size" scales it.
/// </summary>
internal sealed class FreeMotion
{
    private const int FramesPerSecond = 30;

    private readonly Skeleton _skeleton;
    private readonly string _name;
    private readonly float _length;
    private readonly bool _loop;
    private readonly Dictionary<string, Curve> _curves = [];

    public FreeMotion(Node node, Skeleton skeleton)
    {
        _skeleton = skeleton;
        _name = node.Text("name");
        _length = node.Number("length", 1);
        _loop = node.Flag("loop");
        foreach (var key in node.Children.Where(child => child.Kind == "Key"))
        {
            var time = key.Number("at", 0);
            foreach (var bone in skeleton.Bones)
            {
                Read(key, time, Attribute(bone), Vector3.Zero);
                Read(key, time, Attribute(bone) + ".at", Vector3.Zero);
                Read(key, time, Attribute(bone) + ".size", Vector3.One);
            }
            key.Finish();
        }
        node.Finish();
    }

    public AnimationClip Make()
    {
        // A length of 1 gives 31 frames, the last at the very end. There are at least two, because
        // the times and the frame rate rest on frames - 1.
        var frames = Math.Max(2, (int)MathF.Round(_length * FramesPerSecond) + 1);
        var times = Enumerable.Range(0, frames).Select(frame => _length * frame / (frames - 1)).ToArray();
        // Values are laid out frame by frame, and within a frame in the order of these arrays, so
        // the names must come from the same arrays.
        var (turned, moved, scaled) = (With(""), With(".at"), With(".size"));
        return new AnimationClip(_name, frames, (frames - 1) / _length, _loop)
        {
            Turned = Names(turned),
            Rotations = [.. times.SelectMany(time => turned.Select(bone => Rotation.FromEuler(At(bone, "", time))))],
            Moved = Names(moved),
            Positions = [.. times.SelectMany(time => moved.Select(bone => At(bone, ".at", time)))],
            Scaled = Names(scaled),
            Scales = [.. times.SelectMany(time => scaled.Select(bone => At(bone, ".size", time)))],
        };
    }

    private static string Attribute(Bone bone) => bone.Name.Replace(" ", "");

    private void Read(Node key, float time, string attribute, Vector3 rest)
    {
        if (!key.Has(attribute)) return;
        if (!_curves.TryGetValue(attribute, out var curve)) _curves.Add(attribute, curve = new Curve());
        // Keys stay in the order of the file, and the curve looks for the first one later than the
        // time asked for, so they must be written in rising time.
        curve.Add(time, key.Change(attribute, rest));
    }

    private Bone[] With(string ending) => [.. _skeleton.Bones.Where(bone => _curves.ContainsKey(Attribute(bone) + ending))];

    private string[] Names(Bone[] bones) => Array.ConvertAll(bones, bone => _skeleton.ObjectName(bone.Name));

    /// <summary>
    /// In a loop the curve wraps the full length back to 0, so the last frame equals the first.
    /// </summary>
    private Vector3 At(Bone bone, string ending, float time) => _curves[Attribute(bone) + ending].At(time, _loop ? _length : 0);
}
