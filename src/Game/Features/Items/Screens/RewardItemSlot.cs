/*
 * Paints one reward: a picture with its grade and frame, a name and, where it matters, a count.
 * The SetReward methods turn an item, a currency, experience, a title or a guardian into a Goods
 * and hand it to Show, which wipes what the slot remembered and hides the count. What belongs to
 * the new thing, such as its count, localItem or guardianId, must therefore be set after Show. A
 * press goes to onClickSlotCallback if there is one, else to the explanation that came with the
 * Goods.
 */
using System.Globalization;
using System.Numerics;
using DB.game;
using Engine.UI;
using TBL.CostTable;
using TBL.ExpTable;
using TBL.ItemTable;
using TBL.Title;
using UIExtension;

namespace Game;

/// <summary>One thing that the player was given, or can gain. A press on it tells more.</summary>
public sealed partial class RewardItemSlot : Component
{
    /// <summary>Shortens a name that does not fit.</summary>
    public bool _showEllipsisItemName = true;

    /// <summary>Is called instead of telling more.</summary>
    public Action<RewardItemSlot>? onClickSlotCallback;

    [Authored] private Image gradeBG = null!;
    [Authored] private Image iconImg = null!;
    [Authored] private Image frameImg = null!;
    [Authored] private TextGraphic itemName = null!;
    [Authored] private TextGraphic itemCount = null!;
    [Authored] private TextGraphic itemCountBigSize = null!;

    /// <summary>For what else a screen wants to say of the thing.</summary>
    [Authored] private TextGraphic? itemDesc;
    [Authored] private SceneObject highlightEffectObject = null!;
    [Authored] private Button button = null!;
    /// <summary>
    /// Taken from the Goods by Show and called with the button's position. It is null until
    /// something has been shown, so a press before that tells nothing.
    /// </summary>
    private Action<Vector3>? _explain;

    /// <summary>Shows the count in large numbers.</summary>
    public bool IsBigSizeItemCount { get; set; }

    /// <summary>The item that is shown, if the player does not own it.</summary>
    public t_local_item? localItem { get; private set; }

    /// <summary>The guardian that is shown, or 0.</summary>
    public int guardianId { get; private set; }

    public void SetRewardItemSlot(t_equip_item item) => Show(Goods.Of(item));

    public void SetRewardItemSlot(t_costume_equip_item item) => Show(Goods.Of(item));

    public void SetRewardItemSlot(t_consume_item item)
    {
        Show(Goods.Of(item));
        SetItemCount(item.tbl_item, item.count);
    }

    public void SetRewardItemSlot(t_local_item item, int count)
    {
        Show(Goods.Of(item));
        localItem = item;
        SetItemCount(item.tbl_item, count);
    }

    public void SetRewardItemSlot(eCostType type, int resourceValue)
    {
        // A type without a row in the table leaves the slot as it was, with the earlier thing
        // still on it.
        if (!Cost.Map_.TryGetValue(type, out var cost)) return;
        Show(Goods.Of(cost));
        ShowCount(resourceValue, isBig: false);
    }

    public void SetRewardExpSlot(long resourceValue, eNonCostValueType kind = eNonCostValueType.Exp)
    {
        if (!Exp.Map_.TryGetValue(kind, out var experience)) return;
        Show(Goods.Of(experience));
        ShowCount(resourceValue, isBig: false);
    }

    public void SetRewardTitleSlot(short titleId)
    {
        if (TitleTable.Map_.TryGetValue(titleId, out var title)) Show(Goods.Of(title));
    }

    public void SetRewardGuardianSlot(int guardianId, int count)
    {
        if (!TBL.Guardian.Guardian.Map_.TryGetValue(guardianId, out var guardian)) return;
        Show(Goods.Of(guardian));
        this.guardianId = guardianId;
        // A single guardian shows no number: 1 or less keeps the count hidden, while 3 reads "x
        // 3".
        if (count > 1) ShowCount(count, isBig: false);
    }

    /// <summary>Things that cannot be stacked show no count.</summary>
    public void SetItemCount(Item? tblItem, int count)
    {
        // An item with a Stack of 1, or no item row at all, hides the count whatever it is.
        // IsBigSizeItemCount is read here, so it has to be set before the item.
        if (tblItem is { Stack: > 1 }) ShowCount(count, IsBigSizeItemCount);
        else HideCount();
    }

    public void ShowItemCount(int count) => ShowCount(count, isBig: false);

    public void SetActivehighlightEffect(bool isActive) => highlightEffectObject.Show(isActive);

    public void SetItemDescText(string desc_) => itemDesc.SetText(desc_);

    public void SetItemDescTextColor(Color color_) => itemDesc.SetColor(color_);

    /// <summary>
    /// Only keeps the choice; a name already on the slot changes with the next Show.
    /// </summary>
    public void ShowEllipsisItemName(bool show) => _showEllipsisItemName = show;

    public void OnPointerClick(PointerEvent? pointer)
    {
        if (onClickSlotCallback is not null) onClickSlotCallback(this);
        else _explain?.Invoke(button.Transform.Position);
    }

    protected override void OnCreated() => button.OnClick.Add(() => OnPointerClick(null));

    private void Show(Goods goods)
    {
        (localItem, guardianId, _explain) = (null, 0, goods.Explain);
        goods.Paint(iconImg, gradeBG, frameImg);
        itemName.Overflow = _showEllipsisItemName ? Overflow.Shorten : Overflow.Show;
        itemName.Text = goods.Name;
        itemName.Color = goods.Color;
        HideCount();
    }

    private void ShowCount(long count, bool isBig)
    {
        // Both texts are hidden first, so that a slot going from small to large numbers does not
        // show the two together. 1234 then reads "x 1,234" in the small text and "1,234" in the
        // large one.
        HideCount();
        var text = isBig ? itemCountBigSize : itemCount;
        text.Text = (isBig ? "" : "x ") + count.ToString("n0", CultureInfo.InvariantCulture);
        text.Show(true);
    }

    private void HideCount()
    {
        itemCount.Show(false);
        itemCountBigSize.Show(false);
    }
}
