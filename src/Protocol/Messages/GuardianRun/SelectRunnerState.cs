namespace MultiGame.GuardianRun;

/// <summary>The runners of the next race are being chosen.</summary>
[Wire(0x260C754E)]
public partial class SelectRunnerState : ChannelStateInfoBase;
