/*
 * Compiles sprite descriptions and looks at the drawn pixels through the loaded assets. The first
 * test needs a Host on the compiled folder before it can load sprites by atlas and name; the other
 * compiles one mistake at a time and checks its line and message.
 */
using Engine;
using Maths;

namespace ContentCompiler.Tests;

public sealed class SpriteStepTests : ContentFolders
{
    [Fact]
    public void SpritesAreDrawnAsDescribedAndFoundByName()
    {
        Put("UI/Atlas/Parts.sprites.xml", """
            <sprites density="2">
              <color name="gold" value="#FFCC00"/>
              <sprite name="Frame" size="20 20" border="6 5 4 3"><box at="0 0 20 20" radius="5" fill="#000000 #FF0000" line="gold" width="2"/></sprite>
              <sprite name="Ring" size="10 10"><circle at="5 5 5" fill="#0000FF"/><circle at="5 5 2" cuts="true"/></sprite>
            </sprites>
            """);
        Assert.Empty(Compile());

        using var host = new Host(new HostSettings { ContentFolder = Compiled("") });
        var frame = Assets.Load<Sprite>("UI/Atlas/Parts:Frame")!;
        Assert.Equal(new(20, 20), frame.Size);
        // With two pixels to a unit the border 6 5 4 3 becomes 12 10 8 6, while the size stays in
        // units.
        Assert.Equal(new(12, 10, 8, 6), frame.Border);
        // The line is 2 wide, so a point 1 below the edge lies within the gold. The middle is half
        // way from black to red, and the corner at 0, 0 is cut off by the radius of 5.
        Assert.Equal(Color.FromBytes(255, 204, 0), ColorAt(frame, 10, 1));
        Assert.InRange(ColorAt(frame, 10, 10).R, 0.45f, 0.55f);
        Assert.Equal(0, ColorAt(frame, 0, 0).A);

        var ring = Assets.Load<SpriteAtlas>("UI/Atlas/Parts")!.Find("Ring")!;
        // This point is 4 from the centre, between the cut of radius 2 and the rim at 5; the
        // centre itself is cut out.
        Assert.Equal(1, ColorAt(ring, 5, 1).A);
        Assert.Equal(0, ColorAt(ring, 5, 5).A);
        Assert.Null(Assets.Load<Sprite>("UI/Atlas/Parts:Missing"));
    }

    [Theory]
    [InlineData("<sprite size='4 4'/>", "\"name\"")]
    [InlineData("<sprite name='A' size='4'/><sprite name='A' size='4'/>", "2 sprites named A")]
    [InlineData("<sprite name='A' size='4 x'/>", "\"x\"")]
    [InlineData("<sprite name='A' size='4'><blob/></sprite>", "blob")]
    [InlineData("<sprite name='A' size='4'><box at='0 0 4 4' fill='mauve'/></sprite>", "mauve")]
    public void MistakesAreToldWithTheirLine(string sprite, string told)
    {
        Put("Parts.sprites.xml", "<sprites>\n" + sprite + "\n</sprites>");
        var problem = Assert.Single(Compile());
        Assert.Equal(2, problem.Line);
        Assert.Contains(told, problem.Message);
    }

    /// <summary>
    /// Places are given in units from the sprite's own corner. Its rectangle in the shared texture
    /// is in pixels, hence the density: 10, 1 in Frame is 20, 2 pixels from the corner.
    /// </summary>
    private static Color ColorAt(Sprite sprite, float x, float y) =>
        sprite.Texture.GetPixel((int)(sprite.Rectangle.X + x * sprite.Density), (int)(sprite.Rectangle.Y + y * sprite.Density));
}
