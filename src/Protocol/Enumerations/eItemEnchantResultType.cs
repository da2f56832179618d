/// <summary>What became of an enchanted item.</summary>
public enum eItemEnchantResultType : short
{
    None = 0,
    BigFailDown = 1,
    FailDown = 2,
    SuccessUp = 3,
    BigSuccessUp = 4,
}
