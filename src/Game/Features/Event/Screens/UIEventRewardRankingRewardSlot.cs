/*
 * Fills one row of a ranking's reward list with a tier's span of ranks and the parts of its
 * reward.
 */
using TBL.EventReward;
using UIExtension;

namespace Game;

/// <summary>What some ranks bring.</summary>
public sealed partial class UIEventRewardRankingRewardSlot : Component
{
    [Authored] private RankMark _rank = null!;
    [Authored] private RewardItemSlot[] _rewardItemSlotArray = [];

    public void SetData(ChargingRankingRewardInfo tier_)
    {
        // The last argument is true for a tier of one rank, as 1 to 1, and false for 4 to 10.
        _rank.Show(tier_.StartRanking, TextExtension.GetText(tier_.Description, tier_.StartRanking, tier_.EndRanking), tier_.StartRanking == tier_.EndRanking);
        _rewardItemSlotArray.Show(UIEventRewardItemSlot.PartsOf(tier_.RewardID));
    }
}
