/*
 * Makes one list of keys and paths from the sprites in the stored atlases and the pictures under
 * one folder. It reads the store folder itself, so atlases and pictures must be stored before
 * Write is called.
 */
using System.Xml.Linq;
using Engine;
using Game;

namespace ContentCompiler.Lists;

/// <summary>Tells the game where each icon lies: tables know sprites by their names alone, whichever atlas holds them, and whether they are drawn or pictures.</summary>
internal static class IconList
{
    private const string AssetPath = "SpriteResources/SpriteResources";

    private const string Pictures = "UI_New/Portraits/";

    public static void Write(string storeFolder)
    {
        // The sprite "Sword" in the atlas "ui/items" gets the key "sword" and the path
        // "ui/items:Sword"; a picture's path has no sprite after it.
        var icons = from atlas in StoredFiles.Find(storeFolder, AtlasFile.Extension)
                    from sprite in AtlasFile.ReadEntries(Path.Combine(storeFolder, atlas + AtlasFile.Extension))
                    select (Name: sprite.Name.ToLowerInvariant(), Path: $"{atlas}:{sprite.Name}");
        var pictures = from picture in StoredFiles.Find(storeFolder, ".png")
                       where picture.StartsWith(Pictures, StringComparison.OrdinalIgnoreCase)
                       select (Name: Path.GetFileName(picture).ToLowerInvariant(), Path: picture);
        // The first of a name wins: sprites go before pictures, and atlases follow each other in
        // ordinal order.
        var entries = from icon in icons.Concat(pictures).DistinctBy(icon => icon.Name)
                      select new XElement("i", new XAttribute(nameof(SpriteResource.key), icon.Name), new XAttribute(nameof(SpriteResource.path), icon.Path));
        StoredFiles.WriteList(storeFolder, AssetPath, new XElement(nameof(SpriteResources), new XElement(nameof(SpriteResources.SpriteResourceList), entries)));
    }
}
