using System.Numerics;
using MultiGame;
using TBL.Skill;

namespace Service;

// How a monster fights: it shows what it is about to do, and hits who still stands there then.
internal sealed partial class Monster
{
    private const float DefaultInterval = 2, DefaultHunting = 25;

    /// <summary>It comes so much nearer than it needs to, and no nearer to its like than this.</summary>
    private const float Closer = 0.75f, Apart = 1.1f;

    /// <summary>Who is no farther away still fights.</summary>
    private const float Close = 12;

    /// <summary>The part of its health that comes back each second when nobody is near.</summary>
    private const float Recovery = 0.1f;

    /// <summary>Whoever does something of a lower layer flinches: who stands or walks, and who strikes, too.</summary>
    private const int BlowLayer = 1, SkillLayer = 2;

    private static readonly TimeSpan s_frame = TimeSpan.FromMilliseconds(50), s_afterBlow = TimeSpan.FromSeconds(0.4), s_stunPose = TimeSpan.FromSeconds(0.9), s_leap = TimeSpan.FromSeconds(0.4), s_turn = TimeSpan.FromSeconds(1.3);

    private DateTime _nextAttack, _busyUntil, _nextStunPose;
    private MonsterAttack? _current, _following;

    /// <summary>For whom the blow was meant that comes now, until it touches him, and since when he could see it.</summary>
    private (Fighter? Victim, DateTime Begin) _aimedAt;
    private bool _isFighting;
    private NetworkSceneId _told = -1;

    /// <summary>Whom it fights: who provoked it, or whom it minds most.</summary>
    public Fighter? Prey => Buffs.Find(eActiveBuffType.Taunt)?.Caster is Hero { IsAlive: true } provoker ? provoker : _hate.Highest;

    public override void OnBuff(TBL.Buff.BuffInfo row)
    {
        if (row.ActiveBuffType is eActiveBuffType.Stun or eActiveBuffType.Freezing)
        {
            // A blow that it had begun does not come, and it staggers at once.
            if (_current != null) _busyUntil = default;
            (_current, _animation) = (null, 0);
        }
        if (row.morphCharacterID > 0) Become(row.morphCharacterID);
    }

    public override void OnBuffEnd(TBL.Buff.BuffInfo row)
    {
        if (row.morphCharacterID > 0) Become(_row.Monster_ID);
    }

    protected override void OnHurt(Fighter by, in Blow blow, int damage)
    {
        if (by is not Hero hero) return;
        var provoker = blow.Striker is { } striker ? Channel.FindFighter(striker.SceneId) ?? hero : hero;
        _hate.Add(provoker, (blow.Attack?.baseAggro ?? 0) + damage * (blow.Attack?.damageAggroRatio ?? 1));
        _hate.Note(hero, damage);
        Channel.Match?.NoteDamage(blow.Striker?.SceneId ?? hero.SceneId, damage);
        if (damage <= 0 || _current != null) return;
        // Clients let it flinch: it stands still meanwhile, and its next step is told anew.
        _animation = 0;
        if (!IsBoss && _busyUntil < DB.RecordHost.Now()) _busyUntil = DB.RecordHost.Now() + TimeSpan.FromSeconds(Flinch);
    }

    protected override void OnThrown(in KnockBackData push)
    {
        var now = DB.RecordHost.Now();
        _current = null;
        _busyUntil = now + Slide(push);
        if (push.YAcc > 0) Fly(push, now, _life);
    }

    private void Fly(KnockBackData push, DateTime begin, int life)
    {
        var now = DB.RecordHost.Now();
        var height = life == _life ? Push.Height(push, (float)(now - begin).TotalSeconds) : 0;
        if (now > begin && height <= 0)
        {
            Channel.Tell(client => client.OnAirBorneHeight(SceneId, 0));
            return;
        }
        Channel.Tell(client => client.OnAirBorneHeight(SceneId, height));
        Channel.Timetable.Add(now + s_frame, () => Fly(push, begin, life));
    }

    private void Notice()
    {
        _hate.Keep(fighter => fighter.Stands && IsInItsGrounds(fighter));
        if (_hate.IsEmpty && _temper.IsOffensive)
        {
            foreach (var member in Channel.Members)
                if (member.IsAlive && !member.IsInvisible && IsFoeOf(member.Hero) && !member.Hero.IsSafeFrom(this) && DistanceTo(member.Hero) < _temper.SearchRange && IsInItsGrounds(member.Hero)) _hate.Add(member.Hero, 1);
        }
        if (_hate.IsEmpty) _following = null;
        // In a dungeon the fallen get up and go on with the same fight.
        if (_isFighting == _hate.IsEmpty && !(_isFighting && Channel.Match != null))
        {
            _isFighting = !_isFighting;
            _mind.Begin();
            // Whoever comes next finds it as it was.
            if (!_isFighting) Buffs.Clear();
            else if (_mind.PhaseRow?.phaseBuff_Info.Any(static buff => buff > 0) == true) ChangePhase();
        }
        var prey = Prey?.SceneId ?? -1;
        if (_told == prey) return;
        _told = prey;
        Channel.Tell(client => client.AggroTarget(SceneId, prey));
    }

    /// <summary>Whether it would hunt somebody there. In a dungeon nobody gets away by stepping back, nor does a boss get well by it.</summary>
    private bool IsInItsGrounds(Fighter fighter)
    {
        if (Channel.Match != null) return true;
        var range = _temper.ActiveRange > 0 ? _temper.ActiveRange : DefaultHunting;
        return Vector3.Distance(fighter.Position, _place._position) <= (IsCarriedAway(fighter) ? range * 2 : range);
    }

    private bool IsGreatOfField => IsGreat && Channel is { Match: null, Ground: null };

    /// <summary>The rushes and throws of great ones carry a fight far from where it began: that ends it for nobody who stays close.</summary>
    private bool IsCarriedAway(Fighter fighter) => IsGreatOfField && DistanceTo(fighter) <= Close;

    private bool Fight(Fighter prey, DateTime now, float seconds)
    {
        if (prey.IsOccupied) return Stop();
        if (Buffs.Find(eActiveBuffType.Chaos) is { } chaos) return Move(Channel.Edges.Stop(Position, Position * 2 - chaos.Caster.Position), _row.RunSpeed, seconds, "Run", 0);
        if (_mind.Change())
        {
            ChangePhase();
            return Stop();
        }
        if (_following is { } following)
        {
            _following = null;
            Begin(following, prey, now);
            return false;
        }
        var distance = Math.Max(0, DistanceTo(prey) - prey.Radius);
        if (now >= _nextAttack && (now >= prey.NextTurn || IsGreat || IsOfThePlace) && _mind.Choose(distance, Buffs.Has(eActiveBuffType.Silent)) is { } attack)
        {
            Begin(attack, prey, now);
            return false;
        }
        var near = _mind.Closeness * Closer;
        if (distance > near) return Move(prey.Position + Aside(prey), _row.RunSpeed, seconds, "Run", near + prey.Radius);
        return Stop();
    }

    /// <summary>Those that hunt the same do not stand in each other.</summary>
    private Vector3 Aside(Fighter prey)
    {
        var aside = Vector3.Zero;
        foreach (var other in Channel.Monsters)
        {
            if (other == this || !other.IsAlive || Vector3.DistanceSquared(other.Position, Position) > 4 * Apart * Apart) continue;
            var way = (Position - other.Position) with { Y = 0 };
            var distance = way.Length();
            if (distance > 0.01f && distance < Radius + other.Radius + Apart / 2) aside += way / distance;
        }
        return aside * DistanceTo(prey) / 2;
    }

    private void ChangePhase()
    {
        var (phase, row) = (_mind.Phase, _mind.PhaseRow);
        Channel.Tell(client => client.AIPhaseChanged(SceneId, phase));
        if (row == null) return;
        foreach (var (group, apply) in row.phaseBuff_Info.Zip(row.BuffApplyID)) Buffs.Spread(this, Channel, group, apply);
        if (TBL.QTEEvent.QTEEvent.Map_.TryGetValue(row.QTEEventID, out var trial)) Try(trial);
    }

    /// <summary>Shows what is coming. From now on the monster does not turn.</summary>
    private void Begin(MonsterAttack attack, Fighter prey, DateTime now)
    {
        var interval = TimeSpan.FromSeconds(_row.AttackInterval > 0 ? _row.AttackInterval : DefaultInterval);
        var speed = Math.Max(0.1f, 1 + Stats.GetStatValue(eStatType.Attack_Speed_Ratio));
        (_current, _busyUntil, _nextAttack) = (attack, now + attack.WindUp + s_afterBlow, now + attack.WindUp + interval / speed);
        if (!IsGreat && !IsOfThePlace) prey.NextTurn = now + s_turn;
        if (attack.IsAimed) prey = Aim(attack.Skill!.SkillAiTarget, attack.Reach) ?? prey;
        Movement = default;
        if (!IsOfThePlace && attack.Skill is not { noTracing: true }) Face(prey.Position);
        _animation = 0;
        _aimedAt = (prey, now);
        var (id, target, place, life) = (attack.Row.Attack_ID, prey.SceneId, attack.IsAimed ? prey.Position : Position, _life);
        // The pose turns the body, and the mark on the ground lies as the body does, or where the target is.
        Play(attack.Row.triggerName);
        Channel.Tell(client => client.OnNormalAttack(SceneId, target, id, now));
        if (attack.Skill != null) Channel.Tell(client => client.OnCharacterUseSkill(SceneId, id, now));
        if (attack.IsLeap) Channel.Timetable.Add(now + attack.WindUp - s_leap, () => Leap(attack, place, life));
        Channel.Timetable.Add(now + attack.WindUp, () => Land(attack, place, life));
    }

    private Fighter? Aim(AIEnemyTargetSortingRule rule, float reach)
    {
        var near = Channel.Intruders.Where(fighter => fighter.Stands && _hate.Knows(fighter) && DistanceTo(fighter) <= reach).ToArray();
        return rule switch
        {
            AIEnemyTargetSortingRule.RandomTarget when near.Length > 0 => near[Random.Shared.Next(near.Length)],
            AIEnemyTargetSortingRule.NearestTarget => near.MinBy(DistanceTo),
            AIEnemyTargetSortingRule.FarestTarget => near.MaxBy(DistanceTo),
            AIEnemyTargetSortingRule.LowestHPRatio => near.MinBy(static fighter => (float)fighter.Health / fighter.MaxHealth),
            AIEnemyTargetSortingRule.HighestHPRatio => near.MaxBy(static fighter => (float)fighter.Health / fighter.MaxHealth),
            _ => null,
        };
    }

    /// <summary>Whether a blow that was begun still comes: who was killed, thrown or stunned meanwhile hits nobody.</summary>
    private bool GoesOn(MonsterAttack attack, int life) => life == _life && IsAlive && _current == attack;

    private void Leap(MonsterAttack attack, Vector3 place, int life)
    {
        if (!GoesOn(attack, life)) return;
        var move = new PointToPointTransform(SceneId, Position, place, (DB.RecordHost.Now() + s_leap).Ticks);
        Net.position = place;
        Channel.Tell(client => client.PointToPointMove(move, 0));
    }

    private void Land(MonsterAttack attack, Vector3 place, int life)
    {
        if (!GoesOn(attack, life)) return;
        if (attack.IsRush)
        {
            Rush(attack, life);
            return;
        }
        if (attack.Ground is { } ground) Smoulder(attack, place, Net.radY, DB.RecordHost.Now() + TimeSpan.FromSeconds(ground.ColliderLifeTime));
        else Strike(attack, place, Net.radY);
        Finish(attack);
    }

    private void Strike(MonsterAttack attack, Vector3 place, float heading)
    {
        foreach (var victim in VictimsIn(attack, place, heading)) Touch(attack, victim);
    }

    /// <summary>First of all for whom it was meant.</summary>
    private Fighter[] VictimsIn(MonsterAttack attack, Vector3 place, float heading) =>
        [.. Channel.Intruders.Where(fighter => fighter.Stands && IsFoeOf(fighter) && attack.Area.Touches(place, heading, fighter.Position, fighter.Radius))
            .OrderBy(fighter => fighter != _aimedAt.Victim).Take(attack.Row.MaxHitTargetCount)];

    /// <summary>What was left on the ground hurts again and again, also when the monster is gone.</summary>
    private void Smoulder(MonsterAttack attack, Vector3 place, float heading, DateTime end)
    {
        var now = DB.RecordHost.Now();
        if (now >= end) return;
        Strike(attack, place, heading);
        Channel.Timetable.Add(now + TimeSpan.FromSeconds(Math.Max(0.2f, attack.Ground!.TickCycleTime)), () => Smoulder(attack, place, heading, end));
    }

    /// <summary>Runs ahead, over everybody who stands in the way.</summary>
    private void Rush(MonsterAttack attack, int life)
    {
        var now = DB.RecordHost.Now();
        var (begin, direction) = (Position, new Vector3(MathF.Sin(Net.radY), 0, MathF.Cos(Net.radY)));
        var end = Channel.Edges.Stop(begin, begin + direction * attack.Row.DashRange);
        var time = Math.Max(0.05f, Vector3.Distance(begin, end) / attack.Row.DashSpeed);
        _busyUntil = now + TimeSpan.FromSeconds(time) + s_afterBlow;
        var move = new PointToPointTransform(SceneId, begin, end, (now + TimeSpan.FromSeconds(time)).Ticks);
        Channel.Tell(client => client.PointToPointMove(move, 0));
        var touched = new HashSet<Fighter>();
        Run();

        void Run()
        {
            if (!GoesOn(attack, life)) return;
            var part = Math.Clamp((float)(DB.RecordHost.Now() - now).TotalSeconds / time, 0, 1);
            var from = Position;
            Net.position = Vector3.Lerp(begin, end, part);
            foreach (var fighter in Channel.Intruders.ToArray())
            {
                if (!fighter.Stands || touched.Count >= attack.Row.MaxHitTargetCount || !IsPassed(fighter, from) || !touched.Add(fighter)) continue;
                Touch(attack, fighter);
            }
            if (part < 1) Channel.Timetable.Add(DB.RecordHost.Now() + s_frame, Run);
            else Finish(attack);
        }

        bool IsPassed(Fighter fighter, Vector3 from)
        {
            var way = Position - from;
            var nearest = way.LengthSquared() > 0.0001f ? from + way * Math.Clamp(Vector3.Dot(fighter.Position - from, way) / way.LengthSquared(), 0, 1) : Position;
            return Vector3.Distance(fighter.Position, nearest) <= attack.Area.Width / 2 + fighter.Radius;
        }
    }

    private void Touch(MonsterAttack attack, Fighter victim)
    {
        var row = attack.Row;
        if (victim == _aimedAt.Victim) _aimedAt = default;
        victim.Suffer(new Blow(this, row, row.attackPowerRatio, PushOf(row, victim), LayerOf(row)));
    }

    /// <summary>Small ones bite all the time. What one does is broken off only by what would throw or daze him.</summary>
    private int LayerOf(Attack attack) => attack.Reaction_ID > 0 || attack.hitDebuffGroupID > 0 ? SkillLayer : IsGreat ? BlowLayer : 0;

    private KnockBackData PushOf(Attack attack, Fighter victim) =>
        victim is not Hireling && Reaction.Map_.TryGetValue(attack.Reaction_ID, out var reaction) && Random.Shared.NextSingle() < reaction.knockBackProb
            ? Push.Of(reaction, Position, Position, victim.Position, 1) : default;

    private void Finish(MonsterAttack attack)
    {
        if (attack.Skill is { } skill)
        {
            if (_aimedAt.Victim is Hero { IsAlive: true } escaped && escaped.LastDodge >= _aimedAt.Begin) TellEscape(escaped, attack.Row.Attack_ID);
            Buffs.Spread(this, Channel, skill.BuffGroupID, skill.BuffGroupApplyID);
            Buffs.Spread(this, Channel, skill.DebuffGroupID, skill.DebuffGroupApplyID);
            if (Summon.Map_.TryGetValue(skill.Summon_ID, out var summon)) Call(summon);
            _following = _mind.After(attack);
        }
        (_current, _animation) = (null, 0);
    }

    /// <summary>Whoever leaps off the mark in time is to hear of it as somebody whom the blow passes by.</summary>
    private void TellEscape(Hero hero, int attack)
    {
        _aimedAt = default;
        Channel.Tell(client => client.OnAttackDamageEvasionNotify(hero.SceneId, attack));
    }

    private bool Hold(DateTime now)
    {
        // The movement ends by itself, and the stars do not yet.
        if (Buffs.Has(eActiveBuffType.Stun) && now >= _nextStunPose)
        {
            (_animation, _nextStunPose) = (0, now + s_stunPose);
            Play("Stun");
        }
        if (Movement.moveSpeed == default) return false;
        Movement = new TransformInfo(SceneId, Position, default, Net.radY);
        return true;
    }
}
