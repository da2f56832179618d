/*
 * Reads amounts told in the smallest unit, 10^18 to a token, and checks the text shown and how
 * many times five tokens fit in.
 */
namespace Game.Tests.Features.Exchange;

public sealed class TokenAmountTests
{
    /// <summary>
    /// Digits beyond the sixth decimal are cut. The final 0 in 1,234.567890 remains where more
    /// digits followed; an exact amount drops it.
    /// </summary>
    [Theory]
    [InlineData("", "0", 0)]
    [InlineData("twelve", "0", 0)]
    [InlineData("-5000000000000000000", "0", 0)]
    [InlineData("1500000000000000000", "1.5", 0)]
    [InlineData("10000000000000000000", "10", 2)]
    [InlineData("9999999999999999999", "9.999999", 1)]
    [InlineData("1234567890000000000000", "1,234.56789", 246)]
    [InlineData("1234567890100000000000", "1,234.567890", 246)]
    public void What_a_wallet_tells_is_shown_exactly_and_never_rounded_up(string told, string shown, int fives)
    {
        var amount = TokenAmount.Read(told);
        Assert.Equal((shown, fives), (amount.ToString(), (int)amount.Covers(5)));
    }
}
