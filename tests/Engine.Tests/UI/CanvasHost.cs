using System.Numerics;
using Engine.Backend.Null;
using Engine.UI;

namespace Engine.Tests.UI;

/// <summary>A screen of 1280 × 720 with an overlay canvas, and a mouse.</summary>
public abstract class CanvasHost : HeadlessHost
{
    protected CanvasHost()
    {
        Canvas = new SceneObject("Canvas").AddComponent<Canvas>();
        Canvas.Owner.AddComponent<CanvasScaler>();
        Canvas.Owner.AddComponent<HitTester>();
        Root = Canvas.Rect;
        Window.MousePosition = new Vector2(-100);
        Frames(1);
    }

    protected Canvas Canvas { get; }

    protected Rect Root { get; }

    protected NullWindow Window => (NullWindow)Host.Settings.Window;

    /// <summary>Adds something with a place and size, counted from the canvas's lower left corner.</summary>
    protected T Add<T>(float x, float y, float width, float height, Rect? parent = null) where T : UIComponent, new()
    {
        var added = (parent.Live() ?? Root).Add<T>(typeof(T).Name);
        Place(added.Rect, x, y, width, height);
        return added;
    }

    protected static void Place(Rect rect, float x, float y, float width, float height)
    {
        rect.SetAnchors(Vector2.Zero, Vector2.Zero);
        rect.Pivot = Vector2.Zero;
        rect.AnchoredPosition = new Vector2(x, y);
        rect.SizeDelta = new Vector2(width, height);
    }

    /// <summary>Moves the mouse to a place counted from the lower left corner and runs a frame.</summary>
    protected void PointAt(float x, float y)
    {
        Window.MousePosition = new Vector2(x, 720 - y);
        Frames(1);
    }

    protected void Press()
    {
        Window.Press(MouseButton.Left);
        Frames(1);
    }

    protected void Release()
    {
        Window.Release(MouseButton.Left);
        Frames(1);
    }

    protected void Click(float x, float y)
    {
        PointAt(x, y);
        Press();
        Release();
    }
}
