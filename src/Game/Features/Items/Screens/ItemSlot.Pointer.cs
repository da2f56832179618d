using Engine.UI;

namespace Game;

public sealed partial class ItemSlot : IPointerEnter, IPointerExit
{
    /// <summary>The pointer came to the slot, or left it.</summary>
    public Action<ItemSlot, bool>? OnHover { get; set; }

    public void OnPointerEnter(PointerEvent pointer) => OnHover?.Invoke(this, true);

    public void OnPointerExit(PointerEvent pointer) => OnHover?.Invoke(this, false);

    protected override void OnDisabled() => OnHover?.Invoke(this, false);
}
