/*
 * Looks up the request's Value as an id in the guardian or item table, as the reward type says,
 * and lets Goods paint icon, background and frame. An id that the table lacks leaves the images
 * untouched.
 */
using Engine.UI;
using TBL.ItemTable;

namespace Game;

/// <summary>Shows one item or guardian that the player was given.</summary>
public sealed partial class UIMsgPopupWithReward : UIMsgPopupBase
{
    [Authored] private Image frameImg = null!;
    [Authored] private Image gradeBG = null!;
    [Authored] private Image iconImg = null!;

    public void SetRewardInfo(int id_, MsgPopupRewardType rewardType_)
    {
        if (rewardType_ == MsgPopupRewardType.Guardian && TBL.Guardian.Guardian.Map_.TryGetValue(id_, out var guardian))
            Goods.Of(guardian).Paint(iconImg, gradeBG, frameImg);
        if (rewardType_ == MsgPopupRewardType.Item && Item.Map_.TryGetValue(id_, out var item)) Goods.Of(item).Paint(iconImg, gradeBG, frameImg);
    }

    public override void OnClose(bool RightNow)
    {
        // Passes false whatever the caller asked for; the manager's reward id is reset afterwards.
        base.OnClose(false);
        Global.UIManager.ResetMsgPopupWithRewardID();
    }

    internal override void Configure(MsgPopupRequest request) => SetRewardInfo(request.Value, request.RewardType);
}
