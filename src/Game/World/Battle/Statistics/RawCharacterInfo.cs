/*
 * Gathers one character's record. The nested objects and the phase list exist from the start, so
 * callers can fill them in without null checks.
 */
using System.Xml.Serialization;

namespace BattleStatistics;

/// <summary>Who somebody was, and what he did.</summary>
public sealed class RawCharacterInfo
{
    public int Id;
    public int Level;
    public int KoCount;
    public int KoedCount;
    public CharacterTeam Team;
    public CharacterClass Class;
    public string? Name;
    public double Radius;
    public RawCharacterBattle Battle = new();
    public RawCharacterMove Move = new();
    public RawAiController AiController = new();
    public RawCharacterState State = new();
    /// <summary>
    /// The last phase is the current one: RawXmlRoot adds patterns and events there.
    /// </summary>
    [XmlArrayItem("Phase")] public List<RawPhaseInfo> Phases = [];
}
