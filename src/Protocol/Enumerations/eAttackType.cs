/// <summary>Where an attack comes from; a mine waits for its victim.</summary>
public enum eAttackType
{
    Normal = 0,
    Skill = 1,
    Mine = 2,
}
