using Engine.UI;
using TBL.ItemTable;

namespace Game;

/// <summary>Shows one item or guardian that the player was given.</summary>
public sealed partial class UIMsgPopupWithReward : UIMsgPopupBase
{
    private const string Atlas = "AT_OutGame_Common";

    [Authored] private Image frameImg = null!;
    [Authored] private Image gradeBG = null!;
    [Authored] private Image iconImg = null!;

    public void SetRewardInfo(int id_, MsgPopupRewardType rewardType_)
    {
        if (rewardType_ == MsgPopupRewardType.Guardian && TBL.Guardian.Guardian.Map_.TryGetValue(id_, out var guardian))
        {
            Show(frameImg, Global.UIManager.GetIconSpriteAtlas(Atlas, guardian.FrameColorResourcePath, true));
            Show(gradeBG, Global.UIManager.GetIconSprite(guardian.IconBgResourcePath, true));
            Show(iconImg, Global.UIManager.GetIconSprite(guardian.IconResourcePath, true));
        }
        if (rewardType_ == MsgPopupRewardType.Item && Item.Map_.TryGetValue(id_, out var item))
        {
            Show(gradeBG, Const.ItemGradeBGSprite.GetGradeBGSprite(item.Grade));
            Show(iconImg, Global.UIManager.GetIconSprite(item.IconName, true));
        }
        frameImg.Show(rewardType_ == MsgPopupRewardType.Guardian);
    }

    public override void OnClose(bool RightNow)
    {
        base.OnClose(false);
        Global.UIManager.ResetMsgPopupWithRewardID();
    }

    internal override void Configure(MsgPopupRequest request) => SetRewardInfo(request.Value, request.RewardType);

    /// <summary>Without a sprite the image would be a white box.</summary>
    private static void Show(Image? image, Sprite? sprite)
    {
        if (image && sprite) image.Sprite = sprite;
    }
}
