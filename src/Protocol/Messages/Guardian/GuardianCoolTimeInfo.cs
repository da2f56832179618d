namespace MultiGame;

/// <summary>When the active skills of a group can be used again.</summary>
[Wire(0x8ACA0B96)]
public partial class GuardianCoolTimeInfo
{
    public short group_id;
    public DateTime cool_time;
}
