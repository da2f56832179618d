namespace TBL.PotionTable;

/// <summary>At what health a potion is used, in the order of the setting's steps.</summary>
[Sheet]
public sealed partial class QuickPotionAutoUse
{
    [Key] public readonly short ID;
    /// <summary>Health threshold in percent.</summary>
    public readonly int AutomaticUse;
}
