namespace Game;

/// <summary>The values that <see cref="DataManager"/> is tuned with.</summary>
public sealed partial class DataManagerSetting : ManagerSetting
{
    /// <summary>What the player may choose among.</summary>
    public List<DeviceLanguage> supportLanguage = [DeviceLanguage.English, DeviceLanguage.Korean];
}
