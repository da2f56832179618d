namespace MultiGame.GuardianRun;

/// <summary>The phase of a guardian race; each phase has a class of its own.</summary>
[Wire(0xE1DAFA43)]
public partial class ChannelStateInfoBase
{
    public eGuardianRunChannelState State;

    /// <summary>The number of the race in its channel.</summary>
    public int PlayIndex;

    public int PlayerCount;

    /// <summary>When the next phase begins.</summary>
    public DateTime NextStepTime;
}
