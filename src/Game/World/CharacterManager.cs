namespace Game;

/// <summary>Makes the bodies of characters.</summary>
public sealed partial class CharacterManager : GlobalManager<CharacterManagerSetting>;
