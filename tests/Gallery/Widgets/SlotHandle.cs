using Engine;
using Engine.UI;
using Game;

namespace Gallery.Widgets;

/// <summary>The part of a page where its character is felt.</summary>
internal sealed partial class SlotHandle : Component, IDrag, IPointerClick
{
    public CharacterUISlot Slot = null!;

    public void OnDrag(PointerEvent pointer) => Slot.OnDrag(pointer.Delta);

    public void OnPointerClick(PointerEvent pointer) => Slot.CharacterTouchReaction!.OnPointerClick(Slot._Camera!, pointer);
}
