namespace TBL.GuildShop;

/// <summary>What the guild shop can offer at a grade.</summary>
[Sheet]
public sealed partial class GuildShopItemGrade
{
    [Key] public readonly int Grade;
    /// <summary>The weight of the grade.</summary>
    public readonly int Prob;
}
