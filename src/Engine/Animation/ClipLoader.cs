/*
 * Turns a clip into a flat run of bytes and back. Nothing in the stream names or tags a value, so
 * Write and Read must handle the same values, in the same types and order. A value added to one
 * needs its twin at the same place in the other, and clips written before such a change no longer
 * fit.
 */
using System.Numerics;

namespace Engine;

/// <summary>Reads compiled clips.</summary>
[AssetLoader(Extension, Parallel = true)]
public sealed class ClipLoader : AssetLoader<AnimationClip>
{
    public const string Extension = ".clip";

    public static byte[] Write(AnimationClip clip)
    {
        using var file = new MemoryStream();
        using var writer = new BinaryWriter(file);
        writer.Write(clip.Name);
        writer.Write(clip.FrameCount);
        writer.Write(clip.FramesPerSecond);
        writer.Write(clip.Loop);
        writer.WriteArray(clip.Turned);
        writer.WriteArray(clip.Rotations);
        writer.WriteArray(clip.Moved);
        writer.WriteArray(clip.Positions);
        writer.WriteArray(clip.Scaled);
        writer.WriteArray(clip.Scales);
        writer.WriteArray(clip.RootPositions);
        writer.WriteArray(clip.RootYaws);
        return file.ToArray();
    }

    protected override AnimationClip Read(AssetFile file)
    {
        using var reader = new BinaryReader(new MemoryStream(file.Bytes));
        // Arguments are evaluated from left to right and the initializer after them from top to
        // bottom, so reordering these lines changes what is read.
        return new AnimationClip(reader.ReadString(), reader.ReadInt32(), reader.ReadSingle(), reader.ReadBoolean())
        {
            Turned = reader.ReadTexts(),
            Rotations = reader.ReadArray<Quaternion>(),
            Moved = reader.ReadTexts(),
            Positions = reader.ReadArray<Vector3>(),
            Scaled = reader.ReadTexts(),
            Scales = reader.ReadArray<Vector3>(),
            RootPositions = reader.ReadArray<Vector3>(),
            RootYaws = reader.ReadArray<float>(),
        };
    }
}
