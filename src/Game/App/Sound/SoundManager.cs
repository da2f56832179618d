namespace Game;

/// <summary>Mixer levels, pooled sounds and interface sounds.</summary>
public sealed partial class SoundManager : GlobalManager<SoundManagerSetting>;
