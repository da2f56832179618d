namespace Shared.CharacterModel;

/// <summary>The attacker turns to its target.</summary>
[Wire(0xDABF5BE0)]
public partial class UpdateAttackDirection : AnimationEvent;
