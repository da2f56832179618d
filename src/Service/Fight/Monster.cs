using System.Numerics;
using LevelDesign;
using Maths;
using MultiGame;
using MonsterRow = TBL.MonsterTable.Monster;

namespace Service;

/// <summary>A monster of a channel: it roams around its place, hunts whom it noticed, dies and comes back.</summary>
internal sealed class Monster(FieldChannel channel, LDSpawnObject place, MonsterRow row, short level)
{
    private const float DefaultSpeed = 2, DefaultReach = 2, DefaultInterval = 2, DefaultRoaming = 4, DefaultHunting = 25;

    private static readonly TimeSpan s_bodyStays = TimeSpan.FromSeconds(3), s_absence = TimeSpan.FromSeconds(10);

    private readonly Stats _stats = Stats.Of(row, level);
    private NetMonster? _net;
    private FieldSession? _prey;
    private Vector3 _goal;
    private DateTime _nextDecision, _nextAttack, _end;
    private int _animation;

    public MonsterRow Row => row;

    public NetMonster Net => _net ??= Appear();

    /// <summary>Whether clients see it, alive or dead.</summary>
    public bool IsThere => Net.state != CharacterState.WaitingRespawn;

    public bool IsAlive => Net.state == CharacterState.Idle;

    public TransformInfo Movement { get; private set; }

    /// <summary>Takes a hit of a player; true when it was the last.</summary>
    public bool Suffer(FieldSession attacker, Hit hit)
    {
        _prey = attacker;
        Net.HealthPoint = Math.Max(0, Net.HealthPoint - hit.Damage);
        if (Net.HealthPoint > 0) return false;
        Net.state = CharacterState.Dead;
        _end = DateTime.UtcNow + s_bodyStays;
        return true;
    }

    public Hit HitBy(Stats attacker, float power) => Hit.Of(attacker, _stats, power);

    public void Forget(FieldSession player)
    {
        if (_prey == player) _prey = null;
    }

    /// <summary>Acts for a moment; true when it moved or stopped.</summary>
    public bool Step(DateTime now, float seconds)
    {
        if (!IsAlive)
        {
            if (now >= _end) Disappear(now);
            return false;
        }
        Notice();
        if (_prey == null) return Roam(now, seconds);
        if (Vector3.Distance(Net.position, _prey.Position) > DefaultReach) return Move(_prey.Position, row.RunSpeed, seconds, "Run", DefaultReach * 0.8f);
        if (now >= _nextAttack) Attack(_prey, now);
        return Stop();
    }

    private NetMonster Appear() => new()
    {
        networkSceneID = place._networkSceneID,
        tblID = row.Monster_ID,
        type = eObjectType.MONSTER,
        position = place._position,
        radY = place._radY,
        localScale = Vector3.One,
        state = CharacterState.Idle,
        level = level,
        authority_network_scene_id = -1,
        HealthPoint = _stats.MaxHealth,
        MaxHealthPoint = _stats.MaxHealth,
        name_index = 0,
        is_boss = place._isBoss,
        is_leader = place._isLeader,
        SpawnPosition = place._position,
    };

    private void Disappear(DateTime now)
    {
        if (IsThere)
        {
            Net.state = CharacterState.WaitingRespawn;
            _end = now + s_absence;
            channel.Tell(client => client.OnLeave(Net.networkSceneID, true));
            return;
        }
        (_net, _prey, _animation) = (Appear(), null, 0);
        channel.Tell(client => client.OnJoin(Net));
    }

    private void Notice()
    {
        var range = row.ActiveRange > 0 ? row.ActiveRange : DefaultHunting;
        if (_prey != null && (!_prey.IsAlive || Vector3.Distance(_prey.Position, place._position) > range)) _prey = null;
        if (_prey != null || !row.IsOffensive) return;
        _prey = channel.Members.FirstOrDefault(player => player.IsAlive && Vector3.Distance(player.Position, Net.position) < row.SearchRange);
    }

    private bool Roam(DateTime now, float seconds)
    {
        if (now >= _nextDecision)
        {
            var range = row.WanderRange > 0 ? row.WanderRange : DefaultRoaming;
            var direction = Random.Shared.NextSingle() * MathF.Tau;
            _goal = place._position + new Vector3(MathF.Sin(direction), 0, MathF.Cos(direction)) * (range * Random.Shared.NextSingle());
            _nextDecision = now + TimeSpan.FromSeconds(4 + Random.Shared.NextDouble() * 6);
        }
        return Move(_goal, row.WalkSpeed, seconds, "Walk", 0.1f);
    }

    private bool Move(Vector3 goal, float speed, float seconds, string animation, float near)
    {
        var way = goal - Net.position;
        var distance = way.Length();
        if (row.isFixture || distance <= near) return Stop();
        var velocity = way / distance * (speed > 0 ? speed : DefaultSpeed);
        Net.position += velocity * Math.Min(seconds, distance / velocity.Length());
        Net.radY = MathF.Atan2(way.X, way.Z);
        Movement = new TransformInfo(Net.networkSceneID, Net.position, velocity, Net.radY);
        Play(animation);
        return true;
    }

    private bool Stop()
    {
        if (Movement.moveSpeed == default) return false;
        Movement = new TransformInfo(Net.networkSceneID, Net.position, default, Net.radY);
        Play("Idle");
        return true;
    }

    private void Attack(FieldSession victim, DateTime now)
    {
        _nextAttack = now + TimeSpan.FromSeconds(row.AttackInterval > 0 ? row.AttackInterval : DefaultInterval);
        var way = victim.Position - Net.position;
        Net.radY = MathF.Atan2(way.X, way.Z);
        var attack = TBL.MonsterTable.AttackInfo.Map_.GetValueOrDefault(row.Monster_ID)?.Attack_Info.FirstOrDefault() ?? 0;
        channel.Tell(client => client.OnNormalAttack(Net.networkSceneID, victim.SceneId, attack, now));
        _animation = 0;
        Play("ACombo01");
        victim.Suffer(Net.networkSceneID, Hit.Of(_stats, victim.Stats, 1), attack);
    }

    private void Play(string animation)
    {
        var hash = TextHash.Of(animation);
        if (_animation == hash) return;
        Net.anim_state = _animation = hash;
        var state = new AnimStateInfo(Net.networkSceneID, hash, 0, Net.position, Net.radY);
        channel.Tell(client => client.AnimState(state));
    }
}
