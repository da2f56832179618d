/*
 * Gives the tuning values an array of supported languages, at first English alone.
 */
namespace Game;

public sealed partial class DataManagerSetting
{
    public DeviceLanguage[] supportLanguage = [DeviceLanguage.English];
}
