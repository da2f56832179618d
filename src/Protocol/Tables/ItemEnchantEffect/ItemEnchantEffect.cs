namespace TBL.ItemEnchantEffect;

/// <summary>Effects on an enchanted weapon; the arrays belong together.</summary>
[Sheet]
public sealed partial class ItemEnchantEffect
{
    [Key] public readonly int ItemID; // item id of the weapon
    public readonly eEffectAnchorType AttachEffectAnchor01; // first body anchor to attach the effect to
    public readonly eEffectAnchorType AttachEffectAnchor02; // second body anchor
    [Length(7)] public readonly short[] EnchantLvMin; // lowest enchant level of each range
    [Length(7)] public readonly short[] EnchantLvMax; // highest enchant level of each range (inclusive)
    [Length(7)] public readonly string[] AttachEffect; // key of the effect asset shown for each range
}
