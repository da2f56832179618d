namespace TBL.Buff;

/// <summary>A buff or debuff.</summary>
[Sheet]
public sealed partial class BuffInfo
{
    [Key] public readonly int ID;
    public readonly int GroupID;
    public readonly int buffNameID;
    public readonly int Desc;
    public readonly eBuffType BuffType;
    public readonly string buffIconResourcePath;
    public readonly bool deactiveSkillOnDestroy;
    public readonly int maxStackCount;
    public readonly int maxStackBuff;
    public readonly int maxStackBuffApplyID;
    [Length(3)] public readonly int[] buffStartEffects;
    [Length(3)] public readonly int[] buffSustainEffects;
    [Length(3)] public readonly int[] buffBreakEffects;
    public readonly float lifeTime;
    public readonly float tickCycleTime;
    public readonly float probability;
    public readonly bool IsInfiniteBuffTime_UI;
    public readonly int LifeEndAttackID;
    [Length(2)] public readonly eStatType[] StatType;
    [Length(2)] public readonly float[] StatValue;
    public readonly eActiveBuffType ActiveBuffType;
    public readonly eActiveBuffStackType ActiveBuffStackType;
    public readonly float ActiveBuffValue;
    public readonly float scaleIncreaseRatio;
    public readonly float scaleDecreaseRatio;
    public readonly int morphCharacterID;
    public readonly int messageID;
    public readonly string messageColor;
    public readonly float messageTime;
    public readonly float messageBlinkCycle;
    public readonly eBuffInfoType BuffInfo_UI;
}
