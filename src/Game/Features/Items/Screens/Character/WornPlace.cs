using DB.game;
using Engine.Tweens;
using Engine.UI;

namespace Game;

/// <summary>A place of the body. What is worn there lies on it; empty, it shows what belongs there.</summary>
public sealed partial class WornPlace : UIComponent
{
    [Authored] private ItemSlot _slot = null!;

    /// <summary>Marks a piece of a set that works.</summary>
    [Authored] private SceneObject? _ofSet;
    [Authored] private TweenScale _pop = null!;
    [Authored] private TweenAlpha _sparkle = null!;

    public ItemSlot Slot => _slot;

    public void Clear()
    {
        _slot.Show(false);
        _ofSet.Show(false);
    }

    /// <param name="isOfSet">Its set is complete enough to work.</param>
    public void Show(t_equip_item piece, bool isOfSet, eCharacterClassType wearer, ItemSlot.OnClickDelegate onClick)
    {
        Appear(piece);
        _slot.SetItemSloatData(piece, true, onClick, true, eSlotState.eNone, wearer);
        _slot.ShowEquipItemDetailInfo(true);
        _ofSet.Show(isOfSet);
    }

    public void Show(t_costume_equip_item costume, eCharacterClassType wearer, ItemSlot.OnClickDelegate onClick)
    {
        Appear(costume);
        _slot.SetItemSloatData(costume, true, onClick, true, eSlotState.eNone, wearer);
    }

    /// <summary>Draws the eye to what has changed.</summary>
    public void Sparkle()
    {
        foreach (var tween in (ReadOnlySpan<Tweener>)[_pop, _sparkle])
        {
            tween.Rewind();
            tween.Play();
        }
    }

    private void Appear(t_item item)
    {
        var isOther = _slot.IsValidItem() && _slot.GetItemUid() != item.item_uid;
        _slot.Show(true);
        if (isOther && Owner.Active) Sparkle();
    }
}
