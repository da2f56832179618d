namespace TBL.DungeonTable;

/// <summary>A difficulty of a dungeon.</summary>
[Sheet]
public sealed partial class DungeonLevelInfo
{
    [Key] public readonly int ID;
    public readonly int ScenePathID; // area-path id of the scene of this difficulty
    public readonly int FieldScenePathID; // area-path id of the level-design group used instead when the dungeon was entered by quick start
    public readonly string BossBGM; // music played from the boss's entrance on
    public readonly short Priority;
    public readonly int FieldOutZoneID;
    public readonly int WarpGateID;
    public readonly short MonsterLevel; // monster level of the stage
    public readonly short FieldSingleMonsterLevel;
    public readonly int NeedBattlePower; // recommended battle power, shown with digit grouping
    public readonly short NeedStamina;
    public readonly short MissionGroupID;
    public readonly int HiddenBossID;
    public readonly float HiddenBossProb;
    [Length(4)] public readonly string[] RewardIcon;
    public readonly short EntryMax;
    public readonly int NoEntryDropID;
    public readonly int MessagePopupID;
    public readonly int MercenaryGroup; // group id of the mercenaries that may be invited to this difficulty
    public readonly int GapLV;
    public readonly float GetExpCorrection;
    public readonly int FieldDungeonDropID;
    [Length(8)] public readonly float[] MonsterHpCorrection;
    [Length(8)] public readonly int[] DropID; // drop id by party size: element n-1 for a party of n members
    public readonly int AttackContributionRewardID;
    public readonly int RevivalContributionRewardID;
    public readonly string CutSceneName; // cut-scene timeline played with the raid result of this difficulty
}
