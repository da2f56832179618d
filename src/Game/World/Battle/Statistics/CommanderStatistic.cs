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

    /// <summary>Begins to count anew.</summary>
    public void Init()
    {
        GivenDamageSum = ValidGivenDamageSum = TakenDamageSum = ValidTakenDamageSum = 0;
        GivenHealSum = ValidGivenHealSum = TakenHealSum = ValidTakenHealSum = 0;
        KoCount = KoedCount = 0;
    }
}
