/*
 * Names a phase and lists its patterns in the order added.
 */
using System.Xml.Serialization;

namespace BattleStatistics;

public sealed class RawPhaseInfo
{
    public string? Name;
    [XmlArrayItem("Pattern")] public List<RawPatternInfo> Patterns = [];
}
