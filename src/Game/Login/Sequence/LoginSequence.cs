namespace Game;

/// <summary>The steps of the login; they are not run in the order of their numbers.</summary>
public enum LoginSequence
{
    None = -1,
    SDKLogin = 0,
    SplashScene = 1,
    ReadLoginMessageTable = 2,
    CheckCountryIP = 3,
    CheckVersion = 4,
    Terms = 5,
    CheckAssetBundleInfo = 6,
    CheckDownloadSize = 7,
    DownloadAssetBundle = 8,
    ReadTables = 9,
    LoginScene = 10,
    Permission = 11,
    ShowAuthUI = 12,
    SequenceCompleted = 13,
    Max = 14,
}
