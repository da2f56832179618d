/*
 * Leads the player to the shop until a first purchase is recorded, then lets its reward be taken
 * once. _SetRewardInfo draws the state from the record in Held, and _OnClickBtn reads Held again,
 * so a press acts on the record of that moment and not on the one that was drawn.
 */
using DB;
using DB.game;
using Engine.UI;
using TBL.EventReward;
using UIExtension;

namespace Game;

/// <summary>An event that gives something once, for the first purchase of pearls.</summary>
public sealed partial class UIEventRewardFirstChargingRewardPage : UIEventRewardBasePage
{
    private const int ToShop = 66001005, Claim = 67000006, Claimed = 67000007;

    [Authored] private RewardItemSlot[] _rewardItemSlotArray = [];
    [Authored] private TextGraphic _btnText = null!;
    [Authored] private Button _btn = null!;

    private FirstCharging? _firstCharging;

    /// <summary>
    /// Null as long as the player has no record for this event.
    /// </summary>
    private t_event_first_purchase? Held => RecordHost.Player.event_first_purchase.Find(held => held.first_charging_id == Group);

    protected override void _SetRewardInfo(bool resetPos_)
    {
        _firstCharging = FirstCharging.Map_.GetValueOrDefault(Group);
        if (_firstCharging is not { } row) return;
        var held = Held;
        var isTaken = held is { is_purchase: true, is_reward: true };
        _rewardItemSlotArray.Show(UIEventRewardItemSlot.PartsOf(row.RewardID));
        foreach (var slot in _rewardItemSlotArray) slot.SetActivehighlightEffect(isTaken);
        // Three states in order: bought and rewarded is Claimed, bought only is Claim, and the
        // rest, a missing record included, is ToShop.
        _btnText.SetText(isTaken ? Claimed : held is { is_purchase: true } ? Claim : ToShop);
        _btn.Interactable = !isTaken;
        _btn.OnClick.Set(_OnClickBtn);
    }

    private void _OnClickBtn()
    {
        // A missing record and one without a purchase both lead to the shop.
        if (Held is not { is_purchase: true } held) Global.UIManager.GetOrOpenUIScene<UIShopScene>()?.SelectGoods(eCostType.Cash);
        else if (!held.is_reward)
            _RequestReceiveReward(_firstCharging!.RewardID, static (server, id) => server.EventFirstPurchaseReward(id),
                static reply => reply.out_reward_info, AppsFlyerController.EVENT_FIRST_CHARGE).LeaveRunning();
    }
}
