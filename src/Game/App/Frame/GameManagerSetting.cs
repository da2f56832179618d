namespace Game;

/// <summary>For whom the program was built, and the switches of those who develop it.</summary>
public sealed partial class GameManagerSetting : ManagerSetting
{
    public BuildStage buildStage;
    public BuildConfig buildConfig;
    public bool CollectBattleStatistics;
    public bool EnabledMotionBlur;
    public bool MonitoringAI;

    /// <summary>Nobody takes damage.</summary>
    public bool God;
    public bool SocialLogin;
    public bool UseAssetBundleForEditor;
    public bool UseTermsOfService;
    public AssetBundlePlatform AssetBundlePlatform;
    public bool AnalyticsLog = true;

    /// <summary>What a developer's button does to open the whole game.</summary>
    public Callbacks OnUnlockAllGameContents { get; } = new();
}
