namespace TBL.Buff;

/// <summary>A buff or debuff.</summary>
[Sheet]
public sealed partial class BuffInfo
{
    [Key] public readonly int ID;
    public readonly int GroupID; // buff group (BuffGroupInfo)
    public readonly int buffNameID; // above 0: text id of the buff's name
    public readonly int Desc; // above 0: text id of the buff's description
    public readonly eBuffType BuffType;
    public readonly string buffIconResourcePath; // sprite name of the buff's icon
    public readonly bool deactiveSkillOnDestroy;
    public readonly int maxStackCount; // stacks held at most
    public readonly int maxStackBuff;
    public readonly int maxStackBuffApplyID;
    [Length(3)] public readonly int[] buffStartEffects; // effect-information ids played when the buff starts (ids of 0 or less are skipped)
    [Length(3)] public readonly int[] buffSustainEffects; // effect-information ids kept while the buff lasts
    [Length(3)] public readonly int[] buffBreakEffects; // effect-information ids played when the buff ends or breaks
    public readonly float lifeTime; // duration of the buff, in seconds
    public readonly float tickCycleTime;
    public readonly float probability; // chance of the buff as a fraction
    public readonly bool IsInfiniteBuffTime_UI; // the buff is shown as having no end time
    public readonly int LifeEndAttackID;
    [Length(2)] public readonly eStatType[] StatType; // stats the buff changes, paired by position with StatValue
    [Length(2)] public readonly float[] StatValue; // amounts of those stats
    public readonly eActiveBuffType ActiveBuffType; // kind of active (state) buff
    public readonly eActiveBuffStackType ActiveBuffStackType;
    public readonly float ActiveBuffValue; // value of the active buff
    public readonly float scaleIncreaseRatio;
    public readonly float scaleDecreaseRatio;
    public readonly int morphCharacterID;
    public readonly int messageID; // above 0: text id of the message the buff shows
    public readonly string messageColor; // colour of that message as hexadecimal text
    public readonly float messageTime; // how long the message stays
    public readonly float messageBlinkCycle; // blink cycle of the message
    public readonly eBuffInfoType BuffInfo_UI; // where the buff is shown: Default everywhere
}
