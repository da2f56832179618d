namespace TBL.PveVelmarch;

/// <summary>A floor with its monsters and rewards.</summary>
[Sheet]
public sealed partial class Floor
{
    [Key] public readonly short ID;
    public readonly string Wall_Theme;
    public readonly int Recommended_Power;
    public readonly int First_Reward_ID;
    public readonly int Repeat_Reward_ID;
    public readonly bool IsOffensive;
    public readonly float ActiveRange;
    public readonly float WanderRange;
    public readonly float SearchRange;
    [Length(15)] public readonly int[] GroupID;
    [Length(15)] public readonly int[] GroupLevel;
    [Length(15)] public readonly bool[] IsBoss;
    [Length(15)] public readonly int[] MonsterID;
}
