namespace Shared.CharacterModel;

/// <summary>Time slows down for a while.</summary>
[Wire(0x1BF868B1)]
public partial class SlowTime : AnimationEvent
{
    public float TimeScale;
    public float SustainTime;
}
