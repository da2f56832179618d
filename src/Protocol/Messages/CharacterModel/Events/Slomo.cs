namespace Shared.CharacterModel;

/// <summary>The animation slows down.</summary>
[Wire(0x1605D475)]
public partial class Slomo : AnimationEvent
{
    public float SlomoRatio;
}
