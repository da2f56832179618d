namespace Game;

/// <summary>Counts what a character does in a battle.</summary>
public partial class CommanderStatistic : Component
{
    /// <summary>All damage that the character has done.</summary>
    public float GivenDamageSum { get; set; }
}
