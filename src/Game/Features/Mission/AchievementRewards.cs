using DB;
using DB.game;
using OutGame;

namespace Game;

/// <summary>Takes the rewards of achievements and shows them.</summary>
internal static class AchievementRewards
{
    private const string ClaimEvent = "af_contents_achievement";

    /// <summary>Whether the first reward of an achievement was taken. Later steps do not bring it back.</summary>
    public static bool IsFirstTaken(int achievement) => Find(achievement) is { is_reward: true } or { level: > 0 };

    public static bool DoesFirstWait(int achievement) => Find(achievement) is { is_completed: true, is_reward: false, level: 0 };

    /// <returns>False when there was none.</returns>
    public static Task<bool> Claim(int achievement) => Claim([achievement], all: false);

    /// <param name="all">Also those of later steps that are reached already.</param>
    public static Task<bool> Claim(List<int> achievements, bool all) =>
        Requests.Ask(server => server.AchievementCompleted(achievements, all), reply =>
        {
            if (reply.out_reward_info_list is { Count: > 0 } rewards && Global.UIManager.OpenUI<UICommonRewardPopup>(false) is { } popup)
            {
                // All together take longer to read than one alone.
                if (all) popup.AutoCloseTime = UICommonRewardPopup.Endless;
                popup.InitRewardList(Sum(rewards));
            }
            foreach (var _ in achievements) AppsFlyerController.Ins.Live()?.SendEventLog(ClaimEvent);
        });

    private static t_achievement? Find(int achievement) => RecordHost.Player.achievement.Find(held => held.achievement_id == achievement);

    private static RewardInfo Sum(List<RewardInfo> rewards)
    {
        var sum = rewards[0];
        foreach (var reward in rewards.Skip(1))
        {
            sum.items.AddRange(reward.items);
            sum.costumeItems.AddRange(reward.costumeItems);
            sum.consumeItems.AddRange(reward.consumeItems);
            sum.costList.AddRange(reward.costList);
            sum.guardianUidList.AddRange(reward.guardianUidList);
            sum.titleIds.AddRange(reward.titleIds);
        }
        return sum;
    }
}
