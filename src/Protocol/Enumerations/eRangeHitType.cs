/// <summary>Where a projectile flies.</summary>
public enum eRangeHitType : short
{
    Target = 1,
    Position = 2,
}
