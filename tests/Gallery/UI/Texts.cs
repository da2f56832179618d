using System.Numerics;
using Engine;
using Engine.Text;
using Engine.UI;
using Maths;

namespace Gallery.UI;

[Exhibit("text", "Sizes, weights, tags, scripts, wrapping, outlines")]
internal static class Texts
{
    public static void Build(Stage stage)
    {
        stage.Camera.Background = new Color(0.05f, 0.08f, 0.16f);
        var canvas = new SceneObject("Canvas").AddComponent<Canvas>();
        canvas.Owner.AddComponent<CanvasScaler>();
        canvas.Owner.AddComponent<HitTester>();
        var y = 0f;
        foreach (var size in new[] { 12, 14, 16, 18, 20, 24, 30, 40 })
        {
            var text = canvas.Rect.Add<RichText>();
            text.Text = $"{size} Lanternreach, a harbour town 항구의 등불 <color=#ffb84d>1,234,567</color> <b>bold</b>";
            text.FontSize = size;
            text.Rect.SetAnchors(Vector2.UnitY, Vector2.UnitY);
            text.Rect.Pivot = Vector2.UnitY;
            text.Rect.SizeDelta = new Vector2(900, size * 1.4f);
            text.Rect.AnchoredPosition = new Vector2(40, -30 - y);
            y += size * 1.5f;
        }
    }
}
