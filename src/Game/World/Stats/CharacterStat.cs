using TBL.EnumStat;

namespace Game;

/// <summary>
/// All numbers of a character outside its fight. Each source adds what it gives when it begins and takes the same out when it ends,
/// so that totals never have to be counted anew.
/// </summary>
public sealed partial class CharacterStat
{
    private readonly Dictionary<StatCategory, StatCalculator> statCalcPerCategory = [];
    private readonly Dictionary<eStatType, float> _baseStatDic = [];
    private Commander? _owner;

    public CharacterStat() => InitializeStat();

    public short level { get; set; } = 1;

    /// <summary>The side on which the character stands, seen from the own player.</summary>
    public EPlayerKind Kind { get; set; }

    /// <summary>This client drives the character.</summary>
    public bool HasAuthority
    {
        get;
        set
        {
            _owner.Live()?.SetAuthority(value);
            field = value;
        }
    }

    /// <summary>The totals.</summary>
    public StatCalculator finalStat { get; } = new();

    public IReadOnlyDictionary<eStatType, float> FinalStatDic => finalStat.StatDic;

    public float RpMaxPoint
    {
        get;
        set => field = Math.Max(0, value);
    }

    /// <summary>A passive skill lets the character sprint.</summary>
    public bool EnableSprint { get; private set; }

    /// <summary>A passive skill lets the character evade.</summary>
    public bool EnableEvade { get; private set; }

    /// <summary>What evading once costs.</summary>
    public float EvadeUsePoint { get; set; } = 30;

    public float CalculateMaxHP => finalStat.CalculateMaxHP;

    public float AttackSpeedRatio => finalStat.GetStatValue(eStatType.Attack_Speed_Ratio);

    public float MovingSpeedRatio => finalStat.GetStatValue(eStatType.Moving_Speed_Ratio);

    public float EvadeMaxPoint => finalStat.GetStatValue(eStatType.Evade_Point_Max);

    /// <summary>The part of <see cref="EvadeMaxPoint"/> that comes back each second.</summary>
    public float EvadePointRegenRate => finalStat.GetStatValue(eStatType.Evade_Point_Regen_Ratio);

    private bool IsOwnPlayer => _owner && ReferenceEquals(OwnPlayer.Current, _owner);

    /// <summary>Sets every number to 0.</summary>
    public void InitializeStat()
    {
        foreach (var category in Enum.GetValues<StatCategory>())
        {
            statCalcPerCategory[category] = new StatCalculator();
            statCalcPerCategory[category].InitializeStat();
        }
        finalStat.InitializeStat();
        _baseStatDic.Clear();
        ResetCrowdControlState();
    }

    public void Init(Commander owner)
    {
        _owner = owner;
        UpdateKind();
    }

    /// <summary>Judges anew on which side the character stands; false when it still is the same.</summary>
    public bool UpdateKind()
    {
        if (Level.Instance.Live()?.GetGameMgr<BaseGameManager>().Live()?.MyPlayerPeer is not { } own) return false;
        if (_owner.Live()?._peerInfo is not { } peer || own.GetKind(peer) is var kind && kind == Kind) return false;
        Kind = kind;
        _owner!.UpdateGameObjectLayer();
        return true;
    }

    /// <summary>The numbers from one source.</summary>
    public StatCalculator GetCategory(StatCategory category) => statCalcPerCategory[category];

    /// <summary>Every change of a number goes through here.</summary>
    /// <param name="isUnEquipment">Takes out what was added before.</param>
    public void AddProperties(eStatType type, float value, bool isUnEquipment, StatCategory category)
    {
        statCalcPerCategory[category].AddProperties(type, value, isUnEquipment);
        finalStat.AddProperties(type, value, isUnEquipment);
        if (IsOwnPlayer) Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.StatChanged);
    }

    /// <summary>Puts a value from the tables in the place of the last one.</summary>
    public void UpdateBaseStat(eStatType type, float value)
    {
        if (_baseStatDic.TryGetValue(type, out var old)) AddProperties(type, old, true, StatCategory.Base);
        _baseStatDic[type] = value;
        AddProperties(type, value, false, StatCategory.Base);
    }

    /// <summary>What the character is worth in battle; buffs do not count.</summary>
    public int GetBattlePower()
    {
        var buffs = statCalcPerCategory[StatCategory.Buff].StatDic;
        var sum = 0f;
        foreach (var row in Info.Array_)
            sum += (FinalStatDic.GetValueOrDefault(row.Type) - buffs.GetValueOrDefault(row.Type)) * row.BattlePowerCoefficientRatio;
        return (int)sum;
    }
}
