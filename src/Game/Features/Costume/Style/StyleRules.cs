using TBL.Costume;
using TBL.RewardTable;
using TBL.Title;

namespace Game;

/// <summary>What the steps of the ladder of styles give.</summary>
internal static class StyleRules
{
    public static FixedReward? RewardOf(StyleLevelInfo step) => FixedReward.Map_.GetValueOrDefault(step.RewardID);

    public static TitleTable? TitleOf(StyleLevelInfo step) => RewardOf(step) is { } reward ? TitleTable.Map_.GetValueOrDefault(reward.TitleID) : null;

    /// <summary>What one gets beside the title; the default when there is nothing for this class.</summary>
    public static RewardPart GiftOf(StyleLevelInfo step, eCharacterClassType wearer) =>
        RewardOf(step)?.Parts(wearer, RewardKind.Item, RewardKind.ClassItem, RewardKind.Guardian).FirstOrDefault() ?? default;

    /// <summary>None after the last step.</summary>
    public static StyleLevelInfo? After(int level) => StyleLevelInfo.Map_.GetValueOrDefault((short)(level + 1));
}
