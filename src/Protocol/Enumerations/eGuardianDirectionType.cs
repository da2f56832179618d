/// <summary>What a staging of guardian cards is for.</summary>
public enum eGuardianDirectionType : byte
{
    None = 0,
    Gacha = 1,
    Compose = 2,
    GradeUp = 3,
}
