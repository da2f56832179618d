namespace Shared.CharacterModel;

/// <summary>The character disappears for a while.</summary>
[Wire(0x4DC31FDD)]
public partial class SetHide : AnimationEvent
{
    public float SustainTime;
}
