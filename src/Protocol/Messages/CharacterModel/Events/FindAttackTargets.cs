namespace Shared.CharacterModel;

/// <summary>The targets of an attack are chosen.</summary>
[Wire(0x0FF52CF0)]
public partial class FindAttackTargets : AnimationEvent
{
    public string TriggerName;
    public int TriggerHash;
}
