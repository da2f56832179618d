/*
 * Describes the place by name, centre and radius, with start time and number of characters.
 */
namespace BattleStatistics;

/// <summary>Where the battle took place.</summary>
public sealed class RawLevelInfo
{
    public string? Name;
    public double StartTime;
    public double CenterX;
    public double CenterY;
    public double Radius;
    public int NumberOfCharacters;
}
