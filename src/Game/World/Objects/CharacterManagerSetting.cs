namespace Game;

/// <summary>The values that <see cref="CharacterManager"/> is tuned with.</summary>
public sealed partial class CharacterManagerSetting : ManagerSetting;
