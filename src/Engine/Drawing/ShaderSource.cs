using System.Globalization;
using System.Numerics;
using System.Reflection;
using System.Text.RegularExpressions;

namespace Engine;

/// <summary>
/// A shader's text, and the properties that it declares with their defaults. How it is drawn are properties too: "_Queue",
/// "_BlendSrc", "_BlendDst", "_CullMode", "_DepthWrite", "_DepthTest".
/// </summary>
internal sealed partial class ShaderSource
{
    /// <summary>Ends the name of the uniform that takes a texture's tiling.</summary>
    public const string TilingEnding = "_Tiling";

    /// <summary>Begins keywords that are on when a material brings the property whose name follows.</summary>
    private const string Condition = "HAS";

    private static readonly Dictionary<string, ShaderSource> s_sources = [];
    private static readonly PropertyId s_queue = "_Queue", s_texture = "_MainTex";

    private readonly Dictionary<int, ShaderProperty> _byId;
    private readonly List<(PropertyId Property, ulong Keyword)> _conditions = [];

    private ShaderSource(string name, string text, bool known)
    {
        Name = name;
        Text = text;
        Known = known;
        Properties = [.. from Match match in Declaration().Matches(text) select Read(match)];
        _byId = Properties.DistinctBy(property => property.Id).ToDictionary(property => property.Id.Number);
        foreach (Match match in Keyword().Matches(text))
        {
            var keyword = match.Groups[1].Value;
            KeywordBits |= Keywords.BitOf(keyword);
            if (keyword.StartsWith(Condition, StringComparison.Ordinal)) _conditions.Add((keyword[Condition.Length..], Keywords.BitOf(keyword)));
        }
        Queue = TryGetDefault(s_queue, out var queue) ? (int)queue.X : Material.OpaqueQueue;
    }

    /// <summary>What stands before every shader.</summary>
    public static string Frame { get; } = Load("Frame")!;

    public string Name { get; }

    public int Number { get; } = s_sources.Count;

    public string Text { get; }

    /// <summary>False for the loud stand-in of a shader that does not exist.</summary>
    public bool Known { get; }

    public int Queue { get; }

    public IReadOnlyList<ShaderProperty> Properties { get; }

    /// <summary>The keywords that change this shader.</summary>
    public ulong KeywordBits { get; }

    /// <summary>Finds a shader by its name; folders before the name do not matter. Materials may be read on several threads.</summary>
    public static ShaderSource Find(string name)
    {
        lock (s_sources)
        {
            if (s_sources.TryGetValue(name, out var found)) return found;
            var text = Load(name[(name.LastIndexOf('/') + 1)..]);
            if (text == null) Log.Error($"There is no shader \"{name}\".");
            found = new ShaderSource(name, text ?? Load("Missing")!, text != null);
            s_sources.Add(name, found);
            return found;
        }
    }

    public bool TryGetDefault(PropertyId id, out Vector4 value)
    {
        var known = _byId.TryGetValue(id.Number, out var property);
        value = known ? property!.Default : default;
        return known;
    }

    /// <summary>The keywords that say what a thing brings with it: the shader then leaves out the rest.</summary>
    /// <param name="texture">Goes before the material's own.</param>
    public ulong ConditionsOf(PropertySet properties, Texture? texture)
    {
        var bits = 0ul;
        foreach (var (property, keyword) in _conditions)
            if (properties.TryGet(property, out _) || texture && property == s_texture) bits |= keyword;
        return bits;
    }

    private static string? Load(string file)
    {
        using var stream = Assembly.GetExecutingAssembly().GetManifestResourceStream(file + ".glsl");
        if (stream == null) return null;
        using var reader = new StreamReader(stream);
        return Include().Replace(reader.ReadToEnd(), match => Load(match.Groups[1].Value)!);
    }

    private static ShaderProperty Read(Match match)
    {
        var name = match.Groups["name"].Value;
        if (name.EndsWith(TilingEnding, StringComparison.Ordinal))
            return new ShaderProperty(name[..^TilingEnding.Length], ShaderValueKind.Tiling, Property.PlainTiling);
        var kind = match.Groups["type"].Value switch
        {
            "float" => ShaderValueKind.Float,
            "int" => ShaderValueKind.Int,
            "mat4" => ShaderValueKind.Matrix,
            "sampler2D" => ShaderValueKind.Texture,
            _ => ShaderValueKind.Vector,
        };
        var numbers = Digits().Matches(match.Groups["value"].Value);
        var value = kind == ShaderValueKind.Texture ? Property.PlainTiling : default;
        for (var i = 0; i < numbers.Count; i++) value[i] = float.Parse(numbers[i].Value, CultureInfo.InvariantCulture);
        return new ShaderProperty(name, kind, value);
    }

    [GeneratedRegex(@"^uniform (?<type>\w+) (?<name>\w+)(?: = (?:\w+\()?(?<value>[^;)]+)\)?)?;", RegexOptions.Multiline)]
    private static partial Regex Declaration();

    [GeneratedRegex(@"-?\d+(\.\d+)?")]
    private static partial Regex Digits();

    [GeneratedRegex(@"^#ifn?def (?!VERTEX)(\w+)", RegexOptions.Multiline)]
    private static partial Regex Keyword();

    [GeneratedRegex(@"^#include ""(\w+)""", RegexOptions.Multiline)]
    private static partial Regex Include();
}
