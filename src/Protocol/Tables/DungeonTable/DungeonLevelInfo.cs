namespace TBL.DungeonTable;

/// <summary>A difficulty of a dungeon.</summary>
[Sheet]
public sealed partial class DungeonLevelInfo
{
    [Key] public readonly int ID;
    public readonly int ScenePathID;
    public readonly int FieldScenePathID;
    public readonly string BossBGM;
    public readonly short Priority;
    public readonly int FieldOutZoneID;
    public readonly int WarpGateID;
    public readonly short MonsterLevel;
    public readonly short FieldSingleMonsterLevel;
    public readonly int NeedBattlePower;
    public readonly short NeedStamina;
    public readonly short MissionGroupID;
    public readonly int HiddenBossID;
    public readonly float HiddenBossProb;
    [Length(4)] public readonly string[] RewardIcon;
    public readonly short EntryMax;
    public readonly int NoEntryDropID;
    public readonly int MessagePopupID;
    public readonly int MercenaryGroup;
    public readonly int GapLV;
    public readonly float GetExpCorrection;
    public readonly int FieldDungeonDropID;
    [Length(8)] public readonly float[] MonsterHpCorrection;
    [Length(8)] public readonly int[] DropID;
    public readonly int AttackContributionRewardID;
    public readonly int RevivalContributionRewardID;
    public readonly string CutSceneName;
}
