namespace MultiGame;

/// <summary>A handicap of a stage of the challenge tower.</summary>
[Wire(0x34C7524C)]
public partial class PVEChallengeTowerHandicap
{
    public eHandicapType HandicapType;

    /// <summary>How strong it is, or which skill slot is closed.</summary>
    public float HandicapArgument;
}
