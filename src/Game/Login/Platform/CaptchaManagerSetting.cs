namespace Game;

/// <summary>The values that <see cref="CaptchaManager"/> is tuned with.</summary>
public sealed partial class CaptchaManagerSetting : ManagerSetting;
