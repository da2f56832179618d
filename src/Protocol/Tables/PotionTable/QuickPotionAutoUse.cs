namespace TBL.PotionTable;

/// <summary>At what health a potion is used, in the order of the setting's steps.</summary>
[Sheet]
public sealed partial class QuickPotionAutoUse
{
    [Key] public readonly short ID;
    public readonly int AutomaticUse; // health threshold in percent
}
