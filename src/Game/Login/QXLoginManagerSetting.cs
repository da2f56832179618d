namespace Game;

/// <summary>The values that <see cref="QXLoginManager"/> is tuned with.</summary>
public sealed partial class QXLoginManagerSetting : ManagerSetting
{
    public bool showTerms;
    public bool showPermission;
    public bool checkCountryIP;
    public ConnectCountryType countryIP;

    /// <summary>The host that tells a player's country, and the account there; without them nobody is asked.</summary>
    public string countryServiceHost = "";
    public string countryServiceAccount = "";
    public string countryServiceKey = "";

    public eDeviceType deviceType => eDeviceType.Android;

    public LoginAuthType authType => LoginAuthType.SocialPlatforms;

    public enum ConnectCountryType
    {
        None = 0,
        TW = 1,
        OTHER = 2,
    }
}
