using System.Collections;

namespace Engine;

/// <summary>
/// The children of an object, or the roots of a scene, in drawing and search order. Who leaves only leaves a gap, which is closed when
/// somebody looks: in a fight far more effects come and go than anybody counts.
/// </summary>
public sealed class TransformList : IReadOnlyList<Transform>
{
    private Transform?[] _items = [];
    private int _end;
    private int _gaps;

    public int Count => _end - _gaps;

    /// <summary>Counts how often somebody came, went or changed places.</summary>
    internal int Changes { get; private set; }

    internal ReadOnlySpan<Transform> Span
    {
        get
        {
            if (_gaps > 0) CloseGaps();
            return new ReadOnlySpan<Transform>(_items!, 0, _end);
        }
    }

    public Transform this[int index] => Span[index];

    public Enumerator GetEnumerator() => new(this);

    IEnumerator<Transform> IEnumerable<Transform>.GetEnumerator()
    {
        foreach (var item in this) yield return item;
    }

    IEnumerator IEnumerable.GetEnumerator() => ((IEnumerable<Transform>)this).GetEnumerator();

    internal void Add(Transform item)
    {
        if (_end == _items.Length) MakeRoom();
        item.SiblingPlace = _end;
        // Through a span, since an array would first make sure by a call that it may hold the item.
        _items.AsSpan()[_end++] = item;
        Changes++;
    }

    internal void Remove(Transform item)
    {
        _items[item.SiblingPlace] = null;
        Changes++;
        if (item.SiblingPlace == _end - 1) _end--;
        else _gaps++;
    }

    internal int IndexOf(Transform item)
    {
        if (_gaps > 0) CloseGaps();
        return item.SiblingPlace;
    }

    /// <summary>Puts one of the list to another place; who stands between moves up.</summary>
    internal void Move(Transform item, int to)
    {
        var from = IndexOf(item);
        var step = Math.Sign(to - from);
        for (var at = from; at != to; at += step) Put(_items[at + step]!, at);
        Put(item, to);
        Changes++;
    }

    /// <summary>Gives the place of one to another, which was in no list.</summary>
    internal void Replace(Transform item, Transform by)
    {
        Put(by, item.SiblingPlace);
        Changes++;
    }

    internal void Clear()
    {
        Array.Clear(_items, 0, _end);
        _end = _gaps = 0;
        Changes++;
    }

    /// <summary>Makes room for so many who come and go.</summary>
    public void Reserve(int count)
    {
        // Those who left may take as much as those who are there.
        if (_items.Length < count * 2) Array.Resize(ref _items, Math.Max(count, _items.Length) * 2);
    }

    private void MakeRoom()
    {
        // With many gaps there is room enough, and who comes and goes for ever needs no more of it.
        if (_gaps >= _end / 2 && _gaps > 0) CloseGaps();
        else Array.Resize(ref _items, Math.Max(4, _end * 2));
    }

    private void CloseGaps()
    {
        var kept = 0;
        for (var at = 0; at < _end; at++)
            if (_items[at] is { } item) Put(item, kept++);
        Array.Clear(_items, kept, _end - kept);
        (_end, _gaps) = (kept, 0);
    }

    private void Put(Transform item, int place)
    {
        item.SiblingPlace = place;
        _items[place] = item;
    }

    /// <summary>Fails when somebody comes, goes or changes places during the walk.</summary>
    public struct Enumerator(TransformList list)
    {
        private readonly int _changes = list.Changes;
        private int _next;

        public Transform Current { get; private set; } = null!;

        public bool MoveNext()
        {
            if (_changes != list.Changes) throw new InvalidOperationException("The children changed while somebody went through them.");
            var items = list.Span;
            if (_next >= items.Length) return false;
            Current = items[_next++];
            return true;
        }
    }
}
