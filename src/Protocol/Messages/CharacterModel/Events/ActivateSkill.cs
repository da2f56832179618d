namespace Shared.CharacterModel;

/// <summary>A skill hits what its collider touches.</summary>
[Wire(0x9619B2EF)]
public partial class ActivateSkill : AnimationEvent
{
    public string TriggerName;
    public int TriggerHash;
    public int AttackID;
    public Collider Collider;
}
