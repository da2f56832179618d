/// <summary>Kinds of notice in the guide.</summary>
public enum eGuideNotifyType
{
    /// <summary>
    /// The values run from 0 to 18 without a gap, so 19 is the next free one.
    /// </summary>
    None = 0,
    ContentsPopup = 1,
    AchievementReward = 2,
    ItemDictionaryReward = 3,
    PvpHonorReward = 4,
    PvpClashReward = 5,
    MissionReward = 6,
    /// <summary>
    /// The friend notices take 7 and 8 and the guild notices 9 to 12, so each circle can be tested
    /// as a range.
    /// </summary>
    FriendAcceptWait = 7,
    FriendAcceptReject = 8,
    GuildJoinRequestList = 9,
    GuildJoinApproval = 10,
    GuildInvitedList = 11,
    GuildInviteApproval = 12,
    Mail = 13,
    ItemOptionOpenPending = 14,
    BossDictionaryReward = 15,
    CostumeStyleReward = 16,
    GuardianDictionary = 17,
    GuardianExplorationReward = 18,
}
