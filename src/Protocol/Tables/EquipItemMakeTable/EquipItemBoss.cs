namespace TBL.EquipItemMakeTable;

/// <summary>A boss whose defeat equipment is made from.</summary>
[Sheet]
public sealed partial class EquipItemBoss
{
    [Key] public readonly int ID;
    public readonly int BossID;
    public readonly int BossName;
    public readonly string BossImageName;
}
