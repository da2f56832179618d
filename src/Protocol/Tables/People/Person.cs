namespace TBL.People;

/// <summary>A player whom nobody plays: one of those who fill rankings, guilds and battles where people are missing.</summary>
[Sheet]
public sealed partial class Person
{
    /// <summary>Also the number of the character.</summary>
    [Key] public readonly int ID;
    public readonly string Name;
    public readonly eCharacterClassType ClassType;
    public readonly short Level;
    /// <summary>From 0 to 100: how well the person plays, and how much.</summary>
    public readonly short Skill;
}
