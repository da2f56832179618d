/// <summary>What a set of skills for automatic battle is used in.</summary>
public enum eSkillAutoSetType : byte
{
    None = 0,
    PVE = 1,
    PVP = 2,
}
