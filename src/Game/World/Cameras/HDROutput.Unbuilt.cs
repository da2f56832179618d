namespace Game;

/// <summary>The effects over a camera's picture.</summary>
public partial class HDROutput : Component
{
    public void RadialBlurEffect(float duration, float startStrength, float endStrength, int blurType) => Unbuilt.Tell();

    /// <summary>Colours the picture by another table until <see cref="StopColorGradingTemporaryChange"/>.</summary>
    public void StartColorGradingTemporaryChange(float fadeDuration, Texture? temporaryLut) => Unbuilt.Tell();

    public void StopColorGradingTemporaryChange(float fadeDuration) => Unbuilt.Tell();

    /// <summary>Changes the colours of the picture; none leaves them as they are.</summary>
    public Texture? ColorGradingLUT;

    /// <summary>Brightens the whole picture; 1 leaves it as it is.</summary>
    public float ExposureRatio = 1;
}
