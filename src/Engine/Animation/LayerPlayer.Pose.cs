using System.Numerics;
using Maths;

namespace Engine;

internal sealed partial class LayerPlayer
{
    private readonly Pose _pose = new();
    private Pose? _leftPose;
    private bool _leavesPose;

    /// <summary>How much of the layer's pose comes from clips; a state without any lets the layers before show through.</summary>
    public float Presence
    {
        get
        {
            var share = InFade ? Smooth(_progress) : 0;
            return (_current.ClipCount > 0 ? 1 - share : 0) + (_next.ClipCount > 0 ? share : 0);
        }
    }

    /// <summary>Looks up the bones of what plays; clips that play for the first time make the skeleton grow.</summary>
    public void Bind(Skeleton skeleton)
    {
        foreach (var clip in _current.Clips) skeleton.MapOf(clip);
        foreach (var clip in _next.Clips) skeleton.MapOf(clip);
    }

    /// <summary>The pose of what plays.</summary>
    public Pose Sample(Skeleton skeleton)
    {
        _pose.Clear(skeleton.Count);
        var share = InFade ? Smooth(_progress) : 0;
        // Beside an empty state, the other one gives the whole pose and only its presence changes.
        if (_index > 0 && InFade) share = _next.ClipCount == 0 ? 0 : _current.ClipCount == 0 ? 1 : share;
        if (_leavesPose && InFade) _pose.Add(_leftPose!, 1 - share);
        else Add(_current, skeleton, 1 - share);
        if (InFade) Add(_next, skeleton, share);
        _pose.Finish();
        return _pose;
    }

    /// <summary>The body's travel in this frame along its own axes, and the degrees that it turned.</summary>
    public (Vector3 Position, float Yaw) RootMotion()
    {
        var (position, yaw) = RootMotion(_current);
        if (!InFade) return (position, yaw);
        var (nextPosition, nextYaw) = RootMotion(_next);
        return (Vector3.Lerp(position, nextPosition, _progress), float.Lerp(yaw, nextYaw, _progress));
    }

    private void KeepPose() => (_leftPose ??= new Pose()).CopyFrom(_pose);

    private void Add(in StateRun run, Skeleton skeleton, float weight)
    {
        var time = run.ClipTime(run.Time);
        for (var i = 0; i < run.ClipCount; i++)
            _pose.Add(run.Clips[i], skeleton.MapOf(run.Clips[i]), time, weight * run.WeightOf(i));
    }

    private static (Vector3 Position, float Yaw) RootMotion(in StateRun run)
    {
        var (position, yaw) = (Vector3.Zero, 0f);
        for (var i = 0; i < run.ClipCount; i++)
        {
            var travel = Travel(run.Clips[i], run.Before, run.Time);
            position += travel.Position * run.WeightOf(i);
            yaw += travel.Yaw * run.WeightOf(i);
        }
        return (position, yaw);
    }

    private static (Vector3 Position, float Yaw) Travel(AnimationClip clip, double from, double to)
    {
        if (clip.RootPositions.Length == 0 && clip.RootYaws.Length == 0 || from == to) return default;
        if (!clip.Loop) return Travel(clip, (float)from, (float)to);
        var pass = Math.Floor(from);
        if (to <= pass + 1 && to >= pass) return Travel(clip, (float)(from - pass), (float)(to - pass));

        // The clip began anew: the rest of the old pass, then the beginning of the new one.
        var (position, yaw) = Travel(clip, (float)(from - pass), to > from ? 1 : 0);
        var (further, furtherYaw) = Travel(clip, to > from ? 0 : 1, (float)(to - Math.Floor(to)));
        return (position + Vector3.Transform(further, Rotation.FromEuler(0, yaw)), yaw + furtherYaw);
    }

    private static (Vector3 Position, float Yaw) Travel(AnimationClip clip, float from, float to)
    {
        var (start, startYaw) = clip.RootAt(from);
        var (end, endYaw) = clip.RootAt(to);
        return (Vector3.Transform(end - start, Rotation.FromEuler(0, -startYaw)), endYaw - startYaw);
    }

    /// <summary>Fades begin and end gently.</summary>
    private static float Smooth(float t) => t * t * (3 - 2 * t);
}
