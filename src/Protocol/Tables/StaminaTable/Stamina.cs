namespace TBL.StaminaTable;

/// <summary>How stamina comes back.</summary>
[Sheet]
public sealed partial class Stamina
{
    [Key] public readonly short Index;
    public readonly int Restore_Time; // time until stamina is restored
    public readonly short Restore_Quantity; // amount of stamina restored
}
