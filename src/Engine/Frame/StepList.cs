namespace Engine;

/// <summary>
/// The running components that override one kind of step, by class order, then age. What joins while the list runs gets its
/// first step the next time.
/// </summary>
internal sealed class StepList(Hook hook)
{
    private readonly List<Component> _joining = [];
    private Component[] _items = new Component[256];
    private int _count;
    private int _next;

    public void Add(Component component)
    {
        if ((component.Kind.Hooks & hook) == 0 || (component.Listed & hook) != 0) return;
        component.Listed |= hook;
        _joining.Add(component);
    }

    public void Run()
    {
        DropStopped();
        if (_joining.Count > 0) MergeJoining();

        _next = 0;
        while (_next < _count)
        {
            try
            {
                Step();
            }
            catch (Exception error)
            {
                Log.Exception(error, _items[_next - 1]);
            }
        }
    }

    private void Step()
    {
        while (_next < _count)
        {
            var component = _items[_next++];
            if (!component.Stepping) continue;
            switch (hook)
            {
                case Hook.PhysicsTick: component.PhysicsTick(); break;
                case Hook.Frame: component.Frame(); break;
                default: component.LateFrame(); break;
            }
        }
    }

    private void DropStopped()
    {
        var kept = 0;
        for (var i = 0; i < _count; i++)
        {
            var component = _items[i];
            if (component.Stepping) _items[kept++] = component;
            else component.Listed &= ~hook;
        }
        Array.Clear(_items, kept, _count - kept);
        _count = kept;
    }

    /// <summary>Merges from the back, so that a frame in which many objects appear costs one pass.</summary>
    private void MergeJoining()
    {
        _joining.Sort(s_byOrder);
        var total = _count + _joining.Count;
        if (total > _items.Length) Array.Resize(ref _items, Math.Max(total, _items.Length * 2));
        var old = _count - 1;
        var joining = _joining.Count - 1;
        for (var to = total - 1; joining >= 0; to--)
            _items[to] = old >= 0 && s_byOrder(_items[old], _joining[joining]) > 0 ? _items[old--] : _joining[joining--];
        _count = total;
        _joining.Clear();
    }

    private static readonly Comparison<Component> s_byOrder = static (a, b) =>
    {
        var byClass = a.Kind.StepOrder.CompareTo(b.Kind.StepOrder);
        return byClass != 0 ? byClass : a.Id.CompareTo(b.Id);
    };
}
