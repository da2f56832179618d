/*
 * Names a pattern and keeps its events in one list.
 */
using System.Xml.Serialization;

namespace BattleStatistics;

public sealed class RawPatternInfo
{
    public string? Name;
    /// <summary>
    /// The element name tells which derived event to create, as RawEvent is abstract.
    /// </summary>
    [XmlArrayItem("BeginEvent", typeof(RawBeginEvent)), XmlArrayItem("EndEvent", typeof(RawEndEvent))] public List<RawEvent> Events = [];
}
