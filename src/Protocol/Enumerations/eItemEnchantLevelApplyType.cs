/// <summary>How an enchant changes a stat.</summary>
public enum eItemEnchantLevelApplyType : short
{
    None = 0,
    Add = 1,
    AddRatio = 2,
}
