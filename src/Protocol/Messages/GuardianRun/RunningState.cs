namespace MultiGame.GuardianRun;

/// <summary>The race is on.</summary>
[Wire(0x0452A294)]
public partial class RunningState : ChannelStateInfoBase;
