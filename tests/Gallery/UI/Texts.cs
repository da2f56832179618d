/*
 * Sets out samples of text on one page, to show how the text engine lays them out and reads their
 * tags. The upper block makes bare RichText objects in eight sizes and anchors them by hand.
 * Everything below it comes from templates through Page.Write.
 */
using System.Numerics;
using Engine;
using Engine.Text;
using Engine.UI;

namespace Gallery.UI;

[Exhibit("text", "Sizes, weights, tags, scripts, wrapping, outlines")]
internal static class Texts
{
    public static void Build(Stage stage)
    {
        var page = new Page(stage);
        var y = 0f;
        foreach (var size in new[] { 12, 14, 16, 18, 20, 24, 30, 40 })
        {
            var text = page.Root.Add<RichText>();
            text.Text = $"{size} Lanternreach, a harbour town 항구의 등불 <color=#ffb84d>1,234,567</color> <b>bold</b>";
            text.FontSize = size;
            text.Rect.SetAnchors(Vector2.UnitY, Vector2.UnitY);
            text.Rect.Pivot = Vector2.UnitY;
            text.Rect.SizeDelta = new Vector2(900, size * 1.4f);
            text.Rect.AnchoredPosition = new Vector2(40, -30 - y);
            // Each line moves the next one down by one and a half times its size. The eight sizes
            // add up to 174, so the block ends 291 below the top, clear of the sprites at 370.
            y += size * 1.5f;
        }
        // Sixteen sprites asked for by number, 1584 to 1599.
        page.Write("Heading", string.Concat(Enumerable.Range(1584, 16).Select(number => $"<sprite={number}> ")), 40, 370, 900).FontSize = 26;
        page.Write("Body", "Lamp oil costs <sprite=\"Currency\" name=\"Gold\">1,200 or <sprite=\"Currency\" name=\"Cash\">15 or <sprite=\"Currency\" name=\"HonorPoint\">3", 40, 424, 900);
        // Plain keeps the tags in the name as text. The rest holds loose brackets, an unknown tag
        // and one that is never closed, to show what the parser makes of them.
        page.Write("Body", "A player called " + Markup.Plain("<b>Bold</b>") + " joins < Guild > <unknown>tags</unknown> <b>unclosed", 40, 460, 900);
        var wrapped = page.Write("Body", "The lamps along the quay burn until dawn, and whoever keeps them lit may sleep in the watch house by the old crane. 항구의 등불은 새벽까지 타오르고, 등불을 지키는 사람은 낡은 기중기 옆 초소에서 잠을 잘 수 있습니다.", 40, 510, 420);
        // With the pivot on the upper edge, the height set next grows downwards only.
        wrapped.Rect.Pivot = new Vector2(0.5f, 1);
        wrapped.Rect.SetHeight(140);
        var shortened = page.Write("Heading", "This heading is far too long for the room that it has here", 520, 510, 340);
        shortened.Underline = true;
    }
}
