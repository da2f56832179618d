/*
 * Holds the base moving speed that RawCharacterInfo carries for a character.
 */
namespace BattleStatistics;

public sealed class RawCharacterMove
{
    public double BaseMovingSpeed;
}
