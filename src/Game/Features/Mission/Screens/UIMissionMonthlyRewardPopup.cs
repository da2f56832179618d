/*
 * Previews a fixed reward: SetData looks up its costs and items for the player's class, fills the
 * slots and opens the popup, which its buttons hide again.
 */
using DB;
using Engine.UI;
using TBL.RewardTable;

namespace Game;

/// <summary>Shows what a step of the month will give.</summary>
public sealed partial class UIMissionMonthlyRewardPopup : Component
{
    [Authored] private Button _backGround = null!;
    [Authored] private Button _closeButton = null!;
    [Authored] private RewardItemSlot[] _rewardItemSlots = [];
    [Authored] private Button _confirmBtn = null!;

    public void SetData(int rewardId_)
    {
        // An id that is not in the table gives an empty list, so the popup still opens, with
        // nothing to show.
        _rewardItemSlots.Show(FixedReward.Map_.GetValueOrDefault(rewardId_)?.Parts(RecordHost.Player.class_type, RewardKind.Cost, RewardKind.Item) ?? []);
        Owner.SetActive(true);
    }

    protected override void OnCreated()
    {
        foreach (var button in (Button[])[_backGround, _closeButton, _confirmBtn]) button.OnClick.Set(() => Owner.SetActive(false));
    }
}
