/*
 * Joins a table row with a gain and a number of stacks, and works out from them what the buff does
 * and how long it lasts. Buffs sets its times and stacks, and sends the snapshots made here to
 * clients.
 */
using MultiGame;
using TBL.Buff;

namespace Service;

/// <summary>A buff that somebody has.</summary>
internal sealed class Buff(BuffInfo row, Fighter caster, BuffGain gain)
{
    public BuffInfo Row => row;

    public Fighter Caster => caster;

    public DateTime End { get; set; }

    public DateTime NextTick { get; set; }

    public byte Stacks { get; set; } = 1;

    public bool IsStat => row.BuffType is eBuffType.StatBuff or eBuffType.StatDeBuff;

    /// <summary>
    /// The gain is added before the stacks multiply: a value of 10 with a gain of 2 makes 36 at
    /// three stacks.
    /// </summary>
    public float Effect => (row.ActiveBuffValue + gain.Effect) * Stacks;

    public TimeSpan LifeTime => TimeSpan.FromSeconds(row.lifeTime + gain.Seconds);

    /// <summary>What it does to numbers. A debuff takes, so its gain does, too.</summary>
    public IEnumerable<(eStatType Type, float Value)> Stats => row.StatType.Zip(row.StatValue).Where(static stat => stat.First != eStatType.None)
        .Select(stat => (stat.First, (stat.Second + (stat.Second < 0 ? -gain.Stat : gain.Stat)) * Stacks));

    public StatBuff ToStatBuff()
    {
        // Entries of type None are left out already, so later ones move up. The message holds two,
        // and blanks fill what is missing.
        var stats = Stats.Select(static stat => new StatInfo { type = stat.Type, value = stat.Value }).ToArray();
        return new StatBuff
        {
            casterNetworkSceneId = caster.SceneId,
            buffId = row.ID,
            stackCount = Stacks,
            endTime = End,
            statInfo_01 = stats.ElementAtOrDefault(0) ?? new StatInfo(),
            statInfo_02 = stats.ElementAtOrDefault(1) ?? new StatInfo(),
        };
    }

    public ActiveBuff ToActiveBuff() => new()
    {
        casterNetworkSceneId = caster.SceneId,
        buffId = row.ID,
        stackCount = Stacks,
        endTime = End,
        activeBuffInfo = new ActiveBuffInfo { type = row.ActiveBuffType, value = Effect },
    };
}
