namespace Game;

/// <summary>The values that <see cref="SoundManager"/> is tuned with.</summary>
public sealed partial class SoundManagerSetting : ManagerSetting;
