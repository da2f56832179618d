namespace Shared.CharacterModel;

/// <summary>The character keeps turning to its target for a while.</summary>
[Wire(0x6CA9912B)]
public partial class SetForceRotatingToTargetRemainTime : AnimationEvent
{
    public float SustainTime;
}
