namespace Engine;

/// <summary>
/// The running components that override one kind of step, by class order, then age. What joins while the list runs gets its
/// first step the next time. A frame does no more than walk through an array: whoever stops is replaced by a component that does
/// nothing.
/// </summary>
internal sealed class StepList(Hook hook)
{
    private readonly IdleComponent _idle = new();
    private readonly List<Component> _joining = [];
    private Component[] _items = new Component[256];

    /// <summary>The places of all items in the order, also of those that have stopped.</summary>
    private long[] _places = new long[256];
    private int _count;
    private bool _hasIdle;

    public void Add(Component component)
    {
        if ((component.Hooks & hook) != 0) _joining.Add(component);
    }

    public void Remove(Component component)
    {
        if ((component.Hooks & hook) == 0 || _joining.RemoveNewest(component)) return;
        var at = Array.BinarySearch(_places, 0, _count, PlaceOf(component));
        if (at < 0 || !ReferenceEquals(_items[at], component)) return;
        _items[at] = _idle;
        _hasIdle = true;
    }

    public void Run()
    {
        if (_hasIdle) DropIdle();
        if (_joining.Count > 0) MergeJoining();
        for (var next = 0; next < _count;) next = RunFrom(next);
    }

    /// <summary>Runs the steps up to the end or to one that fails, and tells where to go on.</summary>
    private int RunFrom(int i)
    {
        var items = _items;
        var count = _count;
        try
        {
            switch (hook)
            {
                case Hook.PhysicsTick:
                    for (; i < count; i++) items[i].PhysicsTick();
                    break;
                case Hook.Frame:
                    for (; i < count; i++) items[i].Frame();
                    break;
                default:
                    for (; i < count; i++) items[i].LateFrame();
                    break;
            }
        }
        catch (Exception error)
        {
            Log.Exception(error, items[i++]);
        }
        return i;
    }

    private void DropIdle()
    {
        var kept = 0;
        for (var i = 0; i < _count; i++)
        {
            if (ReferenceEquals(_items[i], _idle)) continue;
            _items[kept] = _items[i];
            _places[kept++] = _places[i];
        }
        Array.Clear(_items, kept, _count - kept);
        _count = kept;
        _hasIdle = false;
    }

    /// <summary>Merges from the back, so that a frame in which many objects appear costs one pass.</summary>
    private void MergeJoining()
    {
        _joining.Sort(static (a, b) => PlaceOf(a).CompareTo(PlaceOf(b)));
        var total = _count + _joining.Count;
        if (total > _items.Length)
        {
            Array.Resize(ref _items, Math.Max(total, _items.Length * 2));
            Array.Resize(ref _places, _items.Length);
        }
        var old = _count - 1;
        var joining = _joining.Count - 1;
        for (var to = total - 1; joining >= 0; to--)
        {
            var place = PlaceOf(_joining[joining]);
            var isOld = old >= 0 && _places[old] > place;
            _places[to] = isOld ? _places[old] : place;
            _items[to] = isOld ? _items[old--] : _joining[joining--];
        }
        _count = total;
        _joining.Clear();
    }

    private static long PlaceOf(Component component) => ((long)component.Kind.StepOrder << 32) + component.Id;
}
