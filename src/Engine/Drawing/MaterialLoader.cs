/*
 * Turns the attributes of a template node into a material. Read parses a stored file and passes it
 * to Build, which can also be called with a node from elsewhere. Build picks the shader first,
 * because each further attribute is checked against the properties that shader knows, and the form
 * of the value then decides how it is read.
 */
using System.Globalization;
using System.Numerics;
using Maths;

namespace Engine;

/// <summary>Reads materials: a shader, and its properties by name as textures "@UI/Icon", colours "#FFD98A" or numbers.</summary>
[AssetLoader(Extension)]
public sealed class MaterialLoader : AssetLoader<Material>
{
    public const string Extension = ".material";

    /// <summary>Builds a material; what cannot be read is reported and left at the shader's own value.</summary>
    public static Material Build(TemplateNode node, ITemplateSource source)
    {
        var material = new Material(node.Attribute("shader") ?? "Lit");
        if (!material.Source.Known) source.Report(node.Line, $"There is no shader {material.Shader}.");
        foreach (var (name, value, line) in node.Attributes)
        {
            // With an unknown shader the rest is skipped, name and queue too, so that one report
            // stands for all.
            if (name == "shader" || !material.Source.Known) continue;
            if (name == "name") material.Name = value;
            else if (name == "queue" && int.TryParse(value, out var queue)) material.Queue = queue;
            else if (name == "keywords")
                foreach (var keyword in value.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)) material.SetKeyword(keyword, true);
            else if (!material.Has(name)) source.Report(line, $"The shader {material.Shader} has no {name}.");
            else if (value.StartsWith('@')) material.Set(name, source.Load<Texture>(value[1..], line));
            else if (value.StartsWith('#') && Color.TryParse(value, out var color)) material.Set(name, color);
            else if (ReadNumbers(value) is { } numbers) material.Set(name, numbers);
            else source.Report(line, $"{name}: \"{value}\" is no texture, colour or numbers.");
        }
        return material;
    }

    protected override Material Read(AssetFile file) => Build(TemplateNode.FromBytes(file.Bytes), new StoredSource(file.Path));

    /// <summary>
    /// Takes one to four numbers with a decimal point, whatever the system's language; missing ones
    /// stay 0, so "0.5 2" gives (0.5, 2, 0, 0). One unreadable word makes the whole value null.
    /// </summary>
    private static Vector4? ReadNumbers(string text)
    {
        var vector = Vector4.Zero;
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (words.Length is 0 or > 4) return null;
        for (var i = 0; i < words.Length; i++)
        {
            if (!float.TryParse(words[i], NumberStyles.Float, CultureInfo.InvariantCulture, out var number)) return null;
            vector[i] = number;
        }
        return vector;
    }
}
