namespace Game;

/// <summary>What the event bus tells. A comment names the arguments in their order; kinds without one bring an empty array.</summary>
public enum QXEventTriggerType
{
    /// <summary>Bool: the character now has a target; or nothing, when the monsters changed theirs.</summary>
    PlayerTargetChange = 0,

    /// <summary>Float: the player's health as a part of the whole, 0 to 1.</summary>
    PlayerChangeHP = 1,

    /// <summary>List&lt;t_quest&gt;: the changed quests; List&lt;t_quest&gt;: all as they were before.</summary>
    QuestInfoChange = 2,
    MissionInfoChange = 3,

    /// <summary>List&lt;t_achievement&gt;: the changed ones.</summary>
    AchievementChange = 4,

    /// <summary>EFriendUpdateType.</summary>
    FriendsInfoChange = 5,

    /// <summary>EGuildUpdateType; after an update of records also the GuildTables.</summary>
    GuildInfoChange = 6,
    GuardianInfoChange = 7,

    /// <summary>GuardianUid; bool: locked.</summary>
    GuardianLockChange = 8,
    GuideInfoChange = 9,
    AttendanceInfoChange = 10,
    itemDictionaryInfoChange = 11,
    AutoMoveModeResult = 12,
    ArriveAutoMoveDestination = 13,
    PlayerChangeComboCount = 14,
    UpdateAcceptedQuestList = 15,

    /// <summary>Int: by how many levels.</summary>
    PlayerLevelup = 16,
    ChangeEquipItemAvgLevel = 17,
    CharacterLeave = 18,
    ChannelJoinPlayer = 19,
    ChannelLeavePlayer = 20,

    /// <summary>NetObject: what the server added.</summary>
    Add = 21,

    /// <summary>Int: network scene id; bool: without a farewell.</summary>
    Remove = 22,

    /// <summary>CharacterState, always Dead; int: who, by network scene id; int: the attacker.</summary>
    SetState = 23,

    /// <summary>Commander: the boss.</summary>
    AppearBoss = 24,

    /// <summary>EReviveState.</summary>
    ChangeReviveState = 25,

    /// <summary>Int: network scene id of the new owner.</summary>
    RoomOwnerChange = 26,
    UpdateGoods = 27,
    UpdateCosts = 28,
    UpdateInventory = 29,
    InvitePartyWaiting = 30,

    /// <summary>Bool: success; ulong: the invited character; for one who is offline also int: the party slot.</summary>
    InvitePartyResult = 31,

    /// <summary>EAutoModeType: the mode now.</summary>
    PlayerAutoChanged = 32,
    PlayerAutoMoveChanged = 33,

    /// <summary>Ulong: the used item.</summary>
    UsePotion = 34,

    /// <summary>Commander: whose buffs changed.</summary>
    UpdateBuffIcon = 35,
    UpdateEventCostDiscountInfo = 36,
    LoadLevelStart = 37,

    /// <summary>Float: 0 to 1.</summary>
    LoadLevelProgress = 38,
    LoadLevelComplete = 39,

    /// <summary>Commander: the new or revived character; NetCharacter: its server object.</summary>
    CharacterCreated = 40,

    /// <summary>The new object; the information that it was made from.</summary>
    PropCreated = 41,
    ChangeEnvironmentOption = 42,
    ChangePushOption = 43,

    /// <summary>Int: quest id; RewardInfo.</summary>
    QuestClear = 44,
    VoiceAudioOn = 45,
    GuildMineWarStart = 46,

    /// <summary>The prop; Commander: who operates it.</summary>
    PropInteractState = 47,
    TitleChange = 48,

    /// <summary>No array at all.</summary>
    DateChanged = 49,
    StatChanged = 50,
    MailUpdate = 51,
    BossDictionaryRewardUpdate = 52,
    FreeCostumeGachaUpdate = 53,
    MakeCostumeUpdate = 54,
    StyleUpgradeUdate = 55,
    SkillPointUpdate = 56,
    MissionRefresh = 57,
    GuardianExplorationRewardUpdate = 58,

    /// <summary>The widget whose quest icon changed.</summary>
    MinimapQuestIconChanged = 59,

    /// <summary>The entry of the accepted quest.</summary>
    MinimapQuestAreaCreated = 60,

    /// <summary>T_quest.</summary>
    MinimapQuestAreaChanged = 61,

    /// <summary>Int: quest id.</summary>
    MinimapQuestAreaRemove = 62,
    EquipmentOptionChangeInfoList = 63,

    /// <summary>Commander: whose shield changed.</summary>
    UpdateShield = 64,
    ZoneChannelChangeComplete = 65,
    CharacterNotificationUpdate = 66,
    InventoryNotificationUpdate = 67,
    GuardianNotificationUpdate = 68,
    ShopNotificationUpdate = 69,
    AutoEquipInfoUpdate = 70,
    StoryModeBegin = 71,
    StoryModeLeave = 72,
    VIPLevelChanged = 73,
    VIPPointChanged = 74,
    VIPInfoChanged = 75,
    EventInfoChanged = 76,
    EventInfoRefreshed = 77,
    EventDataRefreshed = 78,

    /// <summary>Int: the new value less the old one.</summary>
    BattlePowerChanged = 79,
    GuardianFestivalStateChanged = 80,

    /// <summary>Int: who, by network scene id; int: the attacker.</summary>
    CharacterDeathMessage = 81,

    /// <summary>String: the character's name; int: monster id; RewardInfo.</summary>
    MonsterDropReward = 82,
    UpdateTradeList = 83,
    UpdateRanking = 84,
}
