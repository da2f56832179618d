/*
 * Keeps a character fighting for its side without anybody at the controls. Step is the heartbeat:
 * it waits out death and busy time, then chooses between standing still, the errand, a fight and
 * the way home. Net holds the state that clients know and is made when first read; position and
 * health live there. Blows land later through the channel's timetable, so a planned one checks by
 * _life that its striker has not fallen since. Being hurt or thrown reaches back into Step through
 * _busyUntil and _angryUntil.
 */
using System.Numerics;
using MultiGame;
using TBL.Skill;
using ClassAttacks = TBL.PlayerTable.AttackInfo;

namespace Service;

/// <summary>
/// A character without a player, in a battle where one is missing. It looks for the nearest opponent and strikes with the blows of its class;
/// when it falls it comes back where its side does.
/// </summary>
/// <param name="absence">How long it lies; null for ever.</param>
/// <param name="errand">What it would rather do.</param>
internal sealed class StandIn(FieldChannel channel, Character who, eTeamType team, Position home, TimeSpan? absence, IErrand? errand = null) : Walker(channel)
{
    private const float Speed = 4.4f, Width = 0.4f, Closer = 0.8f, Longest = 3, Disturbance = 4;
    private const int BlowLayer = 1;

    /// <summary>
    /// A swing lands after 0.35 s and the next blow waits at least 0.7 s, so blows land in the
    /// order in which they began.
    /// </summary>
    private static readonly TimeSpan
        s_swing = TimeSpan.FromSeconds(0.35), s_blow = TimeSpan.FromSeconds(0.7), s_pause = TimeSpan.FromSeconds(0.9), s_anger = TimeSpan.FromSeconds(5), s_flinch = TimeSpan.FromSeconds(0.25);

    /// <summary>
    /// Ids without a row and skills drop out. The list may be empty, and then Fight only stands
    /// still.
    /// </summary>
    private readonly Attack[] _blows =
        [.. (ClassAttacks.Map_.GetValueOrDefault(who.Tables.class_type)?.PVE_Attack_Info ?? []).Select(static id => Attack.Map_.GetValueOrDefault(id)).OfType<Attack>().Where(static row => row.AttackType != eAttackType.Skill)];

    private NetPlayer? _net;
    private DateTime _busyUntil, _angryUntil, _rises;
    /// <summary>
    /// When the errand in hand is done; null while none has been started or after it was broken
    /// off.
    /// </summary>
    private DateTime? _works;
    private int _next, _life;
    private bool _isResting;

    public Character Who => who;

    public NetPlayer Net => _net ??= Appear();

    public override NetworkSceneId SceneId => Net.networkSceneID;

    public override Vector3 Position => Net.position;

    public override float Radius => Width;

    public override int Health
    {
        get => Net.HealthPoint;
        protected set => Net.HealthPoint = value;
    }

    protected override NetCharacter Body => Net;

    protected override bool IsPushImmune => false;

    public override bool IsFoeOf(Fighter other) => other.Team != Team;

    public override float AddedDamageOf(StatCalculator attacker) => attacker.GetStatValue(eStatType.PVPDamageIncreaseRate) - Stats.GetStatValue(eStatType.PVPDamageReductionRate);

    /// <summary>As clients are told of it.</summary>
    public NetPlayer Describe()
    {
        (Net.statBuffList, Net.activeBuffList, Net.MaxHealthPoint) = (Buffs.StatBuffs, Buffs.ActiveBuffs, MaxHealth);
        return Net;
    }

    /// <summary>The battle is over.</summary>
    public void Rest() => _isResting = true;

    /// <summary>Acts for a moment; true when it moved or stopped.</summary>
    public bool Step(DateTime now, float seconds)
    {
        if (!IsAlive)
        {
            if (now >= _rises && !_isResting) Rise();
            return false;
        }
        Buffs.Step(now);
        // IsAlive is asked again in case the buffs' step has ended its life.
        if (!IsAlive || now < _busyUntil) return false;
        if (_isResting || IsHeld) return Stop();
        var foe = Channel.Fighters.Where(other => other is not Monster && other.IsAlive && !other.IsUntouchable && IsFoeOf(other)).MinBy(DistanceTo);
        // The errand yields to a foe within 4, or to any foe for 5 s after a hit. With a foe at 5
        // and no recent hit it works on; at 3 it fights.
        if (errand != null && (foe == null || now > _angryUntil && DistanceTo(foe) > Disturbance)) return Work(errand, now, seconds);
        _works = null;
        return foe == null ? Move(home.position, Speed, seconds, "Run", 2) : Fight(foe, now, seconds);
    }

    protected override StatCalculator CountStats() => Service.Stats.Of(who.Tables);

    protected override void OnHurt(Fighter by, in Blow blow, int damage)
    {
        var now = DB.RecordHost.Now();
        (_angryUntil, _works, _animation) = (now + s_anger, null, 0);
        // A flinch only lengthens the busy time: with 0.5 s left nothing changes, with 0.1 s left
        // it becomes 0.25 s.
        if (_busyUntil < now + s_flinch) _busyUntil = now + s_flinch;
    }

    /// <summary>
    /// Replaces the busy time instead of extending it, with at least 0.7 s, or 2.6 s when thrown up
    /// or down.
    /// </summary>
    protected override void OnThrown(in KnockBackData push) => _busyUntil = DB.RecordHost.Now() + Slide(push);

    protected override void OnDeath(Fighter by)
    {
        Net.state = CharacterState.Dead;
        _life++;
        // Without an absence the time never comes, so Step never lets it rise.
        _rises = absence is { } time ? DB.RecordHost.Now() + time : DateTime.MaxValue;
        Channel.Ground?.Fell(this, by);
    }

    /// <summary>
    /// Sets Team as well, so its side is known once Net has been read. Reading Net, SceneId or
    /// Position in here would call Appear again, as _net is still null.
    /// </summary>
    private NetPlayer Appear()
    {
        Team = team;
        var described = CharacterRecords.Describe(who, isGameMaster: false);
        (described.networkSceneID, described.authority_network_scene_id) = (Channel.NewSceneId(), -1);
        (described.position, described.radY, described.team_type) = (home.position, home.radY, team);
        (described.state, described.MaxHealthPoint, described.HealthPoint) = (CharacterState.Idle, MaxHealth, MaxHealth);
        return described;
    }

    private void Rise()
    {
        (Net.state, Net.position, Net.radY, Net.HealthPoint) = (CharacterState.Idle, home.position, home.radY, MaxHealth);
        (_animation, Movement, _busyUntil) = (0, default, default);
        var (health, place) = (Net.HealthPoint, home);
        Channel.Tell(client => client.OnCharacterRevive(SceneId, health, true, place.position, place.radY));
    }

    /// <summary>
    /// Goes through its stages over many steps: walk there, begin, wait, finish. Leaving the reach
    /// clears _works, so the whole duration starts anew.
    /// </summary>
    private bool Work(IErrand errand, DateTime now, float seconds)
    {
        if (errand.Place(this) is not { } place) return Stop();
        if ((Position - place).Length() > errand.Reach)
        {
            _works = null;
            return Move(place, Speed, seconds, "Run", errand.Reach * Closer);
        }
        if (_works is not { } end)
        {
            _works = now + errand.Duration;
            Face(place);
            // Stop comes first because it may play "Idle", which would replace the errand's
            // animation.
            var hasStopped = Stop();
            Play(errand.Animation);
            return hasStopped;
        }
        if (now < end) return false;
        _works = null;
        errand.Finish(this);
        Play("Idle");
        return false;
    }

    private bool Fight(Fighter foe, DateTime now, float seconds)
    {
        if (_blows.Length == 0) return Stop();
        var blow = _blows[_next % _blows.Length];
        // A melee row with 5 is cut to 3, and the walk ends at 2.4, well inside the reach; a
        // ranged row with 10 keeps it and walks up to 8.
        var reach = blow.RangeType == eRangeType.Melee ? Math.Min(blow.validMaxDistance, Longest) : blow.validMaxDistance;
        if (!IsNear(foe, reach)) return Move(foe.Position, Speed, seconds, "Run", reach * Closer);
        _next++;
        // After the last one it takes a breath, and its opponent a chance.
        _busyUntil = now + s_blow + (_next % _blows.Length == 0 ? s_pause : default);
        // Cleared directly, since Stop would send "Idle" just before the blow.
        Movement = default;
        Face(foe.Position);
        // Without this, Play would keep silent when the same blow follows itself.
        _animation = 0;
        Play(blow.triggerName);
        var (id, target, life) = (blow.Attack_ID, foe.SceneId, _life);
        Channel.Tell(client => client.OnNormalAttack(SceneId, target, id, now));
        Channel.Timetable.Add(now + s_swing, () =>
        {
            // Someone who fell and rose within the swing is alive again, so only the life count
            // voids the old blow. The extra 1 forgives a foe a small step back.
            if (life == _life && IsAlive && IsNear(foe, reach + 1)) foe.Suffer(new Blow(this, blow, blow.attackPowerRatio, Layer: BlowLayer));
        });
        return false;
    }
}
