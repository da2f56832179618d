namespace TBL.GameModeTable;

/// <summary>What a kind of play allows and shows.</summary>
[Sheet]
public sealed partial class GameMode
{
    [Key] public readonly int ID;
    /// <summary>The kind of world the mode runs in.</summary>
    public readonly eWorldType WorldType;
    /// <summary>Area-path id of the mode's scene where the mode supplies the scene.</summary>
    public readonly int ScenePathID;
    public readonly eSectorType SectorType;
    public readonly short DefaultCameraViewID;
    public readonly eModeCameraPriority CameraViewPriority;
    public readonly int LoadingGroupID;
    public readonly short LimitPlayerMin;
    public readonly short LimitPlayerMax;
    public readonly int PlayerBT;
    public readonly int BotBT;
    /// <summary>The minimap widget shows the camera-preset button.</summary>
    public readonly bool UsableCameraIcon;
    public readonly bool UsableAgitIcon;
    /// <summary>The minimap widget shows the forge-enchant button while an enchant-probability event runs.</summary>
    public readonly bool EnchantProbEventAlarm;
    // The minimap widget shows the honor-battle button when the honor battle is open or its alarm is due.
    public readonly bool UsableHonorBattleScheduleAlarm;
    /// <summary>The popup announcing the next honor battle may open in this mode.</summary>
    public readonly bool UsableHonorBattleSchedulePopup;
    /// <summary>The minimap widget shows the guardian-race button.</summary>
    public readonly bool UsableGuardianFestivalSchedulePopup;
    /// <summary>Character deaths are announced in chat.</summary>
    public readonly bool UsablePKNoticeChat;
    /// <summary>The auto-battle button shows.</summary>
    public readonly bool UsableAuto;
    /// <summary>The auto-collect button shows.</summary>
    public readonly bool UsableAutoCollect;
    /// <summary>The auto-skill sets of kind 2 (PvP) apply instead of kind 1 (PvE).</summary>
    public readonly bool IsPvpSkillSet;
    public readonly bool RecordPvPLog;
    /// <summary>The change-target button shows.</summary>
    public readonly bool UsableTargetMode;
    /// <summary>The skill buttons show.</summary>
    public readonly bool UsableSkill;
    /// <summary>The potion button and the buff-potion settings HUD show.</summary>
    public readonly bool UsablePotion;
    public readonly bool UsableDiceButton;
    public readonly bool UsableFury;
    public readonly bool UsableBotFury;
    /// <summary>The mini chat shows.</summary>
    public readonly bool UsableChat;
    /// <summary>Every child element of the minimap widget is shown or hidden by this flag.</summary>
    public readonly bool UsableMinimap;
    /// <summary>Tapping the minimap opens the zone map (the race page in a guardian race).</summary>
    public readonly bool UsableMinimapInfo;
    /// <summary>The world-map buttons (minimap widget, quick menu) open the world map.</summary>
    public readonly bool WorldMapButtonUse;
    /// <summary>The zone sign shows the area's name and subtitle on entry.</summary>
    public readonly bool UsableAreaName;
    /// <summary>The raid menu opens from the quick menu and from content links.</summary>
    public readonly bool UsableRaidMenu;
    /// <summary>The guild page may send the player to the guild territory.</summary>
    public readonly bool UsableAgit;
    /// <summary>The character-growth guide popup may open.</summary>
    public readonly bool UsableGrowthGuide;
    /// <summary>Guardians are shown.</summary>
    public readonly bool VisibleGuardian;
    /// <summary>Guardians may be changed, unless IsResetGuardianActiveSkill is set.</summary>
    public readonly bool ChangeGuardian;
    /// <summary>The guardian active-skill button shows (when the guardian is enabled).</summary>
    public readonly bool UsebleGuardianActiveSkill;
    /// <summary>Revival by companions: a dead character counts as revivable only while a companion lives.</summary>
    public readonly bool UsableRevivalHelp;
    public readonly bool IsEnteranceRevive;
    public readonly bool UsableTransportation;
    /// <summary>When true guardians may not be changed.</summary>
    public readonly bool IsResetGuardianActiveSkill;
    public readonly bool IsShareHP;
    public readonly bool IsWorldSavePosition;
    /// <summary>The chat widget treats the current channel as the party's.</summary>
    public readonly bool IsPartyChat;
    public readonly bool PartyMonsterDropReward;
    /// <summary>What shortcut i of the HUD opens.</summary>
    [Length(7)] public readonly string[] ShortCutButton;
    /// <summary>Sprite name, in the "AT_HUD" atlas, of shortcut slot i.</summary>
    [Length(7)] public readonly string[] ShortCutIcon;
    /// <summary>The main-menu button shows.</summary>
    public readonly bool IsMainMenu;
    /// <summary>The party HUD checks and shows the members' connection condition.</summary>
    public readonly bool UsableConnectCondition;
    /// <summary>Particle detail offset for other players' effects.</summary>
    public readonly short EffectLODOthers;
}
