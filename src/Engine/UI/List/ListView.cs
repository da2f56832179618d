using System.Numerics;

namespace Engine.UI;

/// <summary>
/// Shows any number of rows in a scroll view with only as many row objects as are in sight. Code fills each row when it comes into
/// view, from one of several templates; rows may differ in length.
/// </summary>
[StepOrder(1)]
public sealed partial class ListView : UIComponent
{
    private readonly List<ListItem> _shown = [];
    private readonly List<ListItem> _spare = [];
    private readonly RowLengths _lengths = new();
    private Func<ListView, int, ListItem?>? _provider;
    private ScrollView? _scrollView;
    private float _drawnAt = float.NaN;
    private float _drawnLength;

    /// <summary>The rows' originals, told apart by name; they stay hidden.</summary>
    public List<Rect> Templates { get; set; } = [];

    /// <summary>Room between two rows.</summary>
    public float Gap { get; set; }

    public ListDirection Direction { get; set; }

    public ScrollView ScrollView => _scrollView.Live() ??
        (_scrollView = GetComponent<ScrollView>() ?? throw new InvalidOperationException($"{Name} has no scroll view."));

    public bool IsInitialised => _provider is not null;

    /// <summary>−1 for a list without end.</summary>
    public int Count => _lengths.Count;

    /// <summary>The rows in sight, in the order of their index.</summary>
    public IReadOnlyList<ListItem> Shown => _shown;

    private int Axis => Direction is ListDirection.Down or ListDirection.Up ? 1 : 0;

    /// <summary>True when rows follow against the axis: downwards or to the left.</summary>
    private bool Against => Direction is ListDirection.Down or ListDirection.Left;

    private float ViewLength => ScrollView.Viewport.Size[Axis];

    /// <summary>How far the rows were scrolled from the first one.</summary>
    private float Scrolled
    {
        get => (Against ? 1 : -1) * ScrollView.Content.AnchoredPosition[Axis];
        set => ScrollView.Content.AnchoredPosition = Along((Against ? 1 : -1) * value, ScrollView.Content.AnchoredPosition);
    }

    /// <summary>
    /// Begins to show rows. The provider gets a row by <see cref="NewItem"/>, fills it and returns it, or null for none. A list with
    /// −1 rows has no end; its later rows lie above the earlier ones.
    /// </summary>
    public void Init(int count, Func<ListView, int, ListItem?> provider)
    {
        _provider = provider;
        if (count < 0 && Direction == ListDirection.Down) Direction = ListDirection.Up;
        PrepareTemplates();
        PrepareContent();
        SetCount(count, resetPosition: true);
    }

    public void SetCount(int count, bool resetPosition = false)
    {
        if (resetPosition || count < 0 || _lengths.Count < 0) _lengths.Reset(Math.Max(-1, count), CommonLength());
        else _lengths.Resize(count);
        ScrollView.Endless = count < 0;
        SizeContent();
        if (resetPosition)
        {
            ScrollView.StopMoving();
            Scrolled = 0;
        }
        else if (count >= 0) Scrolled = Math.Clamp(Scrolled, 0, MathF.Max(0, _lengths.Total - Gap - ViewLength));
        RefreshShown();
    }

    /// <summary>Has every row in sight filled anew.</summary>
    public void RefreshShown()
    {
        if (_provider is null) return;
        // Spare rows are taken from the end: so each keeps its place, and what is pressed at this moment stays under the finger.
        for (var i = _shown.Count - 1; i >= 0; i--) Recycle(_shown[i]);
        _shown.Clear();
        Draw();
    }

    /// <summary>Shows the rows that belong into view now instead of in the next late step.</summary>
    public void UpdateNow() => Draw();

    /// <summary>A row made from the template of this name, used before or new; null when there is no such template.</summary>
    public ListItem? NewItem(string template)
    {
        for (var i = _spare.Count - 1; i >= 0; i--)
        {
            var spare = _spare[i];
            if (spare.Template != template) continue;
            _spare.RemoveAt(i);
            spare.Owner.SetActive(true);
            return spare;
        }
        if (FindTemplate(template) is not { } found) return null;
        var copy = found.Copy(ScrollView.Content);
        var item = copy.GetComponent<ListItem>() ?? copy.Owner.AddComponent<ListItem>();
        (item.List, item.Template) = (this, template);
        copy.Owner.SetActive(true);
        return item;
    }

    /// <summary>The row of an index when it is in sight.</summary>
    public ListItem? FindShown(int index)
    {
        foreach (var item in _shown)
            if (item.Index == index) return item;
        return null;
    }

    /// <summary>Brings a row to the beginning of the view, or so far after it.</summary>
    public void MoveTo(int index, float offset = 0)
    {
        if (_provider is null) return;
        ScrollView.StopMoving();
        // Rows on the way may turn out to have other lengths, which moves the target.
        for (var attempt = 0; attempt < 3; attempt++)
        {
            var target = _lengths.Start(index) - offset;
            if (Count >= 0) target = Math.Clamp(target, 0, MathF.Max(0, _lengths.Total - Gap - ViewLength));
            if (attempt > 0 && MathF.Abs(target - Scrolled) < 0.5f) break;
            Scrolled = target;
            Draw();
        }
    }

    /// <summary>Makes room after a row in sight grew or shrank.</summary>
    public void ItemSizeChanged(int index)
    {
        if (FindShown(index) is not { } item) return;
        Measure(item);
        SizeContent();
        PlaceShown();
        Draw();
    }

    protected override void OnLateFrame()
    {
        if (_provider is null) return;
        if (Scrolled != _drawnAt || ViewLength != _drawnLength) Draw();
        FollowSnap();
    }

    /// <summary>Gives back rows that left the view and has the missing ones filled.</summary>
    private void Draw()
    {
        if (_provider is null) return;
        // Measuring rows settles layouts, and with them perhaps the view: then there is more to draw in the next step.
        var viewLength = ViewLength;
        var (from, to) = GetVisibleRows();
        for (var i = _shown.Count - 1; i >= 0; i--)
        {
            if (_shown[i].Index >= from && _shown[i].Index <= to) continue;
            Recycle(_shown[i]);
            _shown.RemoveAt(i);
        }
        for (var index = from; index <= to; index++)
        {
            Show(index);
            // What was longer than expected leaves less room for the rest.
            to = Math.Min(to, GetVisibleRows().To);
        }
        SizeContent();
        PlaceShown();
        _drawnAt = Scrolled;
        _drawnLength = viewLength;
    }

    private (int From, int To) GetVisibleRows()
    {
        if (Count == 0) return (0, -1);
        var from = _lengths.RowAt(Scrolled);
        var to = _lengths.RowAt(Scrolled + ViewLength - 0.01f);
        return Count < 0 ? (from, to) : (Math.Max(0, from), Math.Min(Count - 1, to));
    }

    private void Show(int index)
    {
        var place = 0;
        while (place < _shown.Count && _shown[place].Index < index) place++;
        if (place < _shown.Count && _shown[place].Index == index) return;
        if (_provider!(this, index) is not { } item) return;
        item.Index = index;
        _shown.Insert(Math.Min(place, _shown.Count), item);
        Measure(item);
    }

    private void Measure(ListItem item)
    {
        if (item.GetComponent<LayoutPart>() == true) Host.Current.Layout.Rebuild(item.Rect);
        var length = item.Rect.Size[Axis] + Gap;
        var change = length - _lengths.Length(item.Index);
        if (MathF.Abs(change) < 0.01f || Count < 0) return;
        var before = _lengths.Start(item.Index) + _lengths.Length(item.Index) <= Scrolled;
        _lengths.Set(item.Index, length);
        // What lies before the view must not push away what the player looks at.
        if (before) ScrollView.Shift(Along((Against ? 1 : -1) * change, Vector2.Zero));
    }

    private void Recycle(ListItem item)
    {
        if (item == null) return;
        item.Owner.SetActive(false);
        item.Index = -1;
        _spare.Add(item);
    }

    private void PlaceShown()
    {
        foreach (var item in _shown)
        {
            var rect = item.Rect;
            var start = _lengths.Start(item.Index);
            var edge = Against ? 1f : 0f;
            var (min, max, position) = (rect.AnchorMin, rect.AnchorMax, rect.AnchoredPosition);
            var length = rect.Size[Axis];
            min[Axis] = max[Axis] = edge;
            position[Axis] = Against ? -start - length * (1 - rect.Pivot[Axis]) : start + length * rect.Pivot[Axis];
            rect.Set(min, max, Along(length, rect.SizeDelta), position);
        }
    }

    private Rect? FindTemplate(string name)
    {
        foreach (var template in Templates)
            if (template && template.Name == name) return template;
        return null;
    }

    /// <summary>Hides the originals and keeps their length, which must not follow that of the content.</summary>
    private void PrepareTemplates()
    {
        foreach (var template in Templates)
        {
            template.Owner.SetActive(false);
            var (min, max, length) = (template.AnchorMin, template.AnchorMax, template.Size[Axis]);
            max[Axis] = min[Axis];
            template.Set(min, max, Along(length, template.SizeDelta), template.AnchoredPosition);
        }
    }

    /// <summary>Lets the content hang on the edge where the first row stands.</summary>
    private void PrepareContent()
    {
        var content = ScrollView.Content;
        var edge = Against ? 1f : 0f;
        var (min, max, pivot) = (content.AnchorMin, content.AnchorMax, content.Pivot);
        min[Axis] = max[Axis] = pivot[Axis] = edge;
        content.SetAnchors(min, max);
        content.Pivot = pivot;
    }

    private void SizeContent()
    {
        var length = Count < 0 ? ViewLength : MathF.Max(0, _lengths.Total - Gap);
        var content = ScrollView.Content;
        if (content.SizeDelta[Axis] != length) content.SizeDelta = Along(length, content.SizeDelta);
    }

    private float CommonLength() => Templates.Count > 0 && Templates[0] == true ? Templates[0].SizeDelta[Axis] + Gap : 100;

    private Vector2 Along(float value, Vector2 other)
    {
        other[Axis] = value;
        return other;
    }
}
