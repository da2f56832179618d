/// <summary>How an attack finds whom it hits.</summary>
public enum eHitType : short
{
    SimpleHit = 1,
    RangeHit = 2,
    TargetGroundHit = 3,
    CycleHit = 4,
}
