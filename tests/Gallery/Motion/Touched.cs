using Engine;
using Engine.UI;

namespace Gallery.Motion;

/// <summary>Calls back at a click, whatever else the object does.</summary>
internal sealed partial class Touched : Component, IPointerClick
{
    public Action? Clicked { get; set; }

    void IPointerClick.OnPointerClick(PointerEvent pointer) => Clicked?.Invoke();
}
