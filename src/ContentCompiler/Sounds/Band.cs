using ContentCompiler.Models;

namespace ContentCompiler.Sounds;

/// <summary>The instruments that all sounds may use.</summary>
internal static class Band
{
    private const string File = "Sounds/Band.instruments.xml";

    public static Dictionary<string, Instrument> Read(ContentJob job)
    {
        var instruments = new Dictionary<string, Instrument>();
        if (job.Use(File) is not { } file) return instruments;
        foreach (var node in new Node(file, file.ReadXml()).Children) Add(instruments, node);
        return instruments;
    }

    public static void Add(Dictionary<string, Instrument> instruments, Node node)
    {
        var instrument = Instrument.Read(node);
        if (!instruments.TryAdd(instrument.Name, instrument)) throw node.Error($"There are two instruments {instrument.Name}.");
    }
}
