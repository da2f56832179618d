/*
 * Sorts characters in battle statistics by role; an unset value reads as Monster.
 */
namespace BattleStatistics;

public enum CharacterClass
{
    Monster = 0,
    Tanker = 1,
    Melee = 2,
    Range = 3,
    Supporter = 4,
}
