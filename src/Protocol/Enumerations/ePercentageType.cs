/// <summary>The whole of which a chance is a part.</summary>
public enum ePercentageType
{
    One = 1,
    Ten = 10,
    OneHundred = 100,
    OneThousand = 1000,
    TenThousand = 10000,
    OneHundredThousand = 100000,
    OneMillion = 1000000,
}
