/*
 * Compiles a sheet of sprites into one atlas: Compile draws each "sprite" element with a shared
 * ShapeReader, checks the names and writes the pictures with their entries. The constructor gets
 * the palette ready for Version and for the drawing.
 */
using System.Runtime.CompilerServices;
using Engine;
using Engine.Text;
using Game;

namespace ContentCompiler.Sprites;

/// <summary>Draws the sprites that a file describes and packs them into one file.</summary>
[ContentStep(".sprites.xml")]
internal sealed class SpriteStep : FileStep
{
    /// <summary>
    /// Mentioning a type doesn't run the initializer of its module, so it is run here, before
    /// ColorNames is read.
    /// </summary>
    public SpriteStep() => RuntimeHelpers.RunModuleConstructor(typeof(Palette).Module.ModuleHandle);

    /// <summary>Sprites take their colours from the palette.</summary>
    public override string Version => string.Join(' ', ColorNames.All);

    protected override void Compile(SourceFile source, ContentJob job)
    {
        var sheet = source.ReadXml();
        var reader = new ShapeReader(source, sheet);
        var density = reader.Number(sheet, "density", 2);
        var drawn = SideBySide.Make(sheet.Elements("sprite"), element => DrawnSprite.Draw(reader, element, density, job));
        // Reported at the last of the namesakes; the loop doesn't stop the atlas from being
        // written.
        foreach (var twice in drawn.GroupBy(sprite => sprite.Name).Where(group => group.Count() > 1))
            job.Error(source, twice.Last().Line, $"There are {twice.Count()} sprites named {twice.Key}.");
        if (drawn.Length == 0) job.Error(source, 0, "There is no sprite in this file.");
        else job.Write(source.AssetPath + AtlasFile.Extension, AtlasFile.Write([.. drawn.Select(sprite =>
            (new AtlasEntry(sprite.Name, sprite.Width, sprite.Height, sprite.Border * density, density), sprite.Pixels))]));
    }

    /// <summary>
    /// Reads names without drawing anything; a sprite without one gives an empty text.
    /// </summary>
    public static IEnumerable<string> NamesIn(SourceFile source) =>
        source.ReadXml().Elements("sprite").Select(sprite => sprite.Attribute("name")?.Value ?? "");
}
