namespace Shared.CharacterModel;

/// <summary>Time stops for all others for a while.</summary>
[Wire(0xE6C8E7F9)]
public partial class SetTimeStopOthers : AnimationEvent
{
    public float SustainTime;
}
