/*
 * Shows what images can do on one panel: scaled frames, fills, masks, an outline, a 3D view and a
 * cover with a hole. Build goes section by section, and widgets added later are drawn over earlier
 * ones. Show makes a sprite image, AddView the 3D view, and both use Place, which measures from
 * the parent's top left corner.
 */
using System.Numerics;
using Engine;
using Engine.UI;
using Maths;

namespace Gallery.UI;

[Exhibit("image", "Frames, fills, tints, outlines, round masks, a cut-out, a mesh and a 3D view between widgets")]
internal static class Images
{
    public static void Build(Stage stage)
    {
        var page = new Page(stage);
        var panel = page.Add("Panel", 24, 20, 1232, 680);
        page.Write("Heading", "One frame in many sizes", 40, 36, 300, panel);
        var sizes = new[] { (60, 60), (160, 60), (60, 120), (220, 120), (30, 30) };
        var x = 40f;
        foreach (var (width, height) in sizes)
        {
            Show(panel, "Btn", x, 76, width, height);
            // Each frame starts 16 after the one before: 40, 116, 292, 368 and 604.
            x += width + 16;
        }

        page.Write("Heading", "Fills", 40, 224, 300, panel);
        // Leaves out the kind with the lowest value and shows the others.
        var kinds = Enum.GetValues<FillKind>()[1..];
        for (var i = 0; i < kinds.Length; i++)
        {
            var image = Show(panel, "Cell_" + (i + 1), 40 + i * 96, 262, 80, 80);
            image.Fill = kinds[i];
            image.FillAmount = 0.7f;
        }

        page.Write("Heading", "Masks and outlines", 40, 370, 300, panel);
        for (var i = 0; i < 3; i++)
        {
            var mask = panel.Add<Mask>();
            Place(mask.Rect, 40 + i * 140, 410, 120, 120);
            // Radii of 0, 30 and 60. The last is half the mask's side of 120, which makes a
            // circle.
            mask.Radius = i * 30;
            // Larger than the mask and partly outside it, so that the cutting shows. It turns
            // about its top left corner, where Place puts the pivot.
            var inside = Show(mask.Rect, "Cell_7", -20, 30, 160, 160);
            inside.Rect.LocalEulerAngles = new Vector3(0, 0, 20);
        }
        var star = Show(panel, "Star", 470, 410, 110, 110);
        star.Color = new Color(0.96f, 0.72f, 0.31f);
        star.Owner.AddComponent<Outline>().Distance = new Vector2(3, 3);

        page.Write("Heading", "A world between widgets", 720, 36, 400, panel);
        AddView(stage, panel);
        // Added after the view and inside its area, so the button shows on top of the 3D picture.
        page.Add("Button", 920, 300, 200, 52, panel);

        page.Write("Heading", "All but one place covered", 720, 400, 400, panel);
        Show(panel, "Row", 720, 440, 460, 190);
        var target = page.Add("Button", 860, 505, 180, 52, panel);
        // Added last to lie over the row and the button, with the same area as the row. The hole
        // is the target's area and 8 more on each side.
        var cover = panel.Add<CutOut>();
        Place(cover.Rect, 720, 440, 460, 190);
        cover.Color = new Color(0.02f, 0.04f, 0.08f, 0.8f);
        cover.Target = target;
        cover.Margin = 8;
    }

    private static void AddView(Stage stage, Rect panel)
    {
        var picture = new RenderTexture(460, 280);
        // From here the stage's camera draws into the texture, which has the size of the widget
        // that shows it, so the picture isn't scaled. Layers of -1 has all bits set.
        stage.Camera.Target = picture;
        stage.Camera.Layers = -1;
        stage.Camera.Clear = ClearKind.Sky;
        var material = new Material("Lit");
        // A remainder keeps its sign in C#, so lanterns stand at x = -4, 0 and 4 with z = 0, and
        // trees at (-2, -1) and (2, 1) in x and z.
        for (var i = -2; i <= 2; i++) Stage.Add(i % 2 == 0 ? Props.Lantern() : Props.Tree(), material, new Vector3(i * 2, 0, i % 2));
        var view = panel.Add<RawImage>("View");
        view.Texture = picture;
        Place(view.Rect, 720, 76, 460, 280);
    }

    private static Image Show(Rect parent, string sprite, float x, float y, float width, float height)
    {
        var image = parent.Add<Image>(sprite);
        image.Sprite = Assets.Load<Sprite>("UI_New/Atlas/AT_Common:" + sprite);
        Place(image.Rect, x, y, width, height);
        return image;
    }

    /// <summary>
    /// Takes y downwards from the parent's top and negates it, as the layout counts upwards. Both
    /// anchors are at one point, so SizeDelta is the plain size.
    /// </summary>
    private static void Place(Rect rect, float x, float y, float width, float height)
    {
        rect.SetAnchors(Vector2.UnitY, Vector2.UnitY);
        rect.Pivot = Vector2.UnitY;
        rect.AnchoredPosition = new Vector2(x, -y);
        rect.SizeDelta = new Vector2(width, height);
    }
}
