namespace Game;

/// <summary>Counts what a character does in a battle, and what is done to it.</summary>
public partial class CommanderStatistic : Component
{
    private Tally _damage, _heal;

    /// <summary>All damage that the character has done.</summary>
    public float GivenDamageSum { get => _damage.Given; set => _damage.Given = value; }

    /// <summary>That which counted.</summary>
    public float ValidGivenDamageSum { get => _damage.ValidGiven; set => _damage.ValidGiven = value; }

    public float TakenDamageSum { get => _damage.Taken; set => _damage.Taken = value; }

    public float ValidTakenDamageSum { get => _damage.ValidTaken; set => _damage.ValidTaken = value; }

    public float GivenHealSum { get => _heal.Given; set => _heal.Given = value; }

    public float ValidGivenHealSum { get => _heal.ValidGiven; set => _heal.ValidGiven = value; }

    public float TakenHealSum { get => _heal.Taken; set => _heal.Taken = value; }

    public float ValidTakenHealSum { get => _heal.ValidTaken; set => _heal.ValidTaken = value; }

    /// <summary>Whom the character has beaten.</summary>
    public int KoCount { get; set; }

    /// <summary>How often it was beaten.</summary>
    public int KoedCount { get; set; }

    /// <summary>Counts a blow with both who had part in it.</summary>
    /// <param name="health">What it took; shields and the last blow's surplus don't count as valid.</param>
    internal static void AddDamage(Commander? attacker, Commander defender, float damage, float health)
    {
        defender.PlayerStatistic._damage.Take(damage, health);
        if (attacker) attacker.PlayerStatistic._damage.Give(damage, health);
    }

    /// <inheritdoc cref="AddDamage"/>
    /// <param name="health">What was missing before.</param>
    internal static void AddHeal(Commander? healer, Commander patient, float heal, float health)
    {
        patient.PlayerStatistic._heal.Take(heal, health);
        if (healer) healer.PlayerStatistic._heal.Give(heal, health);
    }

    internal static void AddDefeat(Commander? winner, Commander? loser)
    {
        if (loser) loser.PlayerStatistic.KoedCount++;
        if (winner) winner.PlayerStatistic.KoCount++;
    }

    /// <summary>Begins to count anew.</summary>
    public void Init()
    {
        (_damage, _heal) = (default, default);
        KoCount = KoedCount = 0;
    }

    /// <summary>What went to others, and what came from them.</summary>
    private struct Tally
    {
        public float Given, ValidGiven, Taken, ValidTaken;

        public void Give(float amount, float valid) => (Given, ValidGiven) = (Given + amount, ValidGiven + valid);

        public void Take(float amount, float valid) => (Taken, ValidTaken) = (Taken + amount, ValidTaken + valid);
    }
}
