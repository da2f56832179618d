using System.Drawing;
using System.Runtime.CompilerServices;
using Engine;
using Engine.Text;
using Game;

namespace ContentCompiler.Sprites;

/// <summary>Draws the sprites that a file describes and packs them into one atlas.</summary>
[ContentStep(".sprites.xml")]
internal sealed class SpriteStep : FileStep
{
    private const int Gap = 2;

    public SpriteStep() => RuntimeHelpers.RunModuleConstructor(typeof(Palette).Module.ModuleHandle);

    /// <summary>Sprites take their colours from the palette.</summary>
    public override string Version => string.Join(' ', ColorNames.All);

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

        // What stays free below would take as much memory as sprites do.
        var height = places.Max(place => place.Value.Y + place.Key.Height);
        var pixels = new byte[side * height * 4];
        foreach (var (sprite, at) in places) Copy(sprite, at, pixels, side, height);
        var entries = sprites.Select(sprite =>
            new AtlasEntry(sprite.Name, new Rectangle(places[sprite], new Size(sprite.Width, sprite.Height)), sprite.Border * density, density));
        return AtlasFile.Write(side, height, pixels, [.. entries]);
    }

    /// <summary>Repeats the edge all around, since drawing between pixels mixes in what lies beyond it.</summary>
    private static void Copy(DrawnSprite sprite, Point at, byte[] pixels, int side, int height)
    {
        for (var y = Math.Max(-1, -at.Y); y <= sprite.Height && at.Y + y < height; y++)
        {
            var row = sprite.Pixels.AsSpan(Math.Clamp(y, 0, sprite.Height - 1) * sprite.Width * 4, sprite.Width * 4);
            var line = pixels.AsSpan((at.Y + y) * side * 4, side * 4);
            row.CopyTo(line[(at.X * 4)..]);
            if (at.X > 0) row[..4].CopyTo(line[((at.X - 1) * 4)..]);
            if (at.X + sprite.Width < side) row[^4..].CopyTo(line[((at.X + sprite.Width) * 4)..]);
        }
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
