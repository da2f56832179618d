using System.Numerics;
using MultiGame;
using Shared;
using TBL.Skill;
using ShieldRow = TBL.EnumActiveBuff.ShieldInfo;

namespace Service;

/// <summary>Whoever can hit and be hit. Players and monsters fight by the same rules.</summary>
internal abstract class Fighter
{
    private StatCalculator? _stats;

    protected Fighter(FieldChannel channel) => (Channel, Buffs) = (channel, new Buffs(this, channel));

    public abstract NetworkSceneId SceneId { get; }

    /// <summary>Those of one side leave each other alone; without any, everybody fights everybody.</summary>
    public eTeamType Team { get; set; }

    public abstract Vector3 Position { get; }

    /// <summary>The width of the body.</summary>
    public abstract float Radius { get; }

    public abstract int Health { get; protected set; }

    public bool IsAlive => Health > 0;

    /// <summary>Can fight, and is worth fighting.</summary>
    public virtual bool Stands => IsAlive;

    /// <summary>Monsters wait until its player can mind them again.</summary>
    public virtual bool IsOccupied => false;

    /// <summary>Ordinary monsters take turns, so that one can see what comes and get out of its way.</summary>
    public DateTime NextTurn { get; set; }

    /// <summary>All that counts in a fight, buffs as well.</summary>
    public StatCalculator Stats => _stats ??= Sum();

    public int MaxHealth => Stats.MaxHealth;

    public Buffs Buffs { get; }

    /// <summary>Each point takes a part of a hit.</summary>
    public byte Shield { get; private set; }

    /// <summary>Nothing harms the fighter now.</summary>
    public virtual bool IsUntouchable => Buffs.Has(eActiveBuffType.Invincible);

    /// <summary>Nothing that this one does harms the fighter now.</summary>
    public virtual bool IsSafeFrom(Fighter other) => IsUntouchable;

    /// <summary>Stunned or frozen.</summary>
    public bool IsHeld => Buffs.Has(eActiveBuffType.Stun) || Buffs.Has(eActiveBuffType.Freezing);

    public FieldChannel Channel { get; }

    /// <summary>The heavier, the less far a hit throws.</summary>
    public virtual float Weight => 1;

    /// <summary>Hits do not make it flinch.</summary>
    protected virtual bool IsSteady => false;

    protected abstract bool IsPushImmune { get; }

    /// <summary>Was thrown, and has had no moment yet to get out of the way of the next throw.</summary>
    protected virtual bool IsOffItsFeet => false;

    /// <summary>Just jumps out of the way of everything.</summary>
    protected virtual bool IsDodging => false;

    public abstract bool IsFoeOf(Fighter other);

    public float DistanceTo(Fighter other) => Vector3.Distance(Position, other.Position);

    /// <summary>Whether a body is within so many metres of the other.</summary>
    public bool IsNear(Fighter other, float reach) => DistanceTo(other) <= reach + Radius + other.Radius;

    /// <summary>What attackers get on top against somebody of this kind.</summary>
    public abstract float AddedDamageOf(StatCalculator attacker);

    /// <summary>Takes a hit, or gets out of its way; false when it did not touch.</summary>
    public bool Suffer(in Blow blow)
    {
        if (!IsAlive) return false;
        var isSafe = IsSafeFrom(blow.By);
        if (IsDodging || !isSafe && Random.Shared.NextSingle() < Stats.Final(eStatType.AttackEvasionRate, this))
        {
            var attack = blow.Attack.Attack_ID;
            Channel.Tell(client => client.OnAttackDamageEvasionNotify(SceneId, attack));
            return false;
        }
        if (isSafe) return false;
        var hit = blow.Power > 0 ? Hit.Of(blow, this) : default;
        var push = Thrown(blow.Push);
        Lose(hit, blow.By, eAttackDamageType.AttackInfo, blow, push);
        if (!IsAlive) return true;
        if (push.knockBackMotionType != eKnockBackMotionType.None) OnThrown(push);
        if (blow.Attack.hitDebuffGroupID > 0) Buffs.Receive(blow.Attack.hitDebuffGroupID, blow.By);
        return true;
    }

    /// <summary>Loses health by a lasting effect.</summary>
    public void Burn(int damage, Fighter by)
    {
        if (IsAlive && !IsSafeFrom(by) && damage > 0) Lose(new Hit(damage, false), by, eAttackDamageType.ActiveBuffDot, default, default);
    }

    public void Heal(int amount, Fighter by, eHealType type, int typeIndex = 0)
    {
        var healed = Math.Min(amount, MaxHealth - Health);
        if (!IsAlive || healed <= 0) return;
        Health += healed;
        var left = Health;
        Channel.Tell(client => client.CharacterHeal(SceneId, by.SceneId, type, typeIndex, healed, left));
    }

    public void SetShield(int points)
    {
        var most = ShieldRow.Array_.Select(static row => row.ShieldMax).FirstOrDefault(byte.MaxValue);
        Shield = (byte)Math.Clamp(points, 0, most);
        var shield = new ShieldInfo { Shield = Shield, MaxShield = most };
        Channel.Tell(client => client.OnUpdateShield(SceneId, shield));
    }

    /// <summary>Sums up anew, after something changed that counts.</summary>
    public void Recount()
    {
        var earlier = _stats?.MaxHealth;
        _stats = Sum();
        var most = MaxHealth;
        if (Health > most) Health = most;
        if (earlier != null && earlier != most) Channel.Tell(client => client.OnCharacterMaxHP(SceneId, most));
    }

    /// <summary>Dies without a blow.</summary>
    public void Perish()
    {
        if (!IsAlive) return;
        Health = 0;
        Fall(this);
    }

    /// <summary>Falls off the place where everybody fights.</summary>
    protected void FallOver(Fighter by)
    {
        if (!IsAlive) return;
        Health = 0;
        var told = new CharacterDamageResponseInfo { networkSceneId = SceneId, attackerNetworkSceneId = by.SceneId, type = eAttackDamageType.PvPRingOut };
        Channel.Tell(client => client.CharacterDamage(told));
        Fall(by);
    }

    public virtual void OnBuff(TBL.Buff.BuffInfo row) { }

    public virtual void OnBuffEnd(TBL.Buff.BuffInfo row) { }

    protected abstract StatCalculator CountStats();

    protected virtual void OnThrown(in KnockBackData push) { }

    /// <param name="blow">Without an attack for what a lasting effect does.</param>
    protected virtual void OnHurt(Fighter by, in Blow blow, int damage) { }

    protected abstract void OnDeath(Fighter by);

    private StatCalculator Sum()
    {
        var stats = CountStats();
        stats.Add(Buffs.Stats);
        return stats;
    }

    private void Lose(Hit hit, Fighter by, eAttackDamageType type, in Blow blow, in KnockBackData push)
    {
        var damage = Absorb(hit.Damage);
        Health = Math.Max(0, Health - damage);
        if (damage > 0 || hit.Damage > 0 || push.knockBackMotionType != eKnockBackMotionType.None)
        {
            var told = new CharacterDamageResponseInfo
            {
                networkSceneId = SceneId,
                attackerNetworkSceneId = blow.Striker?.SceneId ?? by.SceneId,
                type = type,
                damage = damage,
                isCritical = hit.IsCritical,
                attackMotionLayer = IsSteady ? 0 : blow.Layer,
                isExplosion = blow.IsExplosion,
                attackId = blow.Attack?.Attack_ID ?? 0,
                remainHealthPoint = Health,
                remainShield = Shield,
                knockback = push,
            };
            Channel.Tell(client => client.CharacterDamage(told));
        }
        OnHurt(by, blow, damage);
        if (!IsAlive) Fall(by);
    }

    private void Fall(Fighter by)
    {
        Buffs.Clear();
        Channel.Tell(client => client.CharacterDeath(SceneId, by.SceneId));
        OnDeath(by);
    }

    private int Absorb(int damage)
    {
        var unit = ShieldRow.Array_.Select(static row => row.UnitAbsorbDamage).FirstOrDefault();
        while (Shield > 0 && damage > 0 && unit > 0)
        {
            Shield--;
            damage = Math.Max(0, damage - unit);
        }
        return damage;
    }

    /// <summary>What is left of a push: nothing for who stands firm.</summary>
    private KnockBackData Thrown(in KnockBackData push)
    {
        var type = push.knockBackMotionType;
        if (type == eKnockBackMotionType.None || IsOffItsFeet) return default;
        var resistance = IsPushImmune ? 1 : Stats.Final(type switch
        {
            eKnockBackMotionType.AirBorne => eStatType.AirBorne_Resistance,
            eKnockBackMotionType.KnockDown => eStatType.Knockdown_Resistance,
            eKnockBackMotionType.Pulling => eStatType.Pulling_Resistance,
            _ => eStatType.Knockback_Resistance,
        }, this);
        if (Random.Shared.NextSingle() >= resistance) return push;
        Channel.Tell(client => client.OnKnockBackResistanceNotify(SceneId, type, resistance >= 1));
        return default;
    }
}
