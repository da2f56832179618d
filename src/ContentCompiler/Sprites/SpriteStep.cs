using System.Drawing;
using Engine;

namespace ContentCompiler.Sprites;

/// <summary>Draws the sprites that a file describes and packs them into one atlas.</summary>
[ContentStep(".sprites.xml")]
internal sealed class SpriteStep : FileStep
{
    private const int Gap = 2;

    protected override void Compile(SourceFile source, ContentJob job)
    {
        var sheet = source.ReadXml();
        var reader = new ShapeReader(source, sheet);
        var density = reader.Number(sheet, "density", 2);
        var drawn = SideBySide.Make(sheet.Elements("sprite"), element => DrawnSprite.Draw(reader, element, density, job));
        foreach (var twice in drawn.GroupBy(sprite => sprite.Name).Where(group => group.Count() > 1))
            job.Error(source, twice.Last().Line, $"There are {twice.Count()} sprites named {twice.Key}.");
        if (drawn.Length == 0) job.Error(source, 0, "There is no sprite in this file.");
        else job.Write(source.AssetPath + AtlasFile.Extension, Pack(drawn, density));
    }

    public static IEnumerable<string> NamesIn(SourceFile source) =>
        source.ReadXml().Elements("sprite").Select(sprite => sprite.Attribute("name")?.Value ?? "");

    private static byte[] Pack(DrawnSprite[] sprites, float density)
    {
        var places = new Dictionary<DrawnSprite, Point>();
        var side = 64;
        while (!TryPlace(sprites, side, places)) side *= 2;

        var pixels = new byte[side * side * 4];
        foreach (var (sprite, at) in places)
            for (var y = 0; y < sprite.Height; y++)
                sprite.Pixels.AsSpan(y * sprite.Width * 4, sprite.Width * 4).CopyTo(pixels.AsSpan(((at.Y + y) * side + at.X) * 4));
        var entries = sprites.Select(sprite =>
            new AtlasEntry(sprite.Name, new Rectangle(places[sprite], new Size(sprite.Width, sprite.Height)), sprite.Border * density, density));
        return AtlasFile.Write(side, side, pixels, [.. entries]);
    }

    /// <summary>Rows of sprites, the highest first.</summary>
    private static bool TryPlace(DrawnSprite[] sprites, int side, Dictionary<DrawnSprite, Point> places)
    {
        places.Clear();
        var (x, y, row) = (0, 0, 0);
        foreach (var sprite in sprites.OrderByDescending(sprite => sprite.Height))
        {
            if (x + sprite.Width > side) (x, y, row) = (0, y + row, 0);
            if (x + sprite.Width > side || y + sprite.Height > side) return false;
            places[sprite] = new Point(x, y);
            x += sprite.Width + Gap;
            row = Math.Max(row, sprite.Height + Gap);
        }
        return true;
    }
}
