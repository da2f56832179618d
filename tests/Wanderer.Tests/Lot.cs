namespace Game.Tests.Wandering;

/// <summary>Who the player is and what he owns, as far as his beginning leaves that open: the seed decides.</summary>
internal sealed class Lot
{
    private const int FirstQuest = 100, HighestLevel = 30;

    /// <summary>What the shop sells, and what the forge takes.</summary>
    private static readonly int[] s_goods = [340001, 304000030, 340004, 330001, 330005, 350009];

    private static readonly DateTime s_firstDay = new(2026, 12, 7);

    private readonly List<string> _belongings = [];

    public Lot(Beginning beginning, int seed)
    {
        var dice = new Random(seed);
        var hour = beginning.Hour ?? TimeSpan.FromHours(dice.Next(24));
        Now = (s_firstDay.AddDays(dice.Next(28)) + hour).ToString("s");
        Class = Any(dice, Enum.GetValues<eCharacterClassType>()[1..]);
        Quest = dice.Next(beginning.FromQuest, beginning.ToQuest + 1);
        // The story's last quest asks for level 24; whoever is behind it is hurried on.
        var least = Math.Max(beginning.FromLevel, Quest - FirstQuest + 1);
        Level = least;
        if (beginning.IsNew) return;
        Level = dice.Next(3) == 0 ? HighestLevel : dice.Next(least, Math.Min(least + 10, HighestLevel) + 1);
        if (dice.Next(4) > 0) BecomeRich(dice);
        if (beginning.InGuild || dice.Next(3) == 0) _belongings.Add("guild/{0}/3/1/500/200");
    }

    /// <summary>When the play begins: the same day in each play with this seed.</summary>
    public string Now { get; }

    public eCharacterClassType Class { get; }

    public int Quest { get; }

    public int Level { get; }

    /// <summary>What the service is asked for, with {0} for the character's name.</summary>
    public IEnumerable<string> Belongings => _belongings;

    public override string ToString() => $"{Class} of level {Level} at quest {Quest}";

    public static T Any<T>(Random dice, ReadOnlySpan<T> things) => things[dice.Next(things.Length)];

    private void BecomeRich(Random dice)
    {
        foreach (var money in (ReadOnlySpan<eCostType>)[eCostType.Gold, eCostType.Cash, eCostType.BonusCash]) _belongings.Add($"money/{{0}}/{money}/{Any<int>(dice, [100, 100_000, 10_000_000])}");
        foreach (var item in s_goods) _belongings.Add($"give/{{0}}/{item}/{dice.Next(1, 30)}");
        for (var guardian = 301; guardian <= 305; guardian++) _belongings.Add($"guardian/{{0}}/{guardian}/2/10");
        _belongings.Add("letters/{0}/5");
    }
}
