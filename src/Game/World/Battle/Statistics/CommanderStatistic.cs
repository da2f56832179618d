namespace Game;

/// <summary>Counts what a character does in a battle, and what is done to it.</summary>
public partial class CommanderStatistic : Component
{
    /// <summary>All damage that the character has done.</summary>
    public float GivenDamageSum { get; set; }

    /// <summary>That which counted.</summary>
    public float ValidGivenDamageSum { get; set; }

    public float TakenDamageSum { get; set; }

    public float ValidTakenDamageSum { get; set; }

    public float GivenHealSum { get; set; }

    public float ValidGivenHealSum { get; set; }

    public float TakenHealSum { get; set; }

    public float ValidTakenHealSum { get; set; }

    /// <summary>Whom the character has beaten.</summary>
    public int KoCount { get; set; }

    /// <summary>How often it was beaten.</summary>
    public int KoedCount { get; set; }

    /// <summary>Counts a blow with both who had part in it.</summary>
    /// <param name="health">What it took; shields and the last blow's surplus don't count as valid.</param>
    internal static void AddDamage(Commander? attacker, Commander defender, float damage, float health)
    {
        var taken = defender.PlayerStatistic;
        (taken.TakenDamageSum, taken.ValidTakenDamageSum) = (taken.TakenDamageSum + damage, taken.ValidTakenDamageSum + health);
        if (attacker == null) return;
        var given = attacker.PlayerStatistic;
        (given.GivenDamageSum, given.ValidGivenDamageSum) = (given.GivenDamageSum + damage, given.ValidGivenDamageSum + health);
    }

    /// <inheritdoc cref="AddDamage"/>
    /// <param name="health">What was missing before.</param>
    internal static void AddHeal(Commander? healer, Commander patient, float heal, float health)
    {
        var taken = patient.PlayerStatistic;
        (taken.TakenHealSum, taken.ValidTakenHealSum) = (taken.TakenHealSum + heal, taken.ValidTakenHealSum + health);
        if (healer == null) return;
        var given = healer.PlayerStatistic;
        (given.GivenHealSum, given.ValidGivenHealSum) = (given.GivenHealSum + heal, given.ValidGivenHealSum + health);
    }

    internal static void AddDefeat(Commander? winner, Commander? loser)
    {
        if (loser) loser.PlayerStatistic.KoedCount++;
        if (winner) winner.PlayerStatistic.KoCount++;
    }

    /// <summary>Begins to count anew.</summary>
    public void Init()
    {
        GivenDamageSum = ValidGivenDamageSum = TakenDamageSum = ValidTakenDamageSum = 0;
        GivenHealSum = ValidGivenHealSum = TakenHealSum = ValidTakenHealSum = 0;
        KoCount = KoedCount = 0;
    }
}
