/*
 * Estimates the size of each loaded asset from its dimensions and logs the largest, first singly
 * and then summed by type. ShowMemoryInfo weighs everything once, and TellLargest sorts and prints
 * both lists.
 */
using System.Globalization;
using System.Text;

namespace Game;

public sealed partial class Global
{
    private const int LinesAtOnce = 10;
    /// <summary>
    /// In bytes; the log divides by 1024, so this shows as 500Kb.
    /// </summary>
    private const long LargeSize = 512000;

    /// <summary>Writes to the error log which loaded assets take the most memory, one by one and by their kinds.</summary>
    public static void ShowMemoryInfo()
    {
        var all = Assets.Loaded.Select(asset => new MemInfo(asset.Name, asset.GetType().Name, SizeOf(asset))).ToList();
        TellLargest(all, static info => $"{info.name} {info.typeName}");
        Log.Error("---------------------------------");
        TellLargest(all.GroupBy(info => info.typeName).Select(kind => new MemInfo("", kind.Key, kind.Sum(info => info.memSize))), static info => info.typeName);
    }

    private static void TellLargest(IEnumerable<MemInfo> infos, Func<MemInfo, string> describe)
    {
        // Lines are gathered so that several share one log entry.
        var text = new StringBuilder();
        foreach (var (position, info) in infos.OrderByDescending(info => info.memSize).Index())
        {
            text.Append(CultureInfo.InvariantCulture, $"{describe(info)} {info.memSize / 1024f}Kb\n");
            // Position counts from 0, so the first entry holds eleven lines (0 to 10) and later
            // full ones ten.
            if (position > 0 && position % LinesAtOnce == 0)
            {
                Log.Error(text.ToString());
                text.Clear();
            }
            else if (info.memSize < LargeSize)
            {
                // The check follows the append, so the first small item is still listed: 900000,
                // 600000, 400000 and 300000 give three lines. At positions 10, 20 and so on the
                // size is not checked.
                break;
            }
        }
        if (text.Length > 0) Log.Error(text.ToString());
    }

    /// <summary>What weighs; everything else is small.</summary>
    private static long SizeOf(EngineObject asset) => asset switch
    {
        Texture texture => texture.Width * texture.Height * 4L,
        Mesh mesh => mesh.Vertices.Length * 36L + mesh.Triangles.Sum(triangles => triangles.Length) * 4L,
        AudioClip clip => (long)(clip.Length * clip.SampleRate) * clip.Channels * sizeof(short),
        _ => 0,
    };

    /// <summary>An asset with its size in bytes.</summary>
    public readonly record struct MemInfo(string name, string typeName, long memSize);
}
