namespace TBL.ItemEnchantEffect;

/// <summary>Effects on an enchanted weapon; the arrays belong together.</summary>
[Sheet]
public sealed partial class ItemEnchantEffect
{
    [Key] public readonly int ItemID;
    public readonly eEffectAnchorType AttachEffectAnchor01;
    public readonly eEffectAnchorType AttachEffectAnchor02;
    [Length(7)] public readonly short[] EnchantLvMin;
    [Length(7)] public readonly short[] EnchantLvMax;
    [Length(7)] public readonly string[] AttachEffect;
}
