namespace TBL.PveVelmarch;

/// <summary>A floor with its monsters and rewards.</summary>
[Sheet]
public sealed partial class Floor
{
    [Key] public readonly short ID; // the floor number, counted from 1
    public readonly string Wall_Theme;
    public readonly int Recommended_Power; // recommended battle power, shown with digit grouping beside the player's own
    public readonly int First_Reward_ID; // fixed reward of the first clear of the floor
    public readonly int Repeat_Reward_ID; // fixed reward of every later clear
    public readonly bool IsOffensive; // written into every monster of the floor in place of its own IsOffensive
    public readonly float ActiveRange; // written into every monster of the floor in place of its own ActiveRange
    public readonly float WanderRange; // written into every monster of the floor in place of its own WanderRange
    public readonly float SearchRange; // written into every monster of the floor in place of its own SearchRange
    [Length(15)] public readonly int[] GroupID;
    [Length(15)] public readonly int[] GroupLevel;
    [Length(15)] public readonly bool[] IsBoss;
    [Length(15)] public readonly int[] MonsterID; // by slot of the line-up; 0 or less leaves it empty
}
