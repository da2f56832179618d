namespace TBL.GameModeTable;

/// <summary>What a kind of play allows and shows.</summary>
[Sheet]
public sealed partial class GameMode
{
    [Key] public readonly int ID;
    public readonly eWorldType WorldType;
    public readonly int ScenePathID;
    public readonly eSectorType SectorType;
    public readonly short DefaultCameraViewID;
    public readonly eModeCameraPriority CameraViewPriority;
    public readonly int LoadingGroupID;
    public readonly short LimitPlayerMin;
    public readonly short LimitPlayerMax;
    public readonly int PlayerBT;
    public readonly int BotBT;
    public readonly bool UsableCameraIcon;
    public readonly bool UsableAgitIcon;
    public readonly bool EnchantProbEventAlarm;
    public readonly bool UsableHonorBattleScheduleAlarm;
    public readonly bool UsableHonorBattleSchedulePopup;
    public readonly bool UsableGuardianFestivalSchedulePopup;
    public readonly bool UsablePKNoticeChat;
    public readonly bool UsableAuto;
    public readonly bool UsableAutoCollect;
    public readonly bool IsPvpSkillSet;
    public readonly bool RecordPvPLog;
    public readonly bool UsableTargetMode;
    public readonly bool UsableSkill;
    public readonly bool UsablePotion;
    public readonly bool UsableDiceButton;
    public readonly bool UsableFury;
    public readonly bool UsableBotFury;
    public readonly bool UsableChat;
    public readonly bool UsableMinimap;
    public readonly bool UsableMinimapInfo;
    public readonly bool WorldMapButtonUse;
    public readonly bool UsableAreaName;
    public readonly bool UsableRaidMenu;
    public readonly bool UsableAgit;
    public readonly bool UsableGrowthGuide;
    public readonly bool VisibleGuardian;
    public readonly bool ChangeGuardian;
    public readonly bool UsebleGuardianActiveSkill;
    public readonly bool UsableRevivalHelp;
    public readonly bool IsEnteranceRevive;
    public readonly bool UsableTransportation;
    public readonly bool IsResetGuardianActiveSkill;
    public readonly bool IsShareHP;
    public readonly bool IsWorldSavePosition;
    public readonly bool IsPartyChat;
    public readonly bool PartyMonsterDropReward;
    [Length(7)] public readonly string[] ShortCutButton;
    [Length(7)] public readonly string[] ShortCutIcon;
    public readonly bool IsMainMenu;
    public readonly bool UsableConnectCondition;
    public readonly short EffectLODOthers;
}
