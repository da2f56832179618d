/*
 * Explains what one rank brings: its title, the gains of that title and the rewards. Open looks up
 * the reward by the ranking row and the title by the reward, fills the box and sets it level with
 * the place it was given. Nothing is kept between calls.
 */
using System.Numerics;
using Engine.UI;
using TBL.Ranking;
using TBL.RewardTable;
using TBL.Title;
using UIExtension;

namespace Game;

/// <summary>All that a rank at the top of a list brings.</summary>
public sealed partial class UITotalRankingListTooltip : Component
{
    private const int RankText = 44000360, TitleText = 44000100, GivesText = 200111;

    /// <summary>
    /// The kinds of reward that are asked for, passed to Parts as its order.
    /// </summary>
    private static readonly RewardKind[] s_order =
        [RewardKind.Item, RewardKind.ClassItem, RewardKind.Guardian, RewardKind.Cost, RewardKind.Experience, RewardKind.StylePoints];

    [Authored] private Button btnCloseTouch = null!;
    [Authored] private Transform _box = null!;
    [Authored] private TextGraphic textBenefitAccount = null!;
    [Authored] private TextGraphic textBenefitTitle = null!;
    [Authored] private TextGraphic textBenefitBuff = null!;
    [Authored] private RewardItemSlot[] rewardObject = null!;

    public bool IsActive => Owner.Active;

    /// <param name="listPos">It stands as high as this place.</param>
    public void Open(Ranking? tblRanking, Vector3 listPos)
    {
        // Ranking row, reward and title must all be there. If one is missing nothing is touched,
        // so a closed tooltip stays closed.
        if (tblRanking is null || FixedReward.Map_.GetValueOrDefault(tblRanking.Reward_ID) is not { } reward || TitleTable.Find(reward.TitleID) is not { } title) return;
        textBenefitAccount.Text = TextExtension.GetText(RankText, TextExtension.GetText(tblRanking.ContentsMsgID), tblRanking.RankGroup);
        textBenefitTitle.Text = $"{TextExtension.GetText(TitleText)} : {title.GetTitleColorName()}";
        textBenefitBuff.Text = $"{TextExtension.GetText(GivesText)} : {title.GetGains()}";
        // Asked for with the class of the player who looks, not of whoever holds the rank.
        rewardObject.Show(reward.Parts(DB.RecordHost.Player.class_type, s_order));
        btnCloseTouch.OnClick.Set(Close);
        Owner.SetActive(true);
        // Just the height follows the place; the box keeps its X and Z.
        _box.Position = _box.Position with { Y = listPos.Y };
    }

    public void Close() => Owner.SetActive(false);
}
