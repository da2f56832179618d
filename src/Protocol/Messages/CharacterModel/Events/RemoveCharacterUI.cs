namespace Shared.CharacterModel;

/// <summary>The character loses its health bar.</summary>
[Wire(0xF0938D3C)]
public partial class RemoveCharacterUI : AnimationEvent;
