/*
 * Gathers weighted clips and earlier poses into one rotation, offset and scale for each bone. The
 * order is Clear, then any number of Add, then Finish; only after that may the pose be read,
 * copied or covered. Meanwhile _turned and _scaled record how much weight each bone has received,
 * from which Finish works out the share left for rest. Offsets need no such record, because their
 * rest is zero.
 */
using System.Numerics;

namespace Engine;

/// <summary>
/// The changes from rest of each bone of a skeleton. Clips are added with their weights; what they leave of a bone's weight is
/// its resting placement.
/// </summary>
internal sealed class Pose
{
    private float[] _turned = [];
    private float[] _scaled = [];

    public Quaternion[] Rotations { get; private set; } = [];

    public Vector3[] Positions { get; private set; } = [];

    public Vector3[] Scales { get; private set; } = [];

    /// <summary>
    /// Clips have to be mapped before this, as LayerPlayer.Bind does, since mapping may add bones
    /// and Add does not enlarge the arrays. They only grow, so steady play allocates nothing here.
    /// </summary>
    public void Clear(int bones)
    {
        if (Rotations.Length < bones)
        {
            Rotations = new Quaternion[bones];
            Positions = new Vector3[bones];
            Scales = new Vector3[bones];
            _turned = new float[bones];
            _scaled = new float[bones];
        }
        Array.Clear(Rotations);
        Array.Clear(Positions);
        Array.Clear(Scales);
        Array.Clear(_turned);
        Array.Clear(_scaled);
    }

    /// <param name="time">0 to 1.</param>
    public void Add(AnimationClip clip, ClipMap map, float time, float weight)
    {
        var (frame, rest) = clip.FrameAt(time);
        // The last frame is blended with itself instead of reading past the end.
        var next = Math.Min(frame + 1, clip.FrameCount - 1);
        AddRotations(RowOf(clip.Rotations, frame, map.Turned), RowOf(clip.Rotations, next, map.Turned), map.Turned, rest, weight);
        AddVectors(RowOf(clip.Positions, frame, map.Moved), RowOf(clip.Positions, next, map.Moved), map.Moved, rest, weight, Positions);
        AddVectors(RowOf(clip.Scales, frame, map.Scaled), RowOf(clip.Scales, next, map.Scaled), map.Scaled, rest, weight, Scales);
        // AddVectors keeps no record of weights, and for scales Finish needs one.
        foreach (var bone in map.Scaled)
            if (bone >= 0) _scaled[bone] += weight;
    }

    /// <summary>Adds a pose that was finished before.</summary>
    public void Add(Pose pose, float weight)
    {
        // A kept pose may date from before the skeleton grew; bones that it lacks are filled up by
        // Finish.
        for (var i = 0; i < Math.Min(pose.Rotations.Length, Rotations.Length); i++)
        {
            AddRotation(i, pose.Rotations[i], weight);
            Positions[i] += pose.Positions[i] * weight;
            Scales[i] += pose.Scales[i] * weight;
            // A finished pose has a scale for every bone, so the whole weight counts.
            _scaled[i] += weight;
        }
    }

    /// <summary>Fills up with the resting placement.</summary>
    public void Finish()
    {
        for (var i = 0; i < Rotations.Length; i++)
        {
            // A bone turned with weight 0.3 gets 0.7 of no rotation. This must come before
            // normalizing, which would otherwise stretch the 0.3 to a full turn.
            AddRotation(i, Quaternion.Identity, Math.Max(0, 1 - _turned[i]));
            Rotations[i] = Quaternion.Normalize(Rotations[i]);
            // Scales are factors of the resting one: 2 at weight 0.25 gives 0.5, and the missing
            // 0.75 makes it 1.25.
            Scales[i] += new Vector3(Math.Max(0, 1 - _scaled[i]));
        }
    }

    /// <summary>Covers this finished pose with another, for each bone as far as its share says.</summary>
    public void Cover(Pose above, float[] shares, float weight)
    {
        // Both poses must hold at least as many bones as there are shares.
        for (var i = 0; i < shares.Length; i++)
        {
            var share = shares[i] * weight;
            if (share <= 0) continue;
            Rotations[i] = Quaternion.Lerp(Rotations[i], above.Rotations[i], share);
            Positions[i] = Vector3.Lerp(Positions[i], above.Positions[i], share);
            Scales[i] = Vector3.Lerp(Scales[i], above.Scales[i], share);
        }
    }

    /// <summary>
    /// The weights stay at zero, so the copy is for reading only; another Finish would mix rest
    /// into it again.
    /// </summary>
    public void CopyFrom(Pose pose)
    {
        Clear(pose.Rotations.Length);
        pose.Rotations.CopyTo(Rotations, 0);
        pose.Positions.CopyTo(Positions, 0);
        pose.Scales.CopyTo(Scales, 0);
    }

    /// <summary>
    /// A negative place marks a bone that was not found. It is skipped here rather than removed, so
    /// that i still fits the clip's columns.
    /// </summary>
    private void AddRotations(ReadOnlySpan<Quaternion> from, ReadOnlySpan<Quaternion> to, int[] bones, float rest, float weight)
    {
        for (var i = 0; i < bones.Length; i++)
            if (bones[i] >= 0) AddRotation(bones[i], Quaternion.Lerp(from[i], to[i], rest), weight);
    }

    private void AddRotation(int bone, Quaternion rotation, float weight)
    {
        // Both signs mean the same rotation; the nearer one blends the short way.
        Rotations[bone] += rotation * (Quaternion.Dot(Rotations[bone], rotation) < 0 ? -weight : weight);
        _turned[bone] += weight;
    }

    private static void AddVectors(
        ReadOnlySpan<Vector3> from, ReadOnlySpan<Vector3> to, int[] bones, float rest, float weight, Vector3[] into)
    {
        for (var i = 0; i < bones.Length; i++)
            if (bones[i] >= 0) into[bones[i]] += Vector3.Lerp(from[i], to[i], rest) * weight;
    }

    /// <summary>
    /// Frames lie one after another with one value per bone of the map: with 3 bones, frame 2
    /// covers the values 6 to 8.
    /// </summary>
    private static ReadOnlySpan<T> RowOf<T>(T[] values, int frame, int[] bones) => values.AsSpan(frame * bones.Length, bones.Length);
}
