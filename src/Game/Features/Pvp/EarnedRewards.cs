using MultiGame;

namespace Game;

/// <summary>What a battle has earned beside its points. All of it waits in the mail; the player is told of one thing after the other.</summary>
internal static class EarnedRewards
{
    private static readonly TimeSpan s_next = TimeSpan.FromSeconds(2);

    /// <param name="page">Where the result is read: who leaves it is told no more.</param>
    /// <param name="rankOf">By the id of what was earned; none where the tables lack it.</param>
    public static async Task Tell(Component page, List<PvPGameEndRewardNotify>? rewards, int rankPopup, Func<int, int?> rankOf, int pointPopup, Func<int, int?> pointsOf)
    {
        foreach (var reward in rewards ?? [])
        {
            if (!page || Global.IsTransitionScene) return;
            var (popup, step) = reward.RewardType switch
            {
                ePvPRewardType.FirstRankReward => (rankPopup, rankOf(reward.ID)),
                ePvPRewardType.PointReward => (pointPopup, pointsOf(reward.ID)),
                _ => default,
            };
            if (step is { } reached) Global.UIManager.OpenMsgPopup(popup, null, null, reached);
            await Task.Delay(s_next);
        }
    }
}
