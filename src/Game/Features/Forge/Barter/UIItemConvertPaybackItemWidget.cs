/*
 * Shows the money and items that a failed exchange gives back. Init fills both lists from the
 * offer's row and opens the window; the button set in OnCreated hides it again.
 */
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>What comes back when an exchange fails.</summary>
public sealed partial class UIItemConvertPaybackItemWidget : UIComponent
{
    [Authored] private Button closeBtn = null!;

    /// <summary>Their first children are copied.</summary>
    [Authored] private Transform _costs = null!;
    [Authored] private Transform _items = null!;
    [Authored] private SceneObject emptyScrollObj = null!;

    public void Init(ItemConvertData offer)
    {
        this.Show(true);
        var row = offer.tblConvertInfo;
        using var costs = new PooledRows<UICostButton>(_costs);
        using var items = new PooledRows<ItemSlot>(_items);
        // The arrays are read in pairs by index, and only as far as the shorter one goes.
        for (var i = 0; i < Math.Min(row.MaterialCostType.Length, row.CostPaybackValue.Length); i++)
        {
            // Skipped before Next, so that an empty entry takes no line.
            if (row.MaterialCostType[i] == eCostType.None || row.CostPaybackValue[i] <= 0) continue;
            var cost = costs.Next();
            (cost.costType, cost.costValue, cost.onClickCallBack) = (row.MaterialCostType[i], row.CostPaybackValue[i], static shown => shown.ShowTooltip());
        }
        for (var i = 0; i < Math.Min(row.PaybackItemID.Length, row.ItemPaybackCount.Length); i++)
            if (row.PaybackItemID[i] > 0 && row.ItemPaybackCount[i] > 0)
                items.Next().SetItemSloatData(new t_local_item(row.PaybackItemID[i]), row.ItemPaybackCount[i], static (slot, _) => Global.UIManager.OpenItemTooltip(slot.Transform.Position, slot.GetItemID()));
        // Read after both loops; the object shows only when neither of them made a line.
        emptyScrollObj.Show(costs.Count + items.Count == 0);
    }

    protected override void OnCreated() => closeBtn.OnClick.Set(() => this.Show(false));
}
