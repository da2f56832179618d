namespace Game;

public sealed partial class EnvironmentSettingManager
{
    // The names stand in the player's preferences.

    /// <summary>2 is the best of each.</summary>
    public enum GraphicsQuality
    {
        TextureQuality = 0,
        FrameRate = 1,
        EffectQuality = 2,
        Resolution = 3,
    }

    /// <summary>Prepared choices of graphics options.</summary>
    public enum GraphicsQualityAll
    {
        Performance = 0,
        Normal = 1,
        Quality = 2,
        Custom = 3,
    }

    /// <summary>What has a volume of its own.</summary>
    public enum Sound
    {
        Background = 0,
        Effect = 1,
        Ambient = 2,
    }

    public enum GamePlay
    {
        /// <summary>After how long without input the screen rests: 300, 600 or 900 seconds, or never.</summary>
        BatterySavingMode = 0,
        ZoneMoveUse = 1,
        OtherUserEffect = 2,
        OtherUserGuardian = 3,
        OtherUserName = 4,
        Shadow = 5,
        SkillIndicator = 6,
        CameraEffect = 7,
    }
}
