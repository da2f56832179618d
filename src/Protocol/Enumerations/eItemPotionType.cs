/// <summary>What a potion restores.</summary>
public enum eItemPotionType : byte
{
    None = 0,
    Hp = 1,
    HpRatio = 2,
}
