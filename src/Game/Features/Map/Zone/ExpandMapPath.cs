using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>Draws the way of a walk as dots over a map. They are counted from the destination, so that they stay in their places.</summary>
public sealed partial class ExpandMapPath : Component
{
    /// <summary>Of the world, between two dots.</summary>
    [Authored] private float _spacing = 5;

    /// <summary>Holds the dots; its middle lies on the picture's.</summary>
    [Authored] private Rect _dots = null!;
    [Authored] private Rect _dot = null!;
    [Authored] private Rect _destination = null!;

    /// <param name="way">From the character to its destination; an empty one takes the dots away.</param>
    public void Show(UIMinimap map, IReadOnlyList<Vector3> way)
    {
        using var dots = new PooledRows<Rect>(_dots, _dot);
        _destination.Owner.SetActive(way.Count > 0);
        if (way.Count == 0) return;
        _destination.AnchoredPosition = dots.Next().AnchoredPosition = map.CalcWorldToUIPos(way[^1]);
        var next = _spacing;
        for (var i = way.Count - 1; i > 0; i--)
        {
            var length = Vector3.Distance(way[i], way[i - 1]);
            var before = dots.Count;
            for (; next <= length; next += _spacing) dots.Next().AnchoredPosition = map.CalcWorldToUIPos(Vector3.Lerp(way[i], way[i - 1], next / length));
            next = (dots.Count > before ? next : _spacing) - length;
        }
    }
}
