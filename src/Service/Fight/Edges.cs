using System.Numerics;

namespace Service;

/// <summary>Where a place ends for those on foot. Nobody rushes, flees or is thrown beyond, where players could not follow.</summary>
internal sealed class Edges(Vector2[] ends)
{
    /// <summary>How near to an edge one comes.</summary>
    private const float Apart = 0.6f;

    /// <summary>Nothing ends anywhere.</summary>
    public static Edges None { get; } = new([]);

    /// <param name="file">Two points for each edge, as the content compiler writes them.</param>
    public static Edges Read(byte[] file)
    {
        var ends = new Vector2[file.Length / (4 * sizeof(float)) * 2];
        new BinaryReader(file).ReadBlock<Vector2>(ends);
        return new Edges(ends);
    }

    /// <summary>How far one comes on a straight way.</summary>
    public Vector3 Stop(Vector3 from, Vector3 to)
    {
        var (start, end, part) = (new Vector2(from.X, from.Z), new Vector2(to.X, to.Z), 1f);
        for (var i = 0; i < ends.Length; i += 2)
        {
            var along = Vector2.Normalize(ends[i + 1] - ends[i]);
            var across = new Vector2(-along.Y, along.X);
            var (before, after) = (Vector2.Dot(start - ends[i], across), Vector2.Dot(end - ends[i], across));
            if (before < 0) (before, after) = (-before, -after);
            if (after >= Apart || after >= before) continue;
            var reached = Math.Clamp((before - Apart) / (before - after), 0, 1);
            var place = Vector2.Dot(Vector2.Lerp(start, end, reached) - ends[i], along);
            if (place > -Apart && place < Vector2.Distance(ends[i], ends[i + 1]) + Apart) part = Math.Min(part, reached);
        }
        return Vector3.Lerp(from, to, part);
    }
}
