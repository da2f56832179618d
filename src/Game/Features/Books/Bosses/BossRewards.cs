using DB;
using TBL.RewardTable;

namespace Game;

/// <summary>What a step of a boss pays, in the order of its slots.</summary>
internal static class BossRewards
{
    public static IEnumerable<RewardPart> Of(int reward) => FixedReward.Map_.GetValueOrDefault(reward)?.Parts(
        RecordHost.Player.class_type, RewardKind.Experience, RewardKind.Cost, RewardKind.Item, RewardKind.ClassItem, RewardKind.Title, RewardKind.Guardian) ?? [];
}
