using System.Numerics;
using LevelDesign;
using Maths;
using MultiGame;
using TBL.MonsterLevelTable;
using TBL.PathInfoTable;
using TBL.Skill;
using MonsterRow = TBL.MonsterTable.Monster;

namespace Service;

/// <summary>A monster of a channel: it roams around its place, hunts whom it noticed, dies and comes back.</summary>
internal sealed partial class Monster : Walker
{
    private const float DefaultRadius = 0.5f, DefaultRoaming = 4, Flinch = 0.25f;

    /// <summary>Elites and bosses pay everybody who did this part of the work.</summary>
    private const float Contribution = 0.1f;

    /// <summary>Clients let a body lie, then burn it in less time than this, and take it away themselves.</summary>
    private static readonly TimeSpan s_bodyLies = TimeSpan.FromSeconds(3), s_bodyBurns = TimeSpan.FromSeconds(3);

    private static readonly TimeSpan s_absence = TimeSpan.FromSeconds(10);

    private readonly LDSpawnObject _place;
    private readonly MonsterRow _row;
    private readonly short _level;
    private readonly TimeSpan? _respawn;
    private readonly Temper _temper;
    private readonly MonsterType? _type;
    private readonly CharacterPath? _body;
    private readonly Hate _hate = new();
    private readonly Mind _mind;
    private NetMonster? _net;
    private Vector3 _goal;
    private DateTime _nextDecision, _end;
    private int _life;

    /// <param name="respawn">How long it stays away; null for ever.</param>
    /// <param name="temper">That of its kind, unless the place asks for another.</param>
    public Monster(FieldChannel channel, LDSpawnObject place, MonsterRow row, short level, TimeSpan? respawn, Temper? temper = null) : base(channel)
    {
        (_place, _row, _level, _respawn) = (place, row, level, respawn);
        _temper = temper ?? new Temper(row.IsOffensive, row.ActiveRange, row.WanderRange, row.SearchRange);
        _type = MonsterType.Map_.GetValueOrDefault(row.MonsterType_ID);
        _body = CharacterPath.Map_.GetValueOrDefault(row.Resource_Path_ID);
        _mind = new Mind(this, row);
    }

    public Monster(FieldChannel channel, LDSpawnObject place, MonsterRow row, short level) : this(channel, place, row, level, s_absence) { }

    public MonsterRow Row => _row;

    public NetMonster Net => _net ??= Appear();

    public override NetworkSceneId SceneId => _place._networkSceneID;

    public override Vector3 Position => Net.position;

    public override float Radius => (_body?.Radius is > 0 and var radius ? radius : DefaultRadius) * (_row.Scale > 0 ? _row.Scale : 1);

    public override int Health
    {
        get => Net.HealthPoint;
        protected set => Net.HealthPoint = value;
    }

    /// <summary>Whether clients see it, alive or dead.</summary>
    public bool IsThere => Net.state != CharacterState.WaitingRespawn;

    public bool IsBoss => _place._isBoss || _type?.MonsterClassType == eMonsterClassType.BOSS;

    /// <summary>Nobody can aim at it: it is a danger of the place, and works as the place lies.</summary>
    public bool IsOfThePlace => !_row.isTargetPossible;

    public override bool IsUntouchable => IsOfThePlace || base.IsUntouchable;

    /// <summary>An elite or a boss.</summary>
    public bool IsGreat => _type?.MonsterClassType is eMonsterClassType.ELITE or eMonsterClassType.BOSS;

    protected override NetCharacter Body => Net;

    protected override bool IsFixture => _row.isFixture;

    protected override bool IsPushImmune => _row.isFixture || _current?.Skill is { isKnockBackImmune: true };

    public override float Weight => _body?.Weight switch
    {
        eCharacterWeight.Light => 0.85f,
        eCharacterWeight.Heavy => 1.15f,
        _ => 1,
    };

    /// <summary>What it is about to do stays to be seen.</summary>
    protected override bool IsSteady => IsBoss || _current != null;

    public override bool IsFoeOf(Fighter other) => other is not Monster && (Team == eTeamType.NONE || other.Team != Team);

    public override float AddedDamageOf(StatCalculator attacker) => attacker.GetStatValue(_type?.MonsterClassType switch
    {
        eMonsterClassType.ELITE => eStatType.Elite_Monster_Add_Damage_Ratio,
        eMonsterClassType.BOSS => eStatType.Boss_Monster_Add_Damage_Ratio,
        _ => eStatType.Normal_Monster_Add_Damage_Ratio,
    });

    /// <summary>As clients are told of it.</summary>
    public NetMonster Describe()
    {
        (Net.statBuffList, Net.activeBuffList) = (Buffs.StatBuffs, Buffs.ActiveBuffs);
        Net.MaxHealthPoint = MaxHealth;
        return Net;
    }

    public bool Minds(Fighter fighter) => _hate.Knows(fighter);

    public void Forget(FieldSession player) => _hate.Forget(player.Hero);

    /// <summary>Acts for a moment; true when it moved or stopped.</summary>
    public bool Step(DateTime now, float seconds)
    {
        if (!IsAlive)
        {
            if (now >= _end) Disappear(now);
            return false;
        }
        Buffs.Step(now);
        if (now >= _leaves) Perish();
        if (!IsAlive || now < _busyUntil) return false;
        if (IsHeld) return Hold(now);
        Notice();
        return Prey is { } prey ? Fight(prey, now, seconds) : Rest(now, seconds);
    }

    /// <summary>Of those that everybody waits for, everybody hears. In a match their entrance says enough.</summary>
    public void Announce(bool isBack)
    {
        if (_row.MonsterDropBroadcast && Channel.Match == null) Channel.Tell(client => client.OnMonsterSpawnBroadCast(_row.Monster_ID, SceneId, isBack));
    }

    /// <summary>Goes without having been beaten.</summary>
    public void Vanish()
    {
        if (!IsThere) return;
        Health = 0;
        _life++;
        _trial?.End(false);
        EndCalled();
        _hate.Clear();
        Net.state = CharacterState.WaitingRespawn;
        _end = DateTime.MaxValue;
        Channel.Tell(client => client.OnLeave(SceneId, true));
    }

    protected override StatCalculator CountStats()
    {
        var stats = Service.Stats.Of(_row, _level);
        if (Channel.Match is { Toughness: not 1 and var toughness }) stats.Add([(eStatType.Max_Hp_Ratio, toughness - 1)]);
        return stats;
    }

    protected override void OnDeath(Fighter by)
    {
        Net.state = CharacterState.Dead;
        _end = DB.RecordHost.Now() + s_bodyLies + s_bodyBurns;
        _life++;
        _trial?.End(false);
        EndCalled();
        LeaveBehind(by);
        var winners = _master != null ? [] : (IsGreat ? _hate.Contributors(Contribution) : []).Append(by).OfType<Hero>().Distinct().ToArray();
        _hate.Clear();
        foreach (var winner in winners) winner.Session.Defeat(this);
        if (_master == null) Channel.OnFall(this);
        Channel.Ground?.Fell(this, by);
    }

    private NetMonster Appear() => new()
    {
        networkSceneID = _place._networkSceneID,
        tblID = _row.Monster_ID,
        type = eObjectType.MONSTER,
        position = _place._position,
        radY = _place._radY,
        team_type = Team,
        localScale = Vector3.One,
        state = CharacterState.Idle,
        level = _level,
        authority_network_scene_id = -1,
        HealthPoint = MaxHealth,
        MaxHealthPoint = MaxHealth,
        name_index = 0,
        is_boss = _place._isBoss,
        is_leader = _place._isLeader,
        SpawnPosition = _place._position,
    };

    private void Disappear(DateTime now)
    {
        if (IsThere)
        {
            Net.state = CharacterState.WaitingRespawn;
            if (_master != null) Channel.Remove(this);
            // What burns is gone already.
            _end = _respawn is { } absence ? now + absence - s_bodyBurns : DateTime.MaxValue;
            Channel.Tell(client => client.OnLeave(SceneId, true));
            return;
        }
        (_net, _animation, _busyUntil, _current, _isFighting) = (Appear(), 0, default, null, false);
        Movement = default;
        var net = Net;
        Channel.Tell(client => client.OnJoin(net));
        Announce(isBack: true);
    }

    /// <summary>Takes another body, with all that happened to it.</summary>
    private void Become(int row)
    {
        // The dead lie as they fell.
        if (!IsAlive || Net.tblID == row) return;
        Net.tblID = row;
        (_animation, Movement) = (0, default);
        var described = Describe();
        Channel.Tell(client => client.OnLeave(SceneId, true));
        Channel.Tell(client => client.OnJoin(described));
    }

    /// <summary>Nobody is near: it goes home, recovers and roams.</summary>
    private bool Rest(DateTime now, float seconds)
    {
        var range = _temper.WanderRange > 0 ? _temper.WanderRange : DefaultRoaming;
        var isHome = Vector3.Distance(Position, _place._position) <= range * 1.5f;
        // In a dungeon the fallen get up and go on with the same fight. A great one of the fields recovers at home: whom its own trick has
        // led away may still catch up with it.
        if (Health < MaxHealth && Channel.Match == null && (isHome || !IsGreatOfField))
        {
            _hate.Clear();
            Heal(Math.Max(1, (int)(MaxHealth * Recovery * seconds)), this, Shared.eHealType.AutoRecovery);
        }
        if (!isHome) return Move(_place._position, _row.RunSpeed, seconds, "Run", range / 2);
        if (now >= _nextDecision)
        {
            var direction = Random.Shared.NextSingle() * MathF.Tau;
            _goal = _place._position + new Vector3(MathF.Sin(direction), 0, MathF.Cos(direction)) * (range * Random.Shared.NextSingle());
            _nextDecision = now + TimeSpan.FromSeconds(4 + Random.Shared.NextDouble() * 6);
        }
        return Move(_goal, _row.WalkSpeed, seconds, "Walk", 0.1f);
    }
}
