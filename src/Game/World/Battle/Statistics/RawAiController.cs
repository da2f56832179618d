/*
 * Holds the update interval that RawCharacterInfo carries for a character's AI.
 */
namespace BattleStatistics;

public sealed class RawAiController
{
    public double BaseUpdateInterval;
}
