namespace Engine;

/// <summary>
/// The running components that override one kind of step, by class order, then age. What joins while the list runs gets its
/// first step the next time. Who is switched off stays until the list runs again: many go in one pass, and who is back by then
/// never left.
/// </summary>
internal sealed class StepList(Hook hook)
{
    private readonly List<Component> _joining = [];
    private Component[] _items = new Component[256];

    /// <summary>The places of all items in the order.</summary>
    private long[] _places = new long[256];
    private int _count;

    public Hook Hook => hook;

    /// <summary>Takes the component in if it awaits these steps.</summary>
    public void Add(Component component, Hook awaited)
    {
        if ((awaited & hook) != 0) _joining.AddQuickly(component);
    }

    /// <param name="tidy">Somebody in the list was switched off.</param>
    public void Run(bool tidy)
    {
        if (_joining.Count > 0) MergeJoining();
        if (tidy) DropSleepers();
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

    private void DropSleepers()
    {
        Host.Current.Steps.Sleepers &= ~hook;
        var kept = 0;
        for (var i = 0; i < _count; i++)
        {
            var item = _items[i];
            if (!item.Stepping)
            {
                item.Awaited |= hook;
                continue;
            }
            if (kept != i) (_items[kept], _places[kept]) = (item, _places[i]);
            kept++;
        }
        Array.Clear(_items, kept, _count - kept);
        _count = kept;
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
