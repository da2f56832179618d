/*
 * Adds guardian order and a matching animation to the common reward popup. For a reward, the
 * guardians are looked up by uid and sorted, the base class fills the slots in that order, and the
 * first guardian decides which animator state plays. A changed guardian goes through the base's
 * guardian list instead and has states of its own.
 */
using DB.game;
using OutGame;

namespace Game;

/// <summary>Shows guardians that the player was given, the best first, in the light that befits it.</summary>
public sealed partial class UICommonGuardianRewardPopup : UICommonRewardPopup
{
    private const string Prefix = "Anim_Reward_Popup01_";

    /// <summary>
    /// Each of these fields holds the hash of the animator state that bears the field's own name,
    /// put together from the prefix and the rest.
    /// </summary>
    public readonly int Anim_Reward_Popup01_Guardian00_Normal = TextHash.Of(Prefix + "Guardian00_Normal");
    public readonly int Anim_Reward_Popup01_Guardian01_Blue = TextHash.Of(Prefix + "Guardian01_Blue");
    public readonly int Anim_Reward_Popup01_Guardian02_Purple = TextHash.Of(Prefix + "Guardian02_Purple");
    public readonly int Anim_Reward_Popup01_Guardian03_Gold = TextHash.Of(Prefix + "Guardian03_Gold");
    public readonly int Anim_Reward_Popup01_Guardian04_Red = TextHash.Of(Prefix + "Guardian04_Red");
    public readonly int Anim_Reward_Popup01_GuardianChange01_Gold = TextHash.Of(Prefix + "GuardianChange01_Gold");
    public readonly int Anim_Reward_Popup01_GuardianChange02_Red = TextHash.Of(Prefix + "GuardianChange02_Red");

    [Authored] private Animator animator = null!;

    public override void InitRewardList(RewardInfo rewardInfo)
    {
        var guardians = GetGuardianList(rewardInfo);
        // Must come before the base call, which fills the slots in the order of the record's uid
        // list.
        GuardianSorting(rewardInfo, guardians);
        base.InitRewardList(rewardInfo);
        // After sorting, the first guardian alone decides; without any, null is passed on.
        Play(GuardianUtil.GuardianGetRewardEffectStep(guardians.FirstOrDefault()) switch
        {
            GuardianRewardDirectingEffectType.Rare => Anim_Reward_Popup01_Guardian01_Blue,
            GuardianRewardDirectingEffectType.Hero => Anim_Reward_Popup01_Guardian02_Purple,
            GuardianRewardDirectingEffectType.Unique => Anim_Reward_Popup01_Guardian03_Gold,
            GuardianRewardDirectingEffectType.Legend => Anim_Reward_Popup01_Guardian04_Red,
            _ => Anim_Reward_Popup01_Guardian00_Normal,
        });
    }

    /// <summary>Shows what a guardian was changed into.</summary>
    public void InitGuardianChangeInfo(t_guardian guardian)
    {
        InitGuardianList([guardian]);
        var step = GuardianUtil.GuardianGetRewardEffectStep(guardian);
        // Only these two steps have a state for a change; with any other, no animation is started
        // here.
        if (step == GuardianRewardDirectingEffectType.Legend) Play(Anim_Reward_Popup01_GuardianChange02_Red);
        if (step == GuardianRewardDirectingEffectType.Unique) Play(Anim_Reward_Popup01_GuardianChange01_Gold);
    }

    /// <summary>Those that the character has.</summary>
    public List<t_guardian> GetGuardianList(RewardInfo rewardInfo) =>
        [.. (rewardInfo.guardianUidList ?? []).Select(FindGuardian).OfType<t_guardian>()];

    /// <summary>Brings both lists into the same order.</summary>
    public void GuardianSorting(RewardInfo rewardInfo, List<t_guardian> guardianList)
    {
        // Leaves the record untouched when there is nothing to sort. Otherwise its uid list is
        // replaced by that of the guardians passed in: of three uids with two guardians found, two
        // remain.
        if (guardianList.Count < 2) return;
        guardianList.Sort(new GuardianQualityCompare());
        rewardInfo.guardianUidList = [.. guardianList.Select(guardian => guardian.guardian_uid)];
    }

    private void Play(int state)
    {
        animator.Play(state);
    }
}
