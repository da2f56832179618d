/// <summary>The strength of a monster, for its base stats.</summary>
public enum eMonsterClassType : byte
{
    GENERAL = 0,
    ELITE = 1,
    BOSS = 2,
}
