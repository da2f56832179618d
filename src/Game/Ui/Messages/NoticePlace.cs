using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>
/// Keeps a notice clear of what the player reads meanwhile: the target's health in the world, his purse on a page, and what
/// <see cref="KeepsNoticesOff"/> marks. Where windows leave little room between them, it becomes narrower.
/// </summary>
public sealed partial class NoticePlace : UIComponent
{
    private const float BelowGauge = 62, BelowHealth = 12, Gap = 8;

    /// <summary>Farther to the side it would cover the page's title.</summary>
    private const float FarthestAside = 190;

    /// <summary>What is marked stands so far within its window.</summary>
    private const float WindowEdge = 30;

    private const float Narrowest = 320, StepDown = 24, LowestShare = 0.5f;

    [Authored] private TextGraphic _text = null!;

    private Vector2 _place, _size;
    private UIWidget? _page;

    protected override void OnCreated() => (_place, _size) = (Rect.AnchoredPosition, Rect.SizeDelta);

    protected override void OnFrame()
    {
        if (Rect.Parent is not Rect page) return;
        // Whoever reads it does not want it to move again.
        var isPlaced = _page != null && _page == Global.UIManager.GetCurScene() && IsFree(page, Rect.AnchoredPosition, Rect.Width);
        _page = Global.UIManager.GetCurScene();
        var (place, width) = isPlaced ? (Rect.AnchoredPosition, Rect.Width) : FindPlace(page);
        if (place != Rect.AnchoredPosition) Rect.AnchoredPosition = place;
        var size = new Vector2(width, Math.Max(_size.Y, _text.PreferredHeight + 2 * Gap));
        if (size != Rect.SizeDelta) Rect.SizeDelta = size;
    }

    private (Vector2 Place, float Width) FindPlace(Rect page)
    {
        var usual = _place;
        if (Global.UIManager.GetCurScene() is UIScene { Header: { } header } and not UIIngameScene) usual.X -= Math.Clamp(WidthOverPurse(page, header), 0, FarthestAside);
        else usual.Y -= BelowGauge;
        if (IsFree(page, usual, _size.X)) return (usual, _size.X);
        if (IsFree(page, _place, _size.X)) return (_place, _size.X);
        var beside = usual with { Y = usual.Y - BelowHealth };
        var (left, right) = FindGap(page, beside.Y);
        if (right - left >= Narrowest)
        {
            var width = Math.Min(_size.X, right - left);
            return (beside with { X = Math.Clamp(usual.X, left + width / 2, right - width / 2) }, width);
        }
        for (var lower = usual; lower.Y > -page.Height * LowestShare; lower.Y -= StepDown)
            if (IsFree(page, lower, _size.X)) return (lower, _size.X);
        return (usual, _size.X);
    }

    private float WidthOverPurse(Rect page, UIHeader header) =>
        header.FirstCost is { } purse ? _place.X + _size.X / 2 + Gap - page.ToLocal(purse.ToWorld(new Vector3(purse.Min, 0))).X : 0;

    private bool IsFree(Rect page, Vector2 place, float width)
    {
        foreach (var marked in Global.UIManager.KeptClear)
            if (marked.IsSeen && BoundsOf(marked.Rect, page) is var (min, max) && IsBeside(page, min, max, place.Y) && min.X < place.X + width / 2 && max.X > place.X - width / 2) return false;
        return true;
    }

    /// <summary>The widest room between what is marked at a height.</summary>
    private (float Left, float Right) FindGap(Rect page, float top)
    {
        var (widest, start) = ((Left: 0f, Right: 0f), page.Min.X + Gap);
        while (start < page.Max.X)
        {
            var (next, end) = (page.Max.X - Gap, page.Max.X);
            foreach (var marked in Global.UIManager.KeptClear)
                if (marked.IsSeen && BoundsOf(marked.Rect, page) is var (min, max) && IsBeside(page, min, max, top) && max.X + WindowEdge > start && min.X - WindowEdge < next)
                    (next, end) = (min.X - WindowEdge, max.X + WindowEdge);
            if (next - start > widest.Right - widest.Left) widest = (start, next);
            start = end;
        }
        return widest;
    }

    /// <summary>Whether a notice whose upper edge lies so far below that of the page would stand at the height of something.</summary>
    private bool IsBeside(Rect page, Vector2 min, Vector2 max, float top) => min.Y < page.Max.Y + top && max.Y > page.Max.Y + top - _size.Y;

    private static (Vector2 Min, Vector2 Max) BoundsOf(Rect part, Rect page)
    {
        var (min, max) = (page.ToLocal(part.ToWorld(new Vector3(part.Min, 0))), page.ToLocal(part.ToWorld(new Vector3(part.Max, 0))));
        return (new Vector2(min.X, min.Y), new Vector2(max.X, max.Y));
    }
}
