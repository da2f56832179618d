/// <summary>The strength of a monster.</summary>
public enum eMonsterGradeType : byte
{
    NONE = 0,
    NORMAL = 1,
    ELITE = 2,
    BOSS = 3,
}
