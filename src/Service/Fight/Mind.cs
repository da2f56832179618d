using DB;
using TBL.AiInfoTable;
using TBL.BattleConditionTable;
using MonsterRow = TBL.MonsterTable.Monster;

namespace Service;

/// <summary>What a monster does in a fight, and when it changes its mind: by its phases, each with attacks of its own.</summary>
internal sealed class Mind
{
    /// <summary>Nobody is met with the worst at once.</summary>
    private static readonly TimeSpan s_patience = TimeSpan.FromSeconds(3);

    private readonly Monster _owner;
    private readonly List<(BattlePhaseInfo? Row, MonsterAttack[] Blows, MonsterAttack[] Skills)> _phases = [];
    private readonly int[] _transitions;
    private readonly MonsterAttack[] _last;
    private readonly float _scale;
    private readonly Dictionary<MonsterAttack, DateTime> _ready = [];
    private DateTime _begin, _phaseBegin;
    private int _next, _blows, _skills;

    public Mind(Monster owner, MonsterRow row)
    {
        _owner = owner;
        _scale = row.AttackScale > 0 ? row.AttackScale : 1;
        var known = TBL.MonsterTable.AttackInfo.Map_.GetValueOrDefault(row.Monster_ID);
        _last = [.. Find(known?.Attack_Info, isSkill: false, isLast: true), .. Find(known?.Skill_Info, isSkill: true, isLast: true)];
        var (blows, skills) = (Find(known?.Attack_Info, isSkill: false), Find(known?.Skill_Info, isSkill: true));
        // What only follows another one is never chosen.
        skills = Array.FindAll(skills, skill => !Array.Exists(skills, other => other.Skill!.NextSkillID == skill.Row.Attack_ID));
        var ai = AiInfo.Map_.GetValueOrDefault(row.Ai_ID);
        _transitions = ai?.phaseTransition_Info ?? [];
        foreach (var id in ai?.battlePhase_Info ?? [])
        {
            if (!BattlePhaseInfo.Map_.TryGetValue(id, out var phase)) continue;
            var (own, ownSkills) = (Find(phase.phaseAttack_Info, isSkill: false), Find(phase.phaseSkill_Info, isSkill: true));
            // A phase that names nothing uses all that the monster can.
            _phases.Add((phase, own.Length > 0 ? own : blows, own.Length + ownSkills.Length > 0 ? ownSkills : skills));
        }
        if (_phases.Count == 0) _phases.Add((null, blows, skills));

        MonsterAttack[] Find(int[]? ids, bool isSkill, bool isLast = false) =>
            [.. (ids ?? []).Where(static id => id > 0).Select(id => MonsterAttack.Find(id, _scale)).OfType<MonsterAttack>()
                .Where(attack => attack.Skill != null == isSkill && attack.Row.AttackApplyID > 0 == isLast)];
    }

    public int Phase { get; private set; }

    public BattlePhaseInfo? PhaseRow => _phases[Phase].Row;

    /// <summary>How near the monster wants to be.</summary>
    public float Closeness => _phases[Phase].Blows is [var first, ..] ? first.Reach : _phases[Phase].Skills is [var skill, ..] ? skill.Reach : 0;

    /// <summary>What only its death sets off.</summary>
    public MonsterAttack? FindLast(int apply) => Array.Find(_last, attack => attack.Row.AttackApplyID == apply);

    /// <summary>The skill that follows another one at once, whoever is near.</summary>
    public MonsterAttack? After(MonsterAttack attack) => attack.Skill is { NextSkillID: > 0 and var next } ? MonsterAttack.Find(next, _scale) : null;

    public void Begin()
    {
        _begin = _phaseBegin = RecordHost.Now();
        (Phase, _blows, _skills) = (0, 0, 0);
        _ready.Clear();
    }

    /// <summary>What to do to somebody so far away; null to come closer.</summary>
    public MonsterAttack? Choose(float distance, bool isSilent)
    {
        var now = RecordHost.Now();
        foreach (var skill in _phases[Phase].Skills)
        {
            if (isSilent || distance > skill.Reach || now < _ready.GetValueOrDefault(skill, _phaseBegin + PatienceFor(skill)) || !Holds(skill.Skill!.BattleConditionInfoGroup)) continue;
            _ready[skill] = now + skill.WindUp + TimeSpan.FromSeconds(skill.Skill.coolTime);
            _skills++;
            return skill;
        }
        var blows = _phases[Phase].Blows;
        if (blows.Length == 0) return null;
        var blow = blows[_next % blows.Length];
        if (distance > blow.Reach) return null;
        _next++;
        _blows++;
        return blow;
    }

    /// <summary>Small ones do not live that long: what throws nobody off his feet is their greeting, and teaches to step aside.</summary>
    private TimeSpan PatienceFor(MonsterAttack skill) => _owner.IsGreat || skill.Row.Reaction_ID > 0 ? s_patience : TimeSpan.Zero;

    /// <summary>Goes on to the next phase when its time has come.</summary>
    public bool Change()
    {
        if (Phase + 1 >= _phases.Count || Phase >= _transitions.Length || _transitions[Phase] <= 0 || !Holds(_transitions[Phase])) return false;
        Phase++;
        (_phaseBegin, _next, _blows, _skills) = (RecordHost.Now(), 0, 0, 0);
        _ready.Clear();
        return true;
    }

    /// <summary>Whether all conditions of a group hold; no group has none.</summary>
    private bool Holds(int group) => !BattleConditionInfoGroup.Map_.TryGetValue(group, out var conditions)
        || conditions.battleCondition_Info.All(id => !BattleConditionInfo.Map_.TryGetValue(id, out var condition) || Holds(condition));

    private bool Holds(BattleConditionInfo condition)
    {
        var now = RecordHost.Now();
        var value = condition.conditionType switch
        {
            eBattleConditionType.HealthPointRatio => (float)_owner.Health / _owner.MaxHealth,
            eBattleConditionType.BattleTime => (float)(now - _begin).TotalSeconds,
            eBattleConditionType.BattlePhaseTime => (float)(now - _phaseBegin).TotalSeconds,
            eBattleConditionType.PhaseAttackCount => _blows,
            eBattleConditionType.PhaseSkillCount => _skills,
            _ => float.NaN,
        };
        var than = condition.compareValue;
        return condition.compareType switch
        {
            eBattleConditionCompareType.Equal => value == than,
            eBattleConditionCompareType.NotEqual => value != than,
            eBattleConditionCompareType.Less => value < than,
            eBattleConditionCompareType.LessEqual => value <= than,
            eBattleConditionCompareType.Greater => value > than,
            eBattleConditionCompareType.GreaterEqual => value >= than,
            eBattleConditionCompareType.Multiple => than > 0 && value > 0 && value % than == 0,
            _ => false,
        };
    }
}
