namespace Shared.CharacterModel;

/// <summary>An attack hits what its collider touches.</summary>
[Wire(0x80BCC232)]
public partial class ActivateAttack : AnimationEvent
{
    public string TriggerName;
    public int TriggerHash;
    public int AttackID;
    public Collider Collider;
}
