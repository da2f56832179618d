using Engine.Text;
using Engine.UI;

namespace Engine;

/// <summary>
/// Brings the user interface up to date before it is drawn: sizes and places of what a layout changed, then the pictures of the
/// canvases on which something looks different.
/// </summary>
public sealed class LayoutSystem
{
    /// <summary>Layouts that change each other have to settle within so many rounds.</summary>
    private const int MostRounds = 10;

    private readonly List<Canvas> _canvases = [];
    private readonly List<Rect> _marked = [];
    private readonly Stack<List<Rect>> _lists = [];
    private Rect? _arranging;

    /// <summary>Something inside has taken another size after the layout around it had given out the room.</summary>
    private bool _unsettled;

    internal Glyphs Glyphs { get; } = new();

    /// <summary>For texts that are measured and not shown.</summary>
    internal TextLayout Ruler { get; } = new();

    internal Fades Fades { get; } = new();

    /// <summary>The enabled canvases.</summary>
    internal List<Canvas> Canvases => _canvases;

    internal void Add(Canvas canvas) => _canvases.Add(canvas);

    internal void Remove(Canvas canvas) => _canvases.Remove(canvas);

    /// <summary>Works out the layout of a rectangle, and of all it holds, at once.</summary>
    public void Rebuild(Rect rect)
    {
        Arrange(rect);
        ArrangeMarked();
    }

    /// <summary>Has the topmost layout that a rectangle belongs to worked out before the next drawing.</summary>
    public void MarkAbove(Rect rect)
    {
        var top = rect.Owner.GetComponent<LayoutPart>() is null ? null : rect;
        for (var at = rect.Parent as Rect; at is not null && at.Owner.GetComponent<LayoutGroup>() is { Enabled: true }; at = at.Parent as Rect) top = at;
        if (top == null || top.LayoutMarked || ReferenceEquals(top, _arranging)) return;
        top.LayoutMarked = true;
        _marked.Add(top);
    }

    /// <summary>A rectangle has fitted itself to what it holds; a group around it that leaves sizes alone has to place everything anew.</summary>
    internal void NoteFitted(Rect rect, int axis)
    {
        if (!ReferenceEquals(rect, _arranging) && rect.Parent.Live()?.Owner.GetComponent<LayoutGroup>() is { Enabled: true } group)
            _unsettled |= group.KeepsSizes(axis);
    }

    internal void Run()
    {
        Fades.Advance();
        Update();
    }

    /// <summary>Does a frame's work now, for code that needs final sizes at once.</summary>
    internal void Update()
    {
        // Notices of new sizes may bring canvases or take them away.
        for (var i = 0; i < _canvases.Count; i++) _canvases[i].FitScreen();
        ArrangeMarked();
        for (var i = 0; i < _canvases.Count; i++) _canvases[i].SetDrawn(_canvases[i].IsShownLayer);
        // A canvas that fills the last page empties them all, also for those drawn before it.
        for (var (round, pages) = (0, -1); round < 3 && pages != Glyphs.Generation; round++)
        {
            pages = Glyphs.Generation;
            for (var i = 0; i < _canvases.Count; i++)
                if (_canvases[i].IsShownLayer) _canvases[i].Update();
        }
        Glyphs.Upload();
    }

    /// <summary>What a rectangle's components ask for along an axis.</summary>
    internal static Wish GetWish(Rect rect, int axis)
    {
        var wish = new Wish();
        LayoutElement? element = null;
        foreach (var component in rect.Owner.Components)
        {
            if (!component.Enabled || component.Gone) continue;
            if (component is ILayoutWish asking) wish = wish.Max(asking.GetWish(axis));
            else if (component is LayoutElement found) element = found;
        }
        return element?.Overrule(wish, axis) ?? wish;
    }

    internal List<Rect> RentList() => _lists.TryPop(out var list) ? list : [];

    internal void Return(List<Rect> list)
    {
        list.Clear();
        _lists.Push(list);
    }

    private void ArrangeMarked()
    {
        for (var round = 0; _marked.Count > 0 && round < MostRounds; round++)
        {
            var count = _marked.Count;
            for (var i = 0; i < count; i++)
            {
                var rect = _marked[i];
                rect.LayoutMarked = false;
                if (rect) Arrange(rect);
            }
            _marked.RemoveRange(0, count);
        }
    }

    private void Arrange(Rect rect)
    {
        var outer = (_arranging, _unsettled);
        _arranging = rect;
        var rounds = 0;
        do
        {
            _unsettled = false;
            Arrange(rect, 0);
            Arrange(rect, 1);
        }
        while (_unsettled && ++rounds < MostRounds);
        (_arranging, _unsettled) = outer;
    }

    private static void Arrange(Rect rect, int axis)
    {
        if (!rect.Owner.Active) return;
        var found = false;
        // A fitter's new size is what its group then shares out.
        foreach (var component in rect.Owner.Components)
            if (component is SizeFitter { Enabled: true, Gone: false } fitter)
            {
                fitter.Arrange(axis);
                found = true;
            }
        foreach (var component in rect.Owner.Components)
            if (component is LayoutGroup { Enabled: true, Gone: false } group)
            {
                group.Arrange(axis);
                found = true;
            }
        if (!found) return;
        foreach (var child in rect.Children)
            if (child is Rect inner) Arrange(inner, axis);
    }
}
