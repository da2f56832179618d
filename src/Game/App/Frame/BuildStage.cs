namespace Game;

/// <summary>Who plays the build.</summary>
public enum BuildStage
{
    DEV = 0,
    ALPHA = 1,
    BETA = 2,
    REAL = 3,
}
