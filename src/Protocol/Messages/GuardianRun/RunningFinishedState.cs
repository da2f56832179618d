namespace MultiGame.GuardianRun;

/// <summary>The race is over.</summary>
[Wire(0x9FE91598)]
public partial class RunningFinishedState : ChannelStateInfoBase;
