/*
 * Lists the enchant scrolls the player holds and hands the clicked one to the callback given at
 * opening. The rows are filled from the player's record on each call of OnOpenPopup.
 */
using DB;
using DB.game;
using Engine.UI;
using TBL.ItemTable;
using UIExtension;

namespace Game;

/// <summary>The player's scrolls that make success likelier, to choose one.</summary>
public sealed partial class UIProbabilitySelectPopup : UIComponent
{
    [Authored] private Button closeBtn = null!;

    /// <summary>Its first child is copied for each scroll.</summary>
    [Authored] private Transform slotParent = null!;
    [Authored] private SceneObject _empty = null!;

    public void OnOpenPopup(Action<t_consume_item> onChosen)
    {
        this.Show(true);
        using var slots = new PooledRows<ItemSlot>(slotParent);
        foreach (var stack in RecordHost.Player.consume_inventory)
        {
            // A stack without a table row yields null here, which differs from the wanted type, so
            // it is passed over too.
            if (stack.tbl_item?.ItemUseType != eItemUseType.EquipEnchantSuccessPropUp) continue;
            var scroll = slots.Next();
            scroll.SetItemSloatData(stack, false, (slot, _) =>
            {
                // Closes before the choice is reported; a slot that holds no consumable closes the
                // popup and reports nothing.
                this.Show(false);
                if (slot.consumeItem is { } chosen) onChosen(chosen);
            });
            scroll.ShowGain(EnchantProbUpItem.Map_.GetValueOrDefault(stack.item_id)?.EnchantSuccessProb ?? 0);
        }
        _empty.Show(slots.Count == 0);
    }

    protected override void OnCreated() => closeBtn.OnClick.Set(() => this.Show(false));
}
