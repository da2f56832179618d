namespace Shared.CharacterModel;

/// <summary>The place of the coming attack is chosen.</summary>
[Wire(0x4082E8E2)]
public partial class PreFindTargetPos : AnimationEvent;
