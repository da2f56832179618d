/// <summary>The form of a runner on the day.</summary>
public enum eGuardianRunConditionType : byte
{
    None = 0,
    Good = 1,
    NotBad = 2,
    Bad = 3,
}
