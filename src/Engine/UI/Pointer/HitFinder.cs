using System.Numerics;

namespace Engine.UI;

/// <summary>Finds what lies under a point of the screen, topmost first.</summary>
internal sealed class HitFinder
{
    private readonly List<Canvas> _canvases = [];

    /// <summary>The topmost graphic that takes taps there; null over free screen.</summary>
    public Graphic? FindFirst(Vector2 screen, out Camera? camera)
    {
        camera = null;
        SortCanvases();
        foreach (var canvas in _canvases)
        {
            camera = canvas.Root.Camera;
            if (FindNext(canvas, screen, camera, int.MaxValue) is var at and >= 0) return canvas.Picture.Items[at].Graphic;
        }
        return null;
    }

    public void FindAll(Vector2 screen, List<SceneObject> into)
    {
        SortCanvases();
        foreach (var canvas in _canvases)
            for (var at = int.MaxValue; (at = FindNext(canvas, screen, canvas.Root.Camera, at)) >= 0;)
                into.Add(canvas.Picture.Items[at].Graphic.Owner);
    }

    /// <summary>The highest hit below a place in the canvas's drawing order, −1 for none.</summary>
    private static int FindNext(Canvas canvas, Vector2 screen, Camera? camera, int below)
    {
        if (!canvas.Rect.TryToLocal(screen, camera, out var point)) return -1;
        var items = canvas.Picture.Items;
        for (var i = Math.Min(below, items.Length) - 1; i >= 0; i--)
        {
            ref readonly var item = ref items[i];
            if (!item.Touchable || point.X < item.Min.X || point.Y < item.Min.Y || point.X >= item.Max.X || point.Y >= item.Max.Y) continue;
            if (item.Clip is not null && !item.Clip.Contains(point)) continue;
            if (!item.Graphic || !item.Rect.TryToLocal(screen, camera, out var local)) continue;
            if (item.Rect.Contains(local) && item.Graphic.Hits(local)) return i;
        }
        return -1;
    }

    /// <summary>Overlays lie above cameras, later cameras above earlier ones, higher orders above lower ones.</summary>
    private void SortCanvases()
    {
        _canvases.Clear();
        foreach (var canvas in Host.Current.Layout.Canvases)
        {
            if (!canvas.IsShownLayer) continue;
            var at = _canvases.Count;
            while (at > 0 && !IsAbove(_canvases[at - 1], canvas)) at--;
            _canvases.Insert(at, canvas);
        }
    }

    private static bool IsAbove(Canvas a, Canvas b)
    {
        var (first, second) = (a.Root.Camera, b.Root.Camera);
        if ((first == null) != (second == null)) return first == null;
        if (first != null && second != null && first.Depth != second.Depth) return first.Depth > second.Depth;
        return a.Order > b.Order;
    }
}
