namespace Game;

/// <summary>The values that <see cref="ChatManager"/> is tuned with.</summary>
public sealed partial class ChatManagerSetting : ManagerSetting
{
    /// <summary>Whether lines can be translated; that also takes a service and a key to it.</summary>
    public bool useTranslate { get; set; } = true;

    /// <summary>Scheme and host of the service that translates.</summary>
    public string TranslateAddress { get; set; } = "";

    public string TranslateAuthKey { get; set; } = "";

    public int TranslateTimeoutSec { get; set; } = 10;
}
