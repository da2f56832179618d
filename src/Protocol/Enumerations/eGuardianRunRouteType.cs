/// <summary>The stretches of a runner's route.</summary>
public enum eGuardianRunRouteType : byte
{
    None = 0,
    LongLong = 1,
    ShortLong = 3,
    LongShortLong = 10,
    LongShortShort = 11,
    ShortShortLong = 12,
    ShortShortShort = 13,
}
