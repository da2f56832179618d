namespace TBL.ItemEnchant;

public static class ItemEnchantCostExtension
{
    /// <summary>The chance of both kinds of success together.</summary>
    public static float GetSuccessPercent(this ItemEnchantCost? self) => self is null ? 0 : (self.SuccessProb + self.BigSuccessProb) * 100;
}
