using System.Numerics;
using DB.game;
using MultiGame;
using Shared;
using TBL.PathInfoTable;
using TBL.Skill;
using ClassRow = TBL.PlayerTable.Character;

namespace Service;

/// <summary>A player's character as a fighter. A client moves it and tells whom it touches: that of its player, or one that plays for him.</summary>
internal abstract class Contender(FieldChannel channel, PCTables tables) : Fighter(channel)
{
    private const float DefaultRadius = 0.4f;

    /// <summary>Places are a little old when they come.</summary>
    private const float Delay = 2;

    /// <summary>Whoever would slide so much farther than the edge does not hold on to it.</summary>
    private const float BeyondTheEdge = 0.5f;

    private static readonly TimeSpan s_recovery = TimeSpan.FromSeconds(3);

    /// <summary>Whoever stands again has so long to act before something else can throw him.</summary>
    private static readonly TimeSpan s_onItsFeet = TimeSpan.FromSeconds(1.5);

    private readonly ClassRow? _row = Array.Find(ClassRow.Array_, row => row.ClassType == tables.class_type);
    private DateTime _nextRecovery, _nextThrow;
    private Fighter? _lastAttacker;

    /// <summary>The place in its side's line-up.</summary>
    public byte Order { get; set; }

    public override float Radius => CharacterPath.Map_.GetValueOrDefault(_row?.Resource_Path_ID ?? 0)?.Radius is > 0 and var radius ? radius : DefaultRadius;

    public Casts Casts { get; } = new(tables);

    /// <summary>Whom its running attacks have touched.</summary>
    public Strokes Strokes { get; } = new();

    /// <summary>How many times as fast as usual it strikes. What slows it down may be over for its client already.</summary>
    public float StrokeSpeed => Math.Max(1, 1 + Stats.GetStatValue(eStatType.Attack_Speed_Ratio));

    /// <summary>It lies where nobody can help it.</summary>
    public bool IsOverboard { get; private set; }

    protected PCTables Tables => tables;

    protected override bool IsPushImmune => _row is { isKnockBackImmune: true } || Casts.StandFirm;

    protected override bool IsOffItsFeet => DB.RecordHost.Now() < _nextThrow;

    public override bool IsFoeOf(Fighter other) =>
        other is Monster monster ? monster.IsFoeOf(this) : other != this && Channel.Stage.IsPvP && (Team == eTeamType.NONE || Team != other.Team);

    public override float AddedDamageOf(StatCalculator attacker) =>
        attacker.GetStatValue(eStatType.PVPDamageIncreaseRate) - Stats.GetStatValue(eStatType.PVPDamageReductionRate);

    /// <summary>Hits somebody whom a client saw touched, if that can be.</summary>
    public void Strike(Fighter victim, Attack attack, in CharacterDamageRequestInfo seen)
    {
        if (!IsAlive || IsHeld || !IsFoeOf(victim)) return;
        var cast = Casts.Of(attack);
        if (!Knows(attack) || attack.AttackType == eAttackType.Skill && cast == null || !Strokes.Touch(attack, victim.SceneId) || !Reaches(victim, attack, cast)) return;
        var power = attack.attackPowerRatio > 0 ? attack.attackPowerRatio + (cast?.AddedPower ?? 0) : 0;
        if (seen.explosionDamage && attack.explosionDamageRatio > 0) power *= attack.explosionDamageRatio;
        victim.Suffer(new Blow(this, attack, power, PushOf(attack, victim, seen.knockback.colliderCenter, Position), seen.attackMotionLayer, seen.explosionDamage));
    }

    /// <summary>How an attack throws, from the middle of what touched: a blade, or what it left somewhere else.</summary>
    public static KnockBackData PushOf(Attack attack, Fighter victim, Vector3 middle, Vector3 attacker)
    {
        if (!Reaction.Map_.TryGetValue(attack.Reaction_ID, out var reaction) || Random.Shared.NextSingle() >= reaction.knockBackProb) return default;
        var isSound = Places.IsSound(middle) && Vector3.Distance(middle, victim.Position) <= attack.validMaxDistance + Delay;
        return Push.Of(reaction, isSound ? middle : attacker, attacker, victim.Position, victim.Weight);
    }

    public virtual void Step(DateTime now)
    {
        Buffs.Step(now);
        if (now < _nextRecovery) return;
        _nextRecovery = now + s_recovery;
        Heal((int)MathF.Ceiling(MaxHealth * Stats.GetStatValue(eStatType.HP_Regen_Per_Recovery)), this, eHealType.AutoRecovery);
    }

    /// <summary>Who arrives or stands up is left alone for a moment.</summary>
    public void Protect(eConstValue seconds) => Protect(eConstValue.PLAYER_INVINCIBLE_BUFF_ID.GetConstValue(), seconds.GetConstFloatValue());

    /// <param name="buff">What keeps everybody off.</param>
    public void Protect(int buff, float seconds)
    {
        if (seconds > 0 && TBL.Buff.BuffInfo.Map_.TryGetValue(buff, out var row)) Buffs.Receive(row, this, new BuffGain(0, 0, seconds - row.lifeTime));
    }

    /// <param name="part">The part of its health that it stands up with.</param>
    public virtual void Revive(float part)
    {
        (IsOverboard, _nextThrow) = (false, default);
        Health = Math.Max(1, (int)(MaxHealth * part));
        // The buttons of who stands up show every skill as ready.
        Casts.Refresh();
    }

    protected override StatCalculator CountStats() => Service.Stats.Of(tables);

    protected override void OnHurt(Fighter by, in Blow blow, int damage)
    {
        _lastAttacker = by;
        Channel.Match?.Hurt(this, by, damage);
    }

    /// <summary>Where there are no railings, who is thrown far enough is gone.</summary>
    protected override void OnThrown(in KnockBackData push)
    {
        _nextThrow = DB.RecordHost.Now() + TimeSpan.FromSeconds(Push.SecondsDown(push)) + s_onItsFeet;
        if (Channel.Match is not { HasRailings: false } || _lastAttacker is not { } thrower) return;
        var (way, seconds) = Push.Course(push);
        if (Vector3.Distance(Channel.Edges.Stop(Position, Position + way), Position + way) > BeyondTheEdge)
            Channel.Timetable.Add(DB.RecordHost.Now() + TimeSpan.FromSeconds(seconds), () =>
            {
                IsOverboard = IsAlive;
                FallOver(thrower);
            });
    }

    protected override void OnDeath(Fighter by)
    {
        Casts.Stop();
        Channel.Match?.Fell(this, by);
    }

    /// <summary>Whether the character's class has an attack.</summary>
    protected virtual bool Knows(Attack attack) => TBL.PlayerTable.AttackInfo.Map_.TryGetValue(tables.class_type, out var own) && own.PVE_Attack_Info.Contains(attack.Attack_ID);

    /// <summary>Also from where the character stood when it left something on the ground.</summary>
    private bool Reaches(Fighter victim, Attack attack, Cast? cast)
    {
        var reach = attack.validMaxDistance + attack.explosionRadius + Delay;
        return IsNear(victim, reach) || attack.hitType != eHitType.SimpleHit && cast?.Place is { } place
            && Vector3.Distance(place, victim.Position) <= reach + victim.Radius;
    }
}
