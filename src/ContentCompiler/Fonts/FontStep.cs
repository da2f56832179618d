using System.Globalization;
using System.Xml.Linq;
using Engine.Text;

namespace ContentCompiler.Fonts;

/// <summary>
/// Takes the named font files of this system into the store, so that texts are laid out the same wherever the game runs. Where they
/// are missing the game finds a font itself.
/// </summary>
[ContentStep(".font.xml")]
internal sealed class FontStep : FileStep
{
    private static readonly string[] s_folders =
    [
        "/usr/share/fonts",
        "/usr/local/share/fonts",
        Environment.GetFolderPath(Environment.SpecialFolder.Fonts),
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "fonts"),
    ];

    private readonly Dictionary<string, string> _installed = FindInstalled();

    /// <summary>Fonts installed later have the file compiled anew.</summary>
    public override string Version => _installed.Count.ToString(CultureInfo.InvariantCulture);

    protected override void Compile(SourceFile source, ContentJob job)
    {
        var faces = new List<(byte[] Regular, byte[]? Bold)>();
        foreach (var face in source.ReadXml().Elements("face"))
            if (Find(face, "regular") is { } regular) faces.Add((regular, Find(face, "bold")));
        if (faces.Count > 0) job.Write(source.AssetPath + FontPack.Extension, FontPack.Write(faces));

        byte[]? Find(XElement face, string weight)
        {
            var line = SourceFile.LineOf(face);
            var name = face.Attribute(weight)?.Value ?? throw new ContentException(source, line, $"A face needs \"{weight}\".");
            var file = _installed.GetValueOrDefault(name);
            if (file is null) job.Warning(source, line, $"{name} is not installed (package fonts-nanum); the game will use another font.");
            return file is null ? null : File.ReadAllBytes(file);
        }
    }

    private static Dictionary<string, string> FindInstalled()
    {
        var options = new EnumerationOptions { RecurseSubdirectories = true, IgnoreInaccessible = true };
        var found = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        foreach (var folder in s_folders.Where(Directory.Exists))
            foreach (var file in Directory.EnumerateFiles(folder, "*.ttf", options)) found.TryAdd(Path.GetFileName(file), file);
        return found;
    }
}
