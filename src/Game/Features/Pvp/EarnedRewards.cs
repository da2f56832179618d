using MultiGame;
using TBL.MessagePopupTable;
using UIExtension;

namespace Game;

/// <summary>What a battle has earned beside its points. All of it waits in the mail, so the result only names it.</summary>
internal static class EarnedRewards
{
    /// <summary>A line for each kind: whoever reaches a step has reached those before it, too.</summary>
    /// <param name="rankOf">By the id of what was earned; none where the tables lack it.</param>
    public static string Describe(List<PvPGameEndRewardNotify>? rewards, int rankPopup, Func<int, int?> rankOf, int pointPopup, Func<int, int?> pointsOf) => string.Join('\n',
        Tell(rankPopup, IdsOf(rewards, ePvPRewardType.FirstRankReward).Min(rankOf)).Concat(Tell(pointPopup, IdsOf(rewards, ePvPRewardType.PointReward).Max(pointsOf))));

    private static IEnumerable<int> IdsOf(List<PvPGameEndRewardNotify>? rewards, ePvPRewardType kind) =>
        (rewards ?? []).Where(reward => reward.RewardType == kind).Select(static reward => reward.ID);

    private static string[] Tell(int popup, int? step) =>
        step is { } reached && MessagePopup.Map_.TryGetValue(popup, out var row) ? [TextExtension.GetMessageText(row.ContentMsgID, reached)] : [];
}
