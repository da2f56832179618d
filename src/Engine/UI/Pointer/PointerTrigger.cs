/*
 * Keeps one list of kind and handler pairs. The pointer interface methods all go through Call,
 * which runs the handlers of that kind in the order they were added. Hears searches the same list
 * by interface type, with KindOf turning that type into a kind.
 */
namespace Engine.UI;

/// <summary>Calls handlers that code adds for pointer events on its object.</summary>
public sealed partial class PointerTrigger : UIComponent,
    IPointerEnter, IPointerExit, IPointerDown, IPointerUp, IPointerClick, IBeginDrag, IDrag, IEndDrag, IScroll
{
    private readonly List<(PointerKind Kind, Action<PointerEvent> Handler)> _entries = [];

    public void Add(PointerKind kind, Action<PointerEvent> handler) => _entries.Add((kind, handler));

    /// <summary>Makes this the only handler of a kind.</summary>
    public void Set(PointerKind kind, Action<PointerEvent> handler)
    {
        _entries.RemoveAll(entry => entry.Kind == kind);
        Add(kind, handler);
    }

    public void Clear() => _entries.Clear();

    public void OnPointerEnter(PointerEvent pointer) => Call(PointerKind.Enter, pointer);

    public void OnPointerExit(PointerEvent pointer) => Call(PointerKind.Exit, pointer);

    public void OnPointerDown(PointerEvent pointer) => Call(PointerKind.Down, pointer);

    public void OnPointerUp(PointerEvent pointer) => Call(PointerKind.Up, pointer);

    public void OnPointerClick(PointerEvent pointer) => Call(PointerKind.Click, pointer);

    public void OnBeginDrag(PointerEvent pointer) => Call(PointerKind.BeginDrag, pointer);

    public void OnDrag(PointerEvent pointer) => Call(PointerKind.Drag, pointer);

    public void OnEndDrag(PointerEvent pointer) => Call(PointerKind.EndDrag, pointer);

    public void OnScroll(PointerEvent pointer) => Call(PointerKind.Scroll, pointer);

    /// <summary>Whether an event would be heard; what is not passes on to the objects above.</summary>
    internal bool Hears<T>()
    {
        // Asking for IDrag also answers true when there is only a BeginDrag or EndDrag handler,
        // though OnDrag then calls nothing.
        foreach (var (kind, _) in _entries)
            if (kind == KindOf<T>.Value || KindOf<T>.Value == PointerKind.Drag && kind is PointerKind.BeginDrag or PointerKind.EndDrag) return true;
        return false;
    }

    private static class KindOf<T>
    {
        // The interfaces are named after the kinds: IPointerDown, IDrag.
        public static readonly PointerKind Value =
            Enum.TryParse<PointerKind>(typeof(T).Name.Replace("IPointer", "").TrimStart('I'), out var kind) ? kind : (PointerKind)(-1);
    }

    private void Call(PointerKind kind, PointerEvent pointer)
    {
        // Goes by index and rereads Count, since a foreach would throw once a handler changed the
        // list. A handler of this kind added meanwhile is called in the same pass.
        for (var i = 0; i < _entries.Count; i++)
            if (_entries[i].Kind == kind) _entries[i].Handler(pointer);
    }
}
