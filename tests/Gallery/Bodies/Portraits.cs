/*
 * Photographs dressed bodies into small textures and lays the pictures out as a grid on a page.
 * For each player and style, TakeHead and TakeOutfit have Pose put a fresh body at a place of its
 * own, work out a middle and a reach from its head bone, and hand both to Show. Show then makes
 * one camera and one picture for that cell, which share a render texture.
 */
using System.Numerics;
using Engine;
using Engine.UI;
using Gallery.UI;
using Maths;

namespace Gallery.Bodies;

/// <summary>
/// The pictures by which screens offer hair and outfits, taken of the bodies themselves: a column for each class, with three rows of
/// hair and three of outfits. content/UI_New/Portraits/README.md tells how to take them anew.
/// </summary>
[Exhibit("portraits", "Hair and outfits as icons")]
internal static class Portraits
{
    private const int Styles = 3;
    private const float Side = 100;
    /// <summary>
    /// HeadHeight is how far an outfit's picture reaches above the head bone; HeadReach is the
    /// reach of the camera for a head.
    /// </summary>
    private const float HeadHeight = 0.52f, HeadReach = 0.33f;
    private const int Pixels = 256;
    private static readonly Color s_background = new(0.105f, 0.16f, 0.285f);

    public static void Build(Stage stage)
    {
        var page = new Page(stage);
        stage.Sun.Transform.EulerAngles = new Vector3(30, -30, 0);
        for (var player = 0; player < Wardrobe.Players.Length; player++)
        {
            // Styles count from 1 and rows from 0, so heads fill rows 0 to 2 and outfits rows 3 to
            // 5.
            for (var style = 1; style <= Styles; style++)
            {
                TakeHead(page, player, style - 1, style);
                TakeOutfit(page, player, style + Styles - 1, style);
            }
        }
    }

    private static void TakeHead(Page page, int player, int row, int style)
    {
        // A body missing from the content leaves its cell empty and the others go on.
        if (Pose(player, row, style) is not { } body) return;
        // The parts that Wardrobe hung on the body are told apart by name, so this holds for any
        // outfit number. Head and hair stay visible.
        foreach (var part in body.Transform.Children)
            if (part.Name.Contains("_Body") || part.Name.Contains("_Weapon")) part.Owner.SetActive(false);
        Show(page, player, row, HeadOf(body) + new Vector3(0, 0.17f, 0), HeadReach);
    }

    private static void TakeOutfit(Page page, int player, int row, int style)
    {
        if (Pose(player, row, style) is not { } body) return;
        var neck = HeadOf(body);
        // The picture leaves out the lowest fifth between feet and head bone. With feet at 100 and
        // the bone at 101.5 it runs from 100.3 to 102.02, so its middle is 101.16 and its reach
        // 0.86.
        var (top, bottom) = (neck.Y + HeadHeight, float.Lerp(body.Transform.Position.Y, neck.Y, 0.2f));
        Show(page, player, row, body.Transform.Position with { Y = (top + bottom) / 2 }, (top - bottom) / 2);
    }

    /// <summary>Nobody stands in another one's picture.</summary>
    private static SceneObject? Pose(int player, int row, int style) =>
        Wardrobe.Dress(Wardrobe.Players[player], new Vector3(player * 6, 100 + row * 6, 0), yaw: 160, style);

    /// <summary>
    /// The skeleton must have a bone of just this name; a body without it fails here.
    /// </summary>
    private static Vector3 HeadOf(SceneObject body) =>
        body.GetComponentsInChildren<Transform>().Find(bone => bone.Name == "Bip001 Head")!.Position;

    private static void Show(Page page, int column, int row, Vector3 middle, float reach)
    {
        var camera = new SceneObject("Photographer").AddComponent<Camera>();
        // With Far at 5 the camera sees as much behind the body as before it, and the neighbours,
        // 6 away, stay out.
        camera.Transform.Position = middle - new Vector3(0, 0, 2.5f);
        (camera.Orthographic, camera.OrthographicSize, camera.Depth) = (true, reach, -1);
        (camera.Clear, camera.Background, camera.Far) = (ClearKind.Color, s_background, 5);
        // All layers but number 5.
        camera.Layers = ~(1 << 5);
        camera.Target = new RenderTexture(Pixels, Pixels);
        var picture = page.Root.Add<RawImage>("Picture");
        picture.Rect.SetAnchors(Vector2.UnitY, Vector2.UnitY);
        picture.Rect.SetSize(new Vector2(Side));
        // Cells are placed by their middles, counted from the top left corner: column 1, row 3
        // lies at (150, -350).
        picture.Rect.AnchoredPosition = new Vector2((column + 0.5f) * Side, -(row + 0.5f) * Side);
        picture.Texture = camera.Target;
    }
}
