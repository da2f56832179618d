namespace MultiGame.GuardianRun;

/// <summary>The players cheer the runners on.</summary>
[Wire(0xDF4DF322)]
public partial class EncouragementState : ChannelStateInfoBase
{
    public List<NetGuardianRunner> GuardianRunners;
}
