using System.Numerics;
using System.Runtime.CompilerServices;
using Engine;
using Engine.Text;
using Engine.UI;
using Maths;

namespace Gallery.UI;

/// <summary>An evening sky with a canvas before it, as the game sets it up, on which pages place shared templates.</summary>
internal sealed class Page
{
    public Page(Stage stage)
    {
        // Templates name classes of the game, which are known once its assembly has begun.
        RuntimeHelpers.RunModuleConstructor(typeof(Game.Global).Module.ModuleHandle);
        stage.Camera.Layers = 0;
        stage.Camera.Background = new Color(0.045f, 0.075f, 0.14f);
        stage.Camera.Clear = ClearKind.Color;
        var camera = new SceneObject("UICamera").AddComponent<Camera>();
        camera.Orthographic = true;
        camera.OrthographicSize = 1;
        camera.Near = 0.1f;
        camera.Far = 300;
        camera.Depth = 1;
        camera.Clear = ClearKind.Depth;
        camera.Layers = 1 << 5;

        Canvas = new SceneObject("Canvas").AddComponent<Canvas>();
        Canvas.Camera = camera;
        Canvas.Owner.AddComponent<CanvasScaler>();
        Canvas.Owner.AddComponent<HitTester>();
        Root = Canvas.Rect;
        var evening = Root.Add<Image>("Evening");
        evening.Rect.Stretch();
        evening.Sprite = Assets.Load<Sprite>("UI_New/Atlas/AT_Common:Evening");
    }

    public Canvas Canvas { get; }

    public Rect Root { get; }

    /// <summary>
    /// Places a copy of a shared template by its upper left corner, counted from the parent's. A name without a folder is one of the
    /// blocks.
    /// </summary>
    public Rect Add(string template, float x, float y, Rect? parent = null)
    {
        var original = Assets.Load<SceneObject>("UI_New/" + (template.Contains('/') ? template : "Blocks/" + template))
            ?? throw new InvalidOperationException($"The template {template} is missing: compile the content first.");
        var rect = (Rect)original.Copy(parent.Live() ?? Root).Transform;
        rect.SetAnchors(Vector2.UnitY, Vector2.UnitY);
        rect.AnchoredPosition = new Vector2(x + rect.Width * rect.Pivot.X, -y - rect.Height * (1 - rect.Pivot.Y));
        return rect;
    }

    public Rect Add(string template, float x, float y, float width, float height, Rect? parent = null)
    {
        var rect = Add(template, x, y, parent);
        rect.SetSize(new Vector2(width, height));
        rect.AnchoredPosition = new Vector2(x + width * rect.Pivot.X, -y - height * (1 - rect.Pivot.Y));
        return rect;
    }

    public RichText Write(string template, string text, float x, float y, float width = 400, Rect? parent = null)
    {
        var label = Add(template, x, y, parent).Owner.GetComponent<RichText>()!;
        label.Text = text;
        label.Rect.SetWidth(width);
        label.Rect.AnchoredPosition = new Vector2(x + width / 2, label.Rect.AnchoredPosition.Y);
        return label;
    }

    /// <summary>Sets the text of a label below a template, and shows it.</summary>
    public static Rect Label(Rect rect, string path, string text)
    {
        rect.Find(path)!.Owner.SetActive(true);
        rect.Find(path)!.Owner.GetComponent<TextGraphic>()!.Text = text;
        return rect;
    }

    /// <summary>Sets the sprite of an image below a template.</summary>
    public static Rect Picture(Rect rect, string path, string sprite)
    {
        rect.Find(path)!.Owner.GetComponent<Image>()!.Sprite = Assets.Load<Sprite>("UI_New/Atlas/AT_Common:" + sprite);
        return rect;
    }
}
