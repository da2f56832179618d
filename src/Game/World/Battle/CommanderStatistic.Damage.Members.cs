namespace Game;

public partial class CommanderStatistic
{
    /// <summary>All damage that the character has done.</summary>
    public float GivenDamageSum { get; set; }
}
