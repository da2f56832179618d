/*
 * Shows the steps of a level-up package, and lets the player buy it or take the next step.
 * _SetRewardInfo loads the steps and the shop's offer for the event's group; _SetRow then draws
 * each step from the player's record in Held. Without that record the first row offers the
 * purchase, and with it the rows follow reward_step and the character's level.
 */
using DB;
using DB.game;
using TBL.EventReward;
using TBL.Shop;
using UIExtension;
using static Game.UIEventRewardScene;

namespace Game;

/// <summary>A package that is bought once, and pays whenever the character has reached a level.</summary>
public sealed partial class UIEventRewardDefaultLevelUpPackage : UIEventRewardStepPage
{
    private const int NotBought = 66001007;

    private DefaultLevelUpPackageRewardInfo[] _steps = [];

    /// <summary>How the shop sells the package.</summary>
    private ShopOffer? _offer;

    protected override int StepCount => _steps.Length;

    /// <summary>None before it is bought.</summary>
    private t_event_level_up_package? Held => RecordHost.Player.event_level_up.Find(held => held.default_level_up_package_id == Group);

    protected override void _SetRewardInfo(bool resetPos_)
    {
        _steps = DefaultLevelUpPackage.Map_.GetValueOrDefault(Group)?.Steps ?? [];
        _offer = Array.Find(EventLevelUpPackage.Array_, row => row.RefEventID == Group) is { } row ? ShopOffer.Find(eCashShopCategoryType.EventLevelUpPackage, row.PackageShopID) : null;
        if (_steps.Length > 0) _SetRewardItemScrollView(resetPos_);
    }

    /// <summary>
    /// Steps are paid in order, and reward_step is the index of the next one. With reward_step 2
    /// and a level that reaches steps 0 to 3, steps 0 and 1 are Received, 2 is Receivable, 3 is
    /// NeedPrevRewardReceive, and step 4 is None.
    /// </summary>
    protected override RewardItemStateType _GetRewardItemStateType(int index_)
    {
        if (Held is not { } held) return RewardItemStateType.None;
        if (index_ < held.reward_step) return RewardItemStateType.Received;
        if (RecordHost.Player.character.level < _steps[index_].NeedLevel) return RewardItemStateType.None;
        return index_ == held.reward_step ? RewardItemStateType.Receivable : RewardItemStateType.NeedPrevRewardReceive;
    }

    protected override void _SetRow(UIEventRewardItemSlot row_, int index_)
    {
        var (step, state) = (_steps[index_], _GetRewardItemStateType(index_));
        row_.SetDescTextes(TextExtension.GetText(step.Description, step.NeedLevel), "");
        row_.SetMultipleRewardData(step.RewardID, state);
        // Before the purchase only row 0 can carry the buy button. The others, and row 0 when no
        // offer was found, get a button without a callback, which cannot be pressed.
        if (Held != null) _SetRewardBtn(row_, state, _ReceiveDefaultLevelUpPackageReward);
        else if (index_ == 0 && _offer is { } offer) row_.SetBuyBtn(offer, () => _Buy(offer));
        else row_.SetRewardBtn(TextExtension.GetText(NotBought), null);
    }

    private void _ReceiveDefaultLevelUpPackageReward(int rewardID_)
    {
        // The step asked for comes from the record, not from the pressed row. When reward_step
        // equals the number of steps there is no next one, and nothing is sent.
        if (Held is not { } held || _steps.ElementAtOrDefault(held.reward_step) is not { } next) return;
        _RequestReceiveReward(rewardID_, (server, id) => server.EventLevelUpPackageReward(id, next.DefaultLevelUpPackageInfoID),
            static reply => reply.out_reward_info, AppsFlyerController.EVENT_LEVELUP_EVENT).LeaveRunning();
    }
}
