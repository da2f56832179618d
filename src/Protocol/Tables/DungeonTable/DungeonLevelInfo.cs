namespace TBL.DungeonTable;

/// <summary>A difficulty of a dungeon.</summary>
[Sheet]
public sealed partial class DungeonLevelInfo
{
    [Key] public readonly int ID;
    /// <summary>Area-path id of the scene of this difficulty.</summary>
    public readonly int ScenePathID;
    /// <summary>Area-path id of the level-design group used instead when the dungeon was entered by quick start.</summary>
    public readonly int FieldScenePathID;
    /// <summary>Music played from the boss's entrance on.</summary>
    public readonly string BossBGM;
    public readonly short Priority;
    public readonly int FieldOutZoneID;
    public readonly int WarpGateID;
    /// <summary>Monster level of the stage.</summary>
    public readonly short MonsterLevel;
    public readonly short FieldSingleMonsterLevel;
    /// <summary>Recommended battle power, shown with digit grouping.</summary>
    public readonly int NeedBattlePower;
    public readonly short NeedStamina;
    public readonly short MissionGroupID;
    public readonly int HiddenBossID;
    public readonly float HiddenBossProb;
    [Length(4)] public readonly string[] RewardIcon;
    public readonly short EntryMax;
    public readonly int NoEntryDropID;
    public readonly int MessagePopupID;
    /// <summary>Group id of the mercenaries that may be invited to this difficulty.</summary>
    public readonly int MercenaryGroup;
    public readonly int GapLV;
    public readonly float GetExpCorrection;
    public readonly int FieldDungeonDropID;
    [Length(8)] public readonly float[] MonsterHpCorrection;
    /// <summary>Drop id by party size: element n-1 for a party of n members.</summary>
    [Length(8)] public readonly int[] DropID;
    public readonly int AttackContributionRewardID;
    public readonly int RevivalContributionRewardID;
    /// <summary>Cut-scene timeline played with the raid result of this difficulty.</summary>
    public readonly string CutSceneName;
}
