namespace TBL.GameModeTable;

/// <summary>What a kind of play allows and shows.</summary>
[Sheet]
public sealed partial class GameMode
{
    [Key] public readonly int ID;
    public readonly eWorldType WorldType; // the kind of world the mode runs in
    public readonly int ScenePathID; // area-path id of the mode's scene where the mode supplies the scene
    public readonly eSectorType SectorType;
    public readonly short DefaultCameraViewID;
    public readonly eModeCameraPriority CameraViewPriority;
    public readonly int LoadingGroupID;
    public readonly short LimitPlayerMin;
    public readonly short LimitPlayerMax;
    public readonly int PlayerBT;
    public readonly int BotBT;
    public readonly bool UsableCameraIcon; // the minimap widget shows the camera-preset button
    public readonly bool UsableAgitIcon;
    public readonly bool EnchantProbEventAlarm; // the minimap widget shows the forge-enchant button while an enchant-probability event runs
    // The minimap widget shows the honor-battle button when the honor battle is open or its alarm is due.
    public readonly bool UsableHonorBattleScheduleAlarm;
    public readonly bool UsableHonorBattleSchedulePopup; // the popup announcing the next honor battle may open in this mode
    public readonly bool UsableGuardianFestivalSchedulePopup; // the minimap widget shows the guardian-race button
    public readonly bool UsablePKNoticeChat; // character deaths are announced in chat
    public readonly bool UsableAuto; // the auto-battle button shows
    public readonly bool UsableAutoCollect; // the auto-collect button shows
    public readonly bool IsPvpSkillSet; // the auto-skill sets of kind 2 (PvP) apply instead of kind 1 (PvE)
    public readonly bool RecordPvPLog;
    public readonly bool UsableTargetMode; // the change-target button shows
    public readonly bool UsableSkill; // the skill buttons show
    public readonly bool UsablePotion; // the potion button and the buff-potion settings HUD show
    public readonly bool UsableDiceButton;
    public readonly bool UsableFury;
    public readonly bool UsableBotFury;
    public readonly bool UsableChat; // the mini chat shows
    public readonly bool UsableMinimap; // every child element of the minimap widget is shown or hidden by this flag
    public readonly bool UsableMinimapInfo; // tapping the minimap opens the zone map (the race page in a guardian race)
    public readonly bool WorldMapButtonUse; // the world-map buttons (minimap widget, quick menu) open the world map
    public readonly bool UsableAreaName; // the zone sign shows the area's name and subtitle on entry
    public readonly bool UsableRaidMenu; // the raid menu opens from the quick menu and from content links
    public readonly bool UsableAgit; // the guild page may send the player to the guild territory
    public readonly bool UsableGrowthGuide; // the character-growth guide popup may open
    public readonly bool VisibleGuardian; // guardians are shown
    public readonly bool ChangeGuardian; // guardians may be changed, unless IsResetGuardianActiveSkill is set
    public readonly bool UsebleGuardianActiveSkill; // the guardian active-skill button shows (when the guardian is enabled)
    public readonly bool UsableRevivalHelp; // revival by companions: a dead character counts as revivable only while a companion lives
    public readonly bool IsEnteranceRevive;
    public readonly bool UsableTransportation;
    public readonly bool IsResetGuardianActiveSkill; // when true guardians may not be changed
    public readonly bool IsShareHP;
    public readonly bool IsWorldSavePosition;
    public readonly bool IsPartyChat; // the chat widget treats the current channel as the party's
    public readonly bool PartyMonsterDropReward;
    [Length(7)] public readonly string[] ShortCutButton; // what shortcut i of the HUD opens
    [Length(7)] public readonly string[] ShortCutIcon; // sprite name, in the "AT_HUD" atlas, of shortcut slot i
    public readonly bool IsMainMenu; // the main-menu button shows
    public readonly bool UsableConnectCondition; // the party HUD checks and shows the members' connection condition
    public readonly short EffectLODOthers; // particle detail offset for other players' effects
}
