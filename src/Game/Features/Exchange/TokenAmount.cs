using System.Globalization;
using System.Numerics;

namespace Game;

/// <summary>What lies in a wallet, in the smallest units: a token has 10^18 of them.</summary>
internal readonly record struct TokenAmount(BigInteger Units)
{
    private const int Digits = 18, ShownDigits = 6;

    private static readonly BigInteger s_token = BigInteger.Pow(10, Digits);

    /// <summary>Nothing, when the wallet tells no number.</summary>
    public static TokenAmount Read(string text) => new(BigInteger.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var units) ? units : BigInteger.Zero);

    /// <summary>How often so many tokens can be paid.</summary>
    public long Covers(int tokens) => tokens > 0 ? (long)BigInteger.Min(Units / (s_token * tokens), long.MaxValue) : 0;

    /// <summary>What is less than a millionth is not written.</summary>
    public override string ToString()
    {
        var whole = (Units / s_token).ToString("n0", CultureInfo.InvariantCulture);
        var fraction = (Units % s_token).ToString(CultureInfo.InvariantCulture).PadLeft(Digits, '0').TrimEnd('0');
        return fraction.Length > 0 ? $"{whole}.{fraction[..Math.Min(fraction.Length, ShownDigits)]}" : whole;
    }
}
