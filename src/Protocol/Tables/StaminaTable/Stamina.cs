namespace TBL.StaminaTable;

/// <summary>How stamina comes back.</summary>
[Sheet]
public sealed partial class Stamina
{
    [Key] public readonly short Index;
    /// <summary>Time until stamina is restored.</summary>
    public readonly int Restore_Time;
    /// <summary>Amount of stamina restored.</summary>
    public readonly short Restore_Quantity;
}
