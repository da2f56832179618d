/*
 * Lays out the sprites of four atlases in one grid, 20 to a row. An atlas that isn't found adds
 * nothing.
 */
using System.Numerics;
using Engine;
using Engine.UI;

namespace Gallery.UI;

[Exhibit("icons", "Pictures of people, things and skills, as lists and buttons show them")]
internal static class Icons
{
    private const int Size = 60, Columns = 20;

    public static void Build(Stage stage)
    {
        var page = new Page(stage);
        // Counts on across the atlases, so each continues where the last one stopped.
        var i = 0;
        foreach (var atlas in (string[])["AT_Signs", "AT_People", "AT_Items", "AT_HUD"])
        {
            foreach (var sprite in Assets.Load<SpriteAtlas>("UI_New/Atlas/" + atlas)?.Sprites ?? [])
            {
                var image = page.Root.Add<Image>(sprite.Name);
                image.Sprite = sprite;
                image.Rect.SetAnchors(Vector2.UnitY, Vector2.UnitY);
                image.Rect.SizeDelta = new Vector2(Size);
                // Cells are 62 apart, leaving 2 between pictures of 60. Positions count from the
                // top left with y upwards, hence the minus: picture 20 starts the second row at
                // (40, -98).
                image.Rect.AnchoredPosition = new Vector2(40 + i % Columns * 62, -36 - i / Columns * 62);
                i++;
            }
        }
    }
}
