using System.Numerics;
using Engine.UI;

namespace Game;

public static partial class Utility
{
    /// <summary>Where the element hangs on the screen, in pixels.</summary>
    public static Vector3 GetNotAnchoredPosition(Rect? rectTransform, Canvas? canvas)
    {
        if (rectTransform == null) return Vector3.Zero;
        var place = rectTransform.AnchoredPosition3D;
        var pixels = new Vector2(place.X, place.Y) * OverlayScale(canvas) + AnchorMiddle(rectTransform);
        return new Vector3(pixels, place.Z);
    }

    /// <summary>Hangs the element where <see cref="GetNotAnchoredPosition"/> would find it.</summary>
    public static void SetAnchoredPosition(Rect rectTransform, Canvas? canvas, Vector3 position) =>
        rectTransform.AnchoredPosition = (new Vector2(position.X, position.Y) - AnchorMiddle(rectTransform)) / OverlayScale(canvas);

    /// <summary>Leaves one handler beside those that the template brought.</summary>
    public static void SetListener(Callbacks eventObj, Action action) => eventObj.Set(action);

    /// <inheritdoc cref="SetListener(Callbacks, Action)"/>
    public static void SetListener<T>(Callbacks<T> eventObj, Action<T> action) => eventObj.Set(action);

    /// <summary>Makes the handler the object's only one for a pointer event.</summary>
    public static void SetEvent(SceneObject go, PointerKind triggerType, Action<PointerEvent> callback) =>
        go.EnsureComponent<PointerTrigger>().Set(triggerType, callback);

    /// <summary>Sets the toggle and tells its listeners, even when it was so before.</summary>
    public static void IsOnForce(Toggle toggle, bool isOn) => toggle.SetForced(isOn);

    public static void SetEllipsisText(TextGraphic textComp, string newText, float margin, string epllipsisText) =>
        textComp.Text = GetEllipsisText(textComp, newText, margin, epllipsisText);

    /// <summary>The text as far as it fits the label's width, judged by its average character.</summary>
    public static string GetEllipsisText(TextGraphic textComp, string newText, float margin, string epllipsisText)
    {
        Canvas.UpdateAll();
        var room = textComp.Rect.Width - margin;
        var wanted = textComp.Measure(newText).X;
        if (wanted < room || newText.Length == 0) return newText;

        var character = wanted / newText.Length;
        if (room < character) return "";
        var ellipsis = textComp.Measure(epllipsisText).X;
        return room < ellipsis ? Cut(epllipsisText, room / character) : Cut(newText, (room - ellipsis) / character) + epllipsisText;

        static string Cut(string text, float length) => text[..Math.Min(text.Length, (int)length)];
    }

    public static bool IsWideScreen() => (float)Screen.Width / Screen.Height > 1.5f;

    /// <summary>Pixels to a canvas unit; only canvases that lie over the screen have them.</summary>
    private static float OverlayScale(Canvas? canvas) => canvas && canvas.Camera == null && canvas.ScaleFactor > 0 ? canvas.ScaleFactor : 1;

    private static Vector2 AnchorMiddle(Rect rect) => (rect.AnchorMin + rect.AnchorMax) / 2 * new Vector2(Screen.Width, Screen.Height);
}
