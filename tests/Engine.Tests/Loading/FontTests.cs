/*
 * Draws the same characters from a font pack read from memory and from one loaded as an asset, and
 * compares the pictures byte by byte. It needs at least two NanumGothic files installed under the
 * Linux font folder.
 */
using System.Numerics;
using Engine.Text;

namespace Engine.Tests.Loading;

public sealed class FontTests : IDisposable
{
    private readonly TemporaryFolder _folder = new();

    /// <summary>One that is put together from others, and one of many strokes.</summary>
    [Fact]
    public void OutlinesAreTheSameWhetherTheyStayOnDiskOrNot()
    {
        var faces = Directory.GetFiles("/usr/share/fonts/truetype/nanum", "NanumGothic*.ttf").Order().Select(File.ReadAllBytes).ToArray();
        // The first two files in sorted order become the pair that the bold flag chooses between.
        var pack = FontPack.Write([(faces[0], faces[1])]);
        _folder.Write("content/Main.font", pack);
        using var host = new Host(new HostSettings { ContentFolder = _folder.PathOf("content") });
        var (kept, stored) = (FontPack.Read(pack), Assets.Load<Font>("Main")!);
        foreach (var character in "Aé값")
            foreach (var bold in (ReadOnlySpan<bool>)[false, true])
            {
                var picture = Draw(kept, character, bold);
                // Without this, two blank pictures would pass as equal.
                Assert.Contains(picture, static pixel => pixel > 0);
                Assert.Equal(picture, Draw(stored, character, bold));
            }
    }

    public void Dispose() => _folder.Dispose();

    /// <summary>
    /// Starts with a fresh raster and picture each time, one byte per pixel, so no earlier glyph
    /// can show through.
    /// </summary>
    private static byte[] Draw(Font font, char character, bool bold)
    {
        var raster = new OutlineRaster();
        var picture = new byte[40 * 40];
        raster.Begin(40, 40);
        font.Find(character, bold, out var glyph).Draw(glyph, 32, new Vector2(2, 34), raster);
        raster.Finish(picture);
        return picture;
    }
}
