namespace Game;

public partial class HDROutput : Component
{
    /// <summary>Changes the colours of the picture; none leaves them as they are.</summary>
    public Texture? ColorGradingLUT;
}
