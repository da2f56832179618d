using CharacterSystem;
using MultiGame;

namespace Game;

/// <summary>What a buff does, by its row and by what the server said as it came.</summary>
public partial class BuffInfo : Info
{
    public int buffGroupId;

    /// <summary>The effects belong to the group: they are shown once, however many of its buffs hold.</summary>
    public bool useGroupInfo;
    public eBuffType buffType;

    /// <summary>Shown without a time.</summary>
    public bool isInfinite;
    public Commander? caster;
    public string buffName = "Buff";
    public string buffDesc = "";
    public Sprite? buffIcon;

    /// <summary>Seconds.</summary>
    public float lifeTime = 5;
    public int maxStackCount;

    /// <summary>By the servers' clock.</summary>
    public DateTime endTime = DateTime.MinValue;
    public float tickCycleTime;

    /// <summary>Percent.</summary>
    public int probability = 100;
    public float scaleIncreaseRatio;
    public float scaleDecreaseRatio;

    /// <summary>Keeps its character from acting, or does something else to it than change its numbers.</summary>
    public ActiveBuffInfo activeBuffInfo = new();

    /// <summary>What the screen says as it begins.</summary>
    public string message = "";
    public Color messageColor = Color.White;
    public float messageTime;
    public float messageBlinkCycle;

    public List<EffectInfo> buffStartEffects { get; } = [];

    /// <summary>They stay as long as the buff holds.</summary>
    public List<EffectInfo> buffSustainEffects { get; } = [];

    public List<EffectInfo> buffBreakEffects { get; } = [];

    public List<StatInfo> statInfos { get; } = [];

    public bool IsActiveBuff => buffType is eBuffType.ActiveBuff or eBuffType.ActiveDeBuff;
}
