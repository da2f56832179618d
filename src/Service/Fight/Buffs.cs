/*
 * Keeps a fighter's buffs in one list, from the roll that decides whether one takes hold to its
 * last tick. Spread and Give choose the fighters, and the Receive of each rolls, resists, clears
 * or stacks before it adds the buff. Step then lets it tick and expire. Receive and End tell
 * clients of each change and recount the owner's stats when a stat buff comes or goes; Resume only
 * adds to the list.
 */
using MultiGame;
using TBL.Buff;
using TBL.GuildTable;
using TBL.ItemBuff;

namespace Service;

/// <summary>The buffs of one fighter: clients only show what is told here.</summary>
internal sealed class Buffs(Fighter owner, FieldChannel channel)
{
    private static readonly TimeSpan s_second = TimeSpan.FromSeconds(1);

    private readonly List<Buff> _all = [];

    public List<StatBuff> StatBuffs => [.. _all.Where(static buff => buff.IsStat).Select(static buff => buff.ToStatBuff())];

    public List<ActiveBuff> ActiveBuffs => [.. _all.Where(static buff => !buff.IsStat).Select(static buff => buff.ToActiveBuff())];

    public IEnumerable<(eStatType Type, float Value)> Stats => _all.SelectMany(static buff => buff.Stats);

    public bool Has(eActiveBuffType type) => Find(type) != null;

    public Buff? Find(eActiveBuffType type)
    {
        foreach (var buff in _all)
            if (buff.Row.ActiveBuffType == type) return buff;
        return null;
    }

    /// <summary>Gives the buffs of a group to all whom it is for.</summary>
    /// <param name="apply">The row that says whom; without one it is the owner.</param>
    public static void Spread(Fighter caster, FieldChannel channel, int group, int apply, BuffGain gain = default)
    {
        if (group <= 0) return;
        var target = BuffTargetInfo.Map_.GetValueOrDefault(apply);
        // Receiving can change what the query looks at, so the targets are fixed first.
        foreach (var fighter in Targets(caster, channel, target).ToArray()) fighter.Buffs.Receive(group, caster, gain);
    }

    /// <summary>Gives one buff to all whom it is for.</summary>
    /// <inheritdoc cref="Spread"/>
    public static void Give(Fighter caster, FieldChannel channel, BuffInfo row, int apply)
    {
        foreach (var fighter in Targets(caster, channel, BuffTargetInfo.Map_.GetValueOrDefault(apply)).ToArray()) fighter.Buffs.Receive(row, caster);
    }

    /// <summary>Takes the buffs of a group, as chance and resistance allow.</summary>
    public void Receive(int group, Fighter caster, BuffGain gain = default)
    {
        // Each row rolls for itself, so a group may take hold in part.
        foreach (var row in BuffInfo.Array_)
            if (row.GroupID == group) Receive(row, caster, gain);
    }

    public void Receive(BuffInfo row, Fighter caster, BuffGain gain = default)
    {
        // The roll stays below 1, so a probability of 1 always passes and 0 never does. Suffers
        // comes last because it has effects of its own: it may reflect the debuff or tell clients
        // of a resistance.
        if (!owner.IsAlive || Random.Shared.NextSingle() >= row.probability || row.BuffType is eBuffType.StatDeBuff or eBuffType.ActiveDeBuff && !Suffers(row, caster)) return;
        if (Clears(row) is { } cleared)
        {
            // FindAll copies, since End takes from the list. The clearing buff itself is not
            // added.
            foreach (var buff in _all.FindAll(cleared)) End(buff);
            return;
        }
        var now = DB.RecordHost.Now();
        var held = _all.Find(buff => buff.Row == row);
        // The running tick is kept: with a cycle of one second, a buff renewed every half second
        // would otherwise never work.
        var begun = new Buff(row, caster, gain) { NextTick = held?.NextTick ?? now + Cycle(row) };
        // With a limit of 3, a buff goes from 1 to 2 to 3 and stays there; a limit of 0 counts as
        // 1.
        if (held != null) begun.Stacks = (byte)Math.Min(Math.Max(1, row.maxStackCount), held.Stacks + 1);
        begun.End = now + begun.LifeTime;
        // Replaced without End, so clients hear only of the new state and OnBuffEnd is not called.
        if (held != null) _all.Remove(held);
        _all.Add(begun);
        if (row.ActiveBuffType == eActiveBuffType.Shield) owner.SetShield((int)begun.Effect);
        Tell(begun);
        if (begun.IsStat) owner.Recount();
        owner.OnBuff(row);
    }

    /// <summary>Lets buffs work and end.</summary>
    public void Step(DateTime now)
    {
        // Goes backwards since End takes out the current buff. A tick may take out more, so the
        // index is checked against the count, too; what is then left waits for the next step.
        for (var i = _all.Count - 1; i >= 0 && i < _all.Count; i--)
        {
            var buff = _all[i];
            // Catches up on ticks that a late step missed, but on none after the end: with a cycle
            // of 1 s and a life of 3 s it works at 1, 2 and 3 s.
            while (buff.NextTick <= now && buff.NextTick <= buff.End && owner.IsAlive)
            {
                buff.NextTick += Cycle(buff.Row);
                Work(buff);
            }
            if (buff.End <= now && _all.Contains(buff)) End(buff);
        }
    }

    /// <summary>
    /// Gives back what worked before the fighter came here. Whoever meets it is told then. It counts from the first question on: counted one by one,
    /// what is still missing would cost the health that it gives.
    /// </summary>
    public void Resume(int group, Fighter caster, DateTime end)
    {
        // No chance, resistance or stacking applies here, and neither Recount nor OnBuff is
        // called.
        foreach (var row in BuffInfo.Array_)
            if (row.GroupID == group) _all.Add(new Buff(row, caster, default) { End = end, NextTick = DB.RecordHost.Now() + Cycle(row) });
    }

    /// <summary>Ends all that death ends.</summary>
    public void Clear()
    {
        foreach (var buff in _all.FindAll(static buff => !OutlastsDeath(buff.Row.GroupID))) End(buff);
    }

    public void End(int group)
    {
        foreach (var buff in _all.FindAll(buff => buff.Row.GroupID == group)) End(buff);
    }

    public void End(Buff buff)
    {
        if (!_all.Remove(buff)) return;
        // An end in the past tells clients that it is over, and stops the loop in Step if the buff
        // was ended in the middle of its own tick.
        buff.End = DateTime.MinValue;
        if (buff.Row.ActiveBuffType == eActiveBuffType.Shield) owner.SetShield(0);
        Tell(buff);
        if (buff.IsStat) owner.Recount();
        owner.OnBuffEnd(buff.Row);
    }

    /// <summary>What one drank, and what the elites of a guild give.</summary>
    private static bool OutlastsDeath(int group) =>
        Array.Exists(ItemBuff.Array_, tonic => tonic.BuffGroupID == group) || Array.Exists(EliteLevel.Array_, level => level.GreetingBuffGroupID == group);

    /// <summary>
    /// With a cycle of zero, the loop in Step would never get past a tick.
    /// </summary>
    private static TimeSpan Cycle(BuffInfo row) => row.tickCycleTime > 0 ? TimeSpan.FromSeconds(row.tickCycleTime) : s_second;

    private static IEnumerable<Fighter> Targets(Fighter caster, FieldChannel channel, BuffTargetInfo? target)
    {
        if (target is null or { TargetType: eBuffApplyTargetType.Self or eBuffApplyTargetType.None }) return [caster];
        var isFor = target.TargetType switch
        {
            eBuffApplyTargetType.All => static (_, _) => true,
            eBuffApplyTargetType.Ally or eBuffApplyTargetType.SelfAlly or eBuffApplyTargetType.Leader => static (own, other) => !own.IsFoeOf(other),
            eBuffApplyTargetType.EnemyPC => static (own, other) => other is Contender && own.IsFoeOf(other),
            eBuffApplyTargetType.EnemyBoss => static (own, other) => other is Monster { IsBoss: true } && own.IsFoeOf(other),
            _ => (Func<Fighter, Fighter, bool>)(static (own, other) => own.IsFoeOf(other)),
        };
        // The nearest come first, and a count of 0 still takes one. The caster skips the range
        // check, but isFor must let it in, and then it uses up a place like anybody else.
        return channel.Fighters.Where(other => other.IsAlive && (other == caster || caster.IsNear(other, target.TargetRange)) && isFor(caster, other))
            .OrderBy(other => caster.DistanceTo(other)).Take(Math.Max(1, target.TargetMaxCount));
    }

    /// <summary>Whether a debuff takes hold.</summary>
    private bool Suffers(BuffInfo row, Fighter caster)
    {
        if (owner.IsSafeFrom(caster)) return false;
        // The caster's own reflection keeps the debuff from going back and forth. What is
        // reflected goes through the caster's Receive, with a new roll and without the gain, and
        // counts as cast by the owner.
        if (Has(eActiveBuffType.Reflect_DeBuff) && caster != owner && !caster.Buffs.Has(eActiveBuffType.Reflect_DeBuff))
        {
            caster.Buffs.Receive(row, owner);
            return false;
        }
        var resistance = row.ActiveBuffType switch
        {
            eActiveBuffType.Stun => eStatType.Stun_Resistance,
            eActiveBuffType.Freezing => eStatType.Freezing_Resistance,
            eActiveBuffType.Taunt => eStatType.Taunt_Resistance,
            eActiveBuffType.Silent => eStatType.Silent_Resistance,
            eActiveBuffType.Chaos => eStatType.Chaos_Resistance,
            _ => eStatType.None,
        };
        var chance = owner.Stats.Final(resistance, owner);
        // A resistance of 0.3 holds off three in ten on average. From 1 on nothing gets through,
        // and the last argument below tells clients so.
        if (Random.Shared.NextSingle() >= chance) return true;
        channel.Tell(client => client.OnActiveBuffResistanceNotify(owner.SceneId, row.ActiveBuffType, chance >= 1));
        return false;
    }

    /// <summary>What a buff that only ends others ends.</summary>
    private static Predicate<Buff>? Clears(BuffInfo row) => row.ActiveBuffType switch
    {
        eActiveBuffType.Clear_BuffGroupId => buff => buff.Row.GroupID == (int)row.ActiveBuffValue,
        eActiveBuffType.Clear_BuffId => buff => buff.Row.ID == (int)row.ActiveBuffValue,
        eActiveBuffType.AllClear_BuffType => static buff => buff.Row.BuffType is eBuffType.StatBuff or eBuffType.ActiveBuff,
        eActiveBuffType.AllClear_DeBuffType => static buff => buff.Row.BuffType is eBuffType.StatDeBuff or eBuffType.ActiveDeBuff,
        _ => null,
    };

    private void Work(Buff buff)
    {
        // Kinds that are not listed do nothing at a tick. Effect includes the stacks already, and
        // fractions are cut off. The last kind reads the caster's attack power at each tick: 0.5
        // of 300 burns 150.
        switch (buff.Row.ActiveBuffType)
        {
            case eActiveBuffType.Heal_HP: owner.Heal((int)buff.Effect, buff.Caster, Shared.eHealType.ActiveBufff, buff.Row.ID); break;
            case eActiveBuffType.Heal_HP_Ratio: owner.Heal((int)(buff.Effect * owner.MaxHealth), buff.Caster, Shared.eHealType.ActiveBufff, buff.Row.ID); break;
            case eActiveBuffType.Dot_Damage: owner.Burn((int)buff.Effect, buff.Caster); break;
            case eActiveBuffType.Attack_Damage_Dot: owner.Burn((int)(buff.Effect * buff.Caster.Stats.CalculateAttackPower), buff.Caster); break;
        }
    }

    private void Tell(Buff buff)
    {
        if (buff.IsStat)
        {
            // Built once, before the call, so that all clients are told the same.
            var told = buff.ToStatBuff();
            channel.Tell(client => client.OnStatBuff(owner.SceneId, told));
        }
        else
        {
            var told = buff.ToActiveBuff();
            channel.Tell(client => client.OnActiveBuff(owner.SceneId, told));
        }
    }
}
