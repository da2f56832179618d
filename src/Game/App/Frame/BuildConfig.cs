namespace Game;

/// <summary>Whether the build helps its developers.</summary>
public enum BuildConfig
{
    DEBUG = 0,
    RELEASE = 1,
}
