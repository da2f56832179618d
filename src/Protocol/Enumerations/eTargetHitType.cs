/// <summary>Whether a hit follows its target.</summary>
public enum eTargetHitType
{
    None = 0,
    TraceHit = 1,
    GroundHit = 2,
}
