/*
 * Tells the two sides of a battle apart; an unset value reads as Blue.
 */
namespace BattleStatistics;

public enum CharacterTeam
{
    Blue = 0,
    Red = 1,
}
