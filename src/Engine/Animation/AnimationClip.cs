using System.Numerics;
using Maths;

namespace Engine;

/// <summary>
/// Movement of named bones or objects, in even frames. It holds changes from the resting placement along the axes of the
/// animator's object, so that one clip moves every body whose resting pose is alike, however its bones are turned.
/// </summary>
public sealed class AnimationClip : EngineObject
{
    public AnimationClip(string name, int frameCount, float framesPerSecond, bool loop)
    {
        Name = name;
        NameHash = TextHash.Of(name);
        FrameCount = Math.Max(1, frameCount);
        FramesPerSecond = framesPerSecond;
        Loop = loop;
        Length = Math.Max(0, frameCount - 1) / framesPerSecond;
    }

    public int NameHash { get; }

    public int FrameCount { get; }

    public float FramesPerSecond { get; }

    /// <summary>Seconds from the first frame to the last, which equals the first when the clip loops.</summary>
    public float Length { get; }

    public bool Loop { get; }

    /// <summary>Names, or paths with slashes, of what is turned; <see cref="Rotations"/> has one value for each in every frame.</summary>
    public string[] Turned { get; init; } = [];

    public Quaternion[] Rotations { get; init; } = [];

    public string[] Moved { get; init; } = [];

    public Vector3[] Positions { get; init; } = [];

    public string[] Scaled { get; init; } = [];

    public Vector3[] Scales { get; init; } = [];

    /// <summary>How far the whole body has travelled by each frame; empty for clips that stay in place.</summary>
    public Vector3[] RootPositions { get; init; } = [];

    /// <summary>Degrees that the whole body has turned by each frame.</summary>
    public float[] RootYaws { get; init; } = [];

    /// <summary>Splits a time, 0 to 1, into a frame and the way to the next one.</summary>
    internal (int Frame, float Part) FrameAt(float time)
    {
        var at = Math.Clamp(time, 0, 1) * (FrameCount - 1);
        var frame = Math.Min((int)at, Math.Max(0, FrameCount - 2));
        return (frame, at - frame);
    }

    /// <summary>Travel and turn of the body at a time, 0 to 1.</summary>
    internal (Vector3 Position, float Yaw) RootAt(float time)
    {
        var (frame, part) = FrameAt(time);
        var next = Math.Min(frame + 1, FrameCount - 1);
        var position = RootPositions.Length == 0 ? Vector3.Zero : Vector3.Lerp(RootPositions[frame], RootPositions[next], part);
        var yaw = RootYaws.Length == 0 ? 0 : float.Lerp(RootYaws[frame], RootYaws[next], part);
        return (position, yaw);
    }
}
