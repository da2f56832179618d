/*
 * Lets the player choose a gem, shows what it turns into and at what price, and asks the server to
 * make it. SetInvenList fills the shared list and chooses the first gem that can be composed.
 * SelectGemItem keeps _gem and redraws all that depends on it, while the count and the discount
 * event only refresh the price. A press on the price button goes through the checks of
 * TryGemCompose into Compose, which refreshes the list and then selects again.
 */
using DB;
using DB.game;
using Engine.UI;
using TBL.ItemGemSocket;
using UIExtension;

namespace Game;

/// <summary>Makes finer gems of several that are alike.</summary>
public sealed partial class UIItemGemCompose : ForgeContentWidget
{
    private const int IsFinest = 7200050, ChooseGem = 7200060, ChooseCount = 7200070, NoGems = 20073050, CanBeMade = 201600;

    /// <summary>Seconds in which a second press means the same one.</summary>
    private const double SecondsBetween = 0.2;

    /// <summary>Sooner nobody can have seen that other gems have taken the place of those that ran out.</summary>
    private const double SecondsToSee = 0.3;

    [Authored] private UIGemItemList gemItemList = null!;
    [Authored] private Toggle _toggleShowComposeList = null!;
    [Authored] private SceneObject _hint = null!;
    [Authored] private SceneObject _chosen = null!;
    [Authored] private ForgeMaterial _material = null!;
    [Authored] private TextGraphic _txtMaterialGemOption = null!;
    [Authored] private ItemSlot _composeResultSlot = null!;
    [Authored] private TextGraphic _txtComposeGemName = null!;
    [Authored] private TextGraphic _txtComposeGemOption = null!;
    [Authored] private TextGraphic _txtComposeGemCount = null!;
    [Authored] private UICountController _count = null!;
    [Authored] private UICostButton _price = null!;
    [Authored] private SceneObject _fxGemCompose = null!;
    [Authored] private UICostDiscountEvent _costDiscountEvent = null!;

    /// <summary>
    /// Null while nothing is chosen; the hint is shown then, and the cost counts as 0.
    /// </summary>
    private GemInfo? _gem;

    /// <summary>What is pressed before was not meant for what is chosen now.</summary>
    private double _nextComposeTime;

    private static PCTables Player => RecordHost.Player;

    public override bool SetInvenList(UIPInvenItemSlot invenItemSlot)
    {
        gemItemList.Bind(this, invenItemSlot, OnClick_GemItem, NoGems, isAscending: true);
        // Show fills the list, so it has to run before FindComposable, which searches what is
        // shown. Gems that cannot be composed are dim, or left out when the toggle is on.
        gemItemList.Show(gem => !_toggleShowComposeList.IsOn || IsPossibleCompose(gem), IsPossibleCompose);
        SelectGemItem(FindComposable());
        return true;
    }

    protected override void OnCreated()
    {
        _toggleShowComposeList.OnValueChanged.Set(_ => gemItemList.RefreshList(fromTop: true));
        _price.onClickCallBack = _ => TryGemCompose();
        _count.OnChangeCount = _ => UpdateComposeCostValue();
        // The subscription is paired with UnInit in OnDestroyed.
        _costDiscountEvent.Init(eCostValueDiscountContentsType.GemComposeCost, UpdateComposeCostValue);
    }

    protected override void OnDestroyed() => _costDiscountEvent.UnInit();

    private static int GetGemSumCount(GemInfo gem) => Player.GetItemCountByStorage(gem.ID);

    /// <summary>
    /// Gems with no result or no material quantity fail before the count is compared; holding
    /// exactly the quantity is enough.
    /// </summary>
    private static bool IsPossibleCompose(GemInfo gem) => gem is { ComposeMakeItemID: > 0, ComposeMaterialQuantity: > 0 } && GetGemSumCount(gem) >= gem.ComposeMaterialQuantity;

    /// <summary>
    /// Takes the first in the order of the list, so the player's sorting decides which gem is
    /// offered.
    /// </summary>
    private GemInfo? FindComposable() => gemItemList.Shown.Select(static stack => GemInfo.Map_[stack.item_id]).FirstOrDefault(IsPossibleCompose);

    private void OnClick_GemItem(t_consume_item stack)
    {
        var gem = GemInfo.Map_[stack.item_id];
        // A gem that makes nothing further only brings up a message and leaves the choice alone;
        // pressing the chosen gem again drops it.
        if (gem.ComposeMakeItemID < 1) Global.UIManager.OpenMsgPopup(IsFinest);
        else SelectGemItem(gem == _gem ? null : gem);
    }

    private void SelectGemItem(GemInfo? gem, int count = int.MaxValue)
    {
        // Compared before _gem is overwritten, so that the material sparkles for a new choice and
        // not when the same gem is redrawn after composing.
        var isOther = gem != _gem;
        _gem = gem;
        _hint.Show(gem is null);
        _chosen.Show(gem is not null);
        // The list marks stacks by uid, so the first shown stack of this gem stands for all; 0
        // clears the mark if the gem is not listed.
        gemItemList.Mark(gem is null ? 0 : gemItemList.Shown.FirstOrDefault(stack => stack.item_id == gem.ID)?.item_uid ?? 0);
        if (gem is null) return;
        _material.Show(gem.ID, GetGemSumCount(gem), gem.ComposeMaterialQuantity, _ => SelectGemItem(null));
        if (isOther) _material.Sparkle();
        GemUtility.SetGemOptionText(gem.ID, null, _txtMaterialGemOption);
        _composeResultSlot.SetItemSloatData(new t_local_item(gem.ComposeMakeItemID), 0, static (slot, _) => Global.UIManager.OpenItemTooltip(slot.Transform.Position, slot.GetItemID()));
        GemUtility.SetGemOptionText(gem.ComposeMakeItemID, _txtComposeGemName, _txtComposeGemOption);
        // Whole results only: 7 held at 3 apiece make 2, and 2 held make 0, which also lowers the
        // minimum to 0.
        var most = GetGemSumCount(gem) / gem.ComposeMaterialQuantity;
        _txtComposeGemCount.SetText(CanBeMade, most);
        (_count.max, _count.min, _count.count) = (most, Math.Min(most, 1), count);
        UpdateComposeCostValue();
    }

    private int CalculateCost() => _costDiscountEvent.GetDiscountCost(_gem?.ComposeRequireGold ?? 0);

    /// <summary>
    /// Widened before multiplying, since int would overflow: 3,000,000 gold for 1,000 gems is
    /// 3,000,000,000. TryGemCompose must check the same sum.
    /// </summary>
    private void UpdateComposeCostValue() => _price.ShowPrice(eCostType.Gold, (long)CalculateCost() * _count.count);

    private void TryGemCompose()
    {
        if (Clock.UnscaledTime <= _nextComposeTime) return;
        // Set before the checks, so a refused press also starts the wait and quick presses do not
        // stack popups.
        _nextComposeTime = Clock.UnscaledTime + SecondsBetween;
        var obstacle = _gem is null ? ChooseGem : _count.count < 1 ? ChooseCount : 0;
        if (obstacle != 0) Global.UIManager.OpenMsgPopup(obstacle);
        else if (!ShopUtility.CanPay(eCostType.Gold, (long)CalculateCost() * _count.count)) return;
        else if (Player.CheckInventoryIsFull()) Global.UIManager.OpenMsgPopup(eSERVER_ERROR.NO_MORE_ITEM_SLOT);
        else Compose(_gem!, _count.count).LeaveRunning();
    }

    private async Task Compose(GemInfo gem, int count)
    {
        // Material for the whole order, possibly spread over several stacks: 3 apiece for 4
        // results takes 12.
        var stacks = StackPicker.Take(Player.consume_inventory.Where(stack => stack.item_id == gem.ID), gem.ComposeMaterialQuantity * count);
        // A failed request leaves the screen as it was; the widget may also have been destroyed
        // during the wait, and must not be touched then.
        if (!await Requests.Ask(server => server.ItemGemCompose(stacks)) || !this) return;
        Utility.ResetActiveSelf(_fxGemCompose, true);
        // Refreshed before the next choice, because FindComposable and Mark read the shown list.
        gemItemList.RefreshList();
        // Moves on only when this gem has run short and another can be composed; otherwise the gem
        // stays chosen with the count just used.
        if (!IsPossibleCompose(gem) && FindComposable() is { } next)
        {
            SelectGemItem(next);
            _nextComposeTime = Clock.UnscaledTime + SecondsToSee;
        }
        else SelectGemItem(gem, count);
    }
}
