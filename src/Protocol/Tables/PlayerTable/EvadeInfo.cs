namespace TBL.PlayerTable;

/// <summary>Evade points of a class.</summary>
[Sheet]
public sealed partial class EvadeInfo
{
    [Key] public readonly eCharacterClassType ClassType;
    /// <summary>Evade points one dodge uses (set on the character's stats with each level update).</summary>
    public readonly int UseEvadePoint;
    /// <summary>Base value of the stat Evade_Point_Max.</summary>
    public readonly int MaxEvadePoint;
}
