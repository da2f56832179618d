/// <summary>How a push moves its victim.</summary>
public enum eKnockBackMotionType : short
{
    None = 0,
    KnockBack = 1,
    AirBorne = 2,
    KnockDown = 3,
    Pulling = 4,
}
