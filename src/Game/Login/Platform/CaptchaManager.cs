namespace Game;

/// <summary>Proves that a person plays.</summary>
public sealed partial class CaptchaManager : GlobalManager<CaptchaManagerSetting>;
