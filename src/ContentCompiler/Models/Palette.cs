/*
 * Loads the shared colour file into a table from name to paint, which Find then answers from.
 */
using System.Numerics;
using Maths;

namespace ContentCompiler.Models;

/// <summary>The named colours that all models share.</summary>
internal sealed class Palette
{
    public const string Path = "Models/Lanternreach.palette.xml";

    private readonly Dictionary<string, Paint> _colors = [];

    public static Palette Read(ContentJob job)
    {
        var file = job.Use(Path) ?? throw new ContentException(job.Sources[0], 0, $"{Path} is missing.");
        var palette = new Palette();
        foreach (var node in new Node(file, file.ReadXml()).Children)
        {
            if (!Color.TryParse(node.Text("rgb"), out var color)) throw node.Error($"{node.Text("rgb")} is no colour.");
            // A name given twice keeps the later colour, and shine is 0 unless stated.
            palette._colors[node.Text("name")] = new Paint(new Vector3(color.R, color.G, color.B), Shine: node.Number("shine", 0));
            node.Finish();
        }
        return palette;
    }

    /// <summary>
    /// Null for an unknown name, so the caller decides whether that is an error.
    /// </summary>
    public Paint? Find(string name) => _colors.TryGetValue(name, out var paint) ? paint : null;
}
