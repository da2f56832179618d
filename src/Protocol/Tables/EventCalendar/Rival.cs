namespace TBL.EventCalendar;

/// <summary>Somebody of the town who takes part in the ranking of an event.</summary>
[Sheet]
public sealed partial class Rival
{
    /// <summary>That of the town's person. It stands in the ranking as the character's, so that players read the name in their own language.</summary>
    [Key] public readonly int RivalID;
    /// <summary>The ranking, by its row.</summary>
    public readonly int RefEventID;
    public readonly string Name;
    public readonly eCharacterClassType ClassType;
    public readonly short Level;
    /// <summary>What has come together by the end of a season.</summary>
    public readonly int Value;
}
