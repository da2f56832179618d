namespace TBL.ItemEnchantEffect;

/// <summary>Effects on an enchanted weapon; the arrays belong together.</summary>
[Sheet]
public sealed partial class ItemEnchantEffect
{
    /// <summary>Item id of the weapon.</summary>
    [Key] public readonly int ItemID;
    /// <summary>First body anchor to attach the effect to.</summary>
    public readonly eEffectAnchorType AttachEffectAnchor01;
    /// <summary>Second body anchor.</summary>
    public readonly eEffectAnchorType AttachEffectAnchor02;
    /// <summary>Lowest enchant level of each range.</summary>
    [Length(7)] public readonly short[] EnchantLvMin;
    /// <summary>Highest enchant level of each range (inclusive).</summary>
    [Length(7)] public readonly short[] EnchantLvMax;
    /// <summary>Key of the effect asset shown for each range.</summary>
    [Length(7)] public readonly string[] AttachEffect;
}
