namespace Shared.CharacterModel;

/// <summary>Something explodes on the ground.</summary>
[Wire(0x4B305C6D)]
public partial class ActivateGroundExplosion : AnimationEvent
{
    public string TriggerName;
    public int TriggerHash;
}
