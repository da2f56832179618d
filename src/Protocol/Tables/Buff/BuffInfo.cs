namespace TBL.Buff;

/// <summary>A buff or debuff.</summary>
[Sheet]
public sealed partial class BuffInfo
{
    [Key] public readonly int ID;
    /// <summary>Buff group (BuffGroupInfo).</summary>
    public readonly int GroupID;
    /// <summary>Above 0: text id of the buff's name.</summary>
    public readonly int buffNameID;
    /// <summary>Above 0: text id of the buff's description.</summary>
    public readonly int Desc;
    public readonly eBuffType BuffType;
    /// <summary>Sprite name of the buff's icon.</summary>
    public readonly string buffIconResourcePath;
    public readonly bool deactiveSkillOnDestroy;
    /// <summary>Stacks held at most.</summary>
    public readonly int maxStackCount;
    public readonly int maxStackBuff;
    public readonly int maxStackBuffApplyID;
    /// <summary>Effect-information ids played when the buff starts (ids of 0 or less are skipped).</summary>
    [Length(3)] public readonly int[] buffStartEffects;
    /// <summary>Effect-information ids kept while the buff lasts.</summary>
    [Length(3)] public readonly int[] buffSustainEffects;
    /// <summary>Effect-information ids played when the buff ends or breaks.</summary>
    [Length(3)] public readonly int[] buffBreakEffects;
    /// <summary>Duration of the buff, in seconds.</summary>
    public readonly float lifeTime;
    public readonly float tickCycleTime;
    /// <summary>Chance of the buff as a fraction.</summary>
    public readonly float probability;
    /// <summary>The buff is shown as having no end time.</summary>
    public readonly bool IsInfiniteBuffTime_UI;
    public readonly int LifeEndAttackID;
    /// <summary>Stats the buff changes, paired by position with StatValue.</summary>
    [Length(2)] public readonly eStatType[] StatType;
    /// <summary>Amounts of those stats.</summary>
    [Length(2)] public readonly float[] StatValue;
    /// <summary>Kind of active (state) buff.</summary>
    public readonly eActiveBuffType ActiveBuffType;
    public readonly eActiveBuffStackType ActiveBuffStackType;
    /// <summary>Value of the active buff.</summary>
    public readonly float ActiveBuffValue;
    public readonly float scaleIncreaseRatio;
    public readonly float scaleDecreaseRatio;
    public readonly int morphCharacterID;
    /// <summary>Above 0: text id of the message the buff shows.</summary>
    public readonly int messageID;
    /// <summary>Colour of that message as hexadecimal text.</summary>
    public readonly string messageColor;
    /// <summary>How long the message stays.</summary>
    public readonly float messageTime;
    /// <summary>Blink cycle of the message.</summary>
    public readonly float messageBlinkCycle;
    /// <summary>Where the buff is shown: Default everywhere.</summary>
    public readonly eBuffInfoType BuffInfo_UI;
}
