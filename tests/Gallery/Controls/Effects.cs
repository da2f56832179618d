/*
 * Puts three graphic effects on one panel: dyed emblems, gauges coloured by their fill and a
 * curtain over an item slot. Build arranges them, with Place for graphics made in code and
 * page.Add for ready blocks.
 */
using System.Numerics;
using Engine;
using Engine.UI;
using Gallery.UI;
using Game;
using Maths;

namespace Gallery.Controls;

[Exhibit("dye", "Emblems in colours of their own, gauges that change with their fill, and a curtain with a hole")]
internal static class Effects
{
    public static void Build(Stage stage)
    {
        var page = new Page(stage);
        var panel = page.Add("Panel", 60, 60, 1160, 600);
        page.Write("Heading", "Dyed emblems", 40, 40, 400, panel);
        var (gold, green, red) = (Color.FromBytes(246, 185, 79), Color.FromBytes(86, 192, 138), Color.FromBytes(217, 87, 79));
        var dyes = new[] { gold, green, red, Color.FromBytes(111, 168, 240) };
        for (var i = 0; i < dyes.Length; i++)
        {
            var emblem = Place<UI_DyeImage>(panel, 50 + i * 120, 84, 96, 96);
            emblem.SetData(Sprite("Shield"), Sprite("Shield"), dyes[i], immediate: true);
        }

        page.Write("Heading", "Oil", 40, 220, 400, panel);
        for (var i = 0; i < 3; i++)
        {
            var gauge = page.Add("Gauge", 50, 264 + i * 40, 420, 18, panel).Find("Fill")!;
            // The gauges are filled to 0.2, 0.5 and 0.8. The gold entry's limit of 0.6 lies
            // between the last two, and green is the default colour.
            gauge.GetComponent<Image>()!.FillAmount = 0.2f + i * 0.3f;
            var colours = gauge.Owner.AddComponent<FilledImageColorControl>();
            colours.defaultFilledColor = green;
            colours.filledColorInfos =
            [
                new FilledColorInfo { filledColor = red },
                new FilledColorInfo { filledAmountMax = 0.6f, filledColor = gold },
            ];
        }

        page.Write("Heading", "Look here", 600, 40, 400, panel);
        page.Add("ItemSlot", 770, 220, 160, 160, panel);
        // Added after the slot and to the same panel. Its middle, (850, 304), nearly meets that of
        // the slot, (850, 300).
        var curtain = Place<UI_ImageHole>(panel, 600, 84, 500, 440);
        curtain.Color = new Color(0.02f, 0.04f, 0.08f, 0.85f);
    }

    private static Sprite? Sprite(string name) => Assets.Load<Sprite>("UI_New/Atlas/AT_Common:" + name);

    private static T Place<T>(Rect panel, float x, float y, float width, float height) where T : Graphic, new()
    {
        var placed = panel.Add<T>(typeof(T).Name);
        placed.Rect.SetAnchors(Vector2.UnitY, Vector2.UnitY);
        placed.Rect.SizeDelta = new Vector2(width, height);
        // Callers give the top left corner with y growing downwards, while the position is that of
        // the middle with y growing upwards. The first emblem, at (50, 84) and 96 wide and high,
        // lands at (98, -132).
        placed.Rect.AnchoredPosition = new Vector2(x + width / 2, -y - height / 2);
        return placed;
    }
}
