/*
 * Turns a description of shots into one clip of JPEG frames with an optional sound. Film walks the
 * children in order: each Shot is rendered to frames that are appended to those before it, and a
 * Sound is made into the clip's audio, the last one winning. An unknown child, a missing picture
 * or a film without frames ends the work with an error.
 */
using ContentCompiler.Models;
using ContentCompiler.Sounds;
using Engine;
using StbImageSharp;
using StbImageWriteSharp;

namespace ContentCompiler.Video;

/// <summary>Films still pictures: each shot moves over one and may fade in and out. A Sound inside plays along.</summary>
[ContentStep(".video.xml")]
internal sealed class VideoStep : FileStep
{
    private const int Quality = 82;

    protected override void Compile(SourceFile source, ContentJob job) =>
        job.Write(source.AssetPath + ".video", job.Keep(source.ReadText(), work => Film(source, work)));

    private static byte[] Film(SourceFile source, ContentJob job)
    {
        var node = new Node(source, source.ReadXml());
        var (width, height, rate) = (node.Count("width", 640), node.Count("height", 360), node.Number("rate", 15));
        node.Finish();
        var frames = new List<byte[]>();
        AudioClip? sound = null;
        foreach (var part in node.Children)
        {
            if (part.Kind == "Shot") frames.AddRange(Take(part));
            else if (part.Kind == "Sound") sound = new SoundMaker(part, Band.Read(job), source.AssetPath).Make();
            else throw part.Error($"There is no {part.Kind} in a video.");
        }
        if (frames.Count == 0) throw node.Error("There is no shot in this video.");
        return new VideoClip(width, height, rate, [.. frames], sound).ToBytes();

        byte[][] Take(Node node)
        {
            var path = node.Text("picture");
            if (job.Use(path) is not { } file) throw node.Error($"There is no picture {path}.");
            var shot = Shot.Read(node, ImageResult.FromMemory(file.ReadBytes(), StbImageSharp.ColorComponents.RedGreenBlue));
            // Rounded up, so that a broken last frame is still shown: 2.5 seconds at rate 15 are
            // 37.5, thus 38 frames, the last taken at 37/15 seconds.
            var shown = new byte[(int)MathF.Ceiling(shot.Seconds * rate)][];
            // Each turn has its own stream and fills only its own slot, so frames stay in order
            // whichever thread finishes first.
            Parallel.For(0, shown.Length, i =>
            {
                using var stream = new MemoryStream();
                var pixels = shot.Take((float)i / rate, width, height);
                new ImageWriter().WriteJpg(pixels, width, height, StbImageWriteSharp.ColorComponents.RedGreenBlue, stream, Quality);
                shown[i] = stream.ToArray();
            });
            return shown;
        }
    }
}
