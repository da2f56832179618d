/// <summary>When a target is chosen.</summary>
public enum eTargetApplyTiming : short
{
    None = 0,
    Always = 1,
    Hitted = 2,
    Damaged = 3,
}
