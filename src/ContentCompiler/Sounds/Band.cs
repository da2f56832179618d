/*
 * Gathers instruments by name, first from the shared file, then from the nodes that the caller
 * adds. A name may occur once in both together, so a sound cannot replace a shared instrument; the
 * error points at the later node.
 */
using ContentCompiler.Models;

namespace ContentCompiler.Sounds;

/// <summary>The instruments that all sounds may use, and those that a file adds.</summary>
internal static class Band
{
    private const string File = "Sounds/Band.instruments.xml";

    public static Dictionary<string, Instrument> Read(ContentJob job, params IEnumerable<Node> added)
    {
        var shared = job.Use(File) is { } file ? new Node(file, file.ReadXml()).Children : [];
        var instruments = new Dictionary<string, Instrument>();
        foreach (var node in shared.Concat(added))
        {
            var instrument = Instrument.Read(node);
            if (!instruments.TryAdd(instrument.Name, instrument)) throw node.Error($"There are two instruments {instrument.Name}.");
        }
        return instruments;
    }
}
