namespace TBL.PveVelmarch;

/// <summary>A floor with its monsters and rewards.</summary>
[Sheet]
public sealed partial class Floor
{
    /// <summary>The floor number, counted from 1.</summary>
    [Key] public readonly short ID;
    public readonly string Wall_Theme;
    /// <summary>Recommended battle power, shown with digit grouping beside the player's own.</summary>
    public readonly int Recommended_Power;
    /// <summary>Fixed reward of the first clear of the floor.</summary>
    public readonly int First_Reward_ID;
    /// <summary>Fixed reward of every later clear.</summary>
    public readonly int Repeat_Reward_ID;
    /// <summary>Written into every monster of the floor in place of its own IsOffensive.</summary>
    public readonly bool IsOffensive;
    /// <summary>Written into every monster of the floor in place of its own ActiveRange.</summary>
    public readonly float ActiveRange;
    /// <summary>Written into every monster of the floor in place of its own WanderRange.</summary>
    public readonly float WanderRange;
    /// <summary>Written into every monster of the floor in place of its own SearchRange.</summary>
    public readonly float SearchRange;
    [Length(15)] public readonly int[] GroupID;
    [Length(15)] public readonly int[] GroupLevel;
    [Length(15)] public readonly bool[] IsBoss;
    /// <summary>By slot of the line-up; 0 or less leaves it empty.</summary>
    [Length(15)] public readonly int[] MonsterID;
}
