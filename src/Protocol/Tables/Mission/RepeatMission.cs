namespace TBL.Mission;

/// <summary>A place for a repeated mission.</summary>
[Sheet]
public sealed partial class RepeatMission
{
    [Key] public readonly short RepeatMissionID;
}
