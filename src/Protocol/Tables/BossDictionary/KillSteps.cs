namespace TBL.BossDictionary;

/// <summary>What a boss pays: so many kills for each step, and its fixed reward. A difficulty that a boss does not have has no steps.</summary>
public readonly record struct KillSteps(short[] Kills, int[] Rewards)
{
    public static readonly KillSteps None = new([], []);

    public int Count => Math.Min(Kills.Length, Rewards.Length);

    /// <summary>Raid bosses have one difficulty.</summary>
    public static KillSteps Of(int monster, bool isHard) =>
        DungeonBoss.Map_.TryGetValue(monster, out var boss) ? boss.StepsOf(isHard)
        : !isHard && RaidBoss.Map_.TryGetValue(monster, out var raid) ? raid.Steps
        : None;
}
