/*
 * Carries the version and description that RawXmlRoot holds beside the battle.
 */
namespace BattleStatistics;

public sealed class RawFileHeader
{
    public int Version;
    public string Desc = "";
}
