namespace TBL.GuildShop;

/// <summary>What the guild shop can offer at a grade.</summary>
[Sheet]
public sealed partial class GuildShopItemGrade
{
    [Key] public readonly int Grade;
    public readonly int Prob; // the weight of the grade
}
