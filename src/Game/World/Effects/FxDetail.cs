namespace Game;

/// <summary>A part of an effect that is made of many particles, and looks well with fewer where effects are to cost less.</summary>
public sealed partial class FxDetail : Component
{
    /// <summary>Shares of the particles at the middle and the lowest level of detail.</summary>
    [Authored] private float _middle = 0.6f;
    [Authored] private float _low = 0.3f;

    /// <param name="level">1 or 2.</param>
    public FxLODInfo At(int level) =>
        new(Transform, level) { isApplyLOD = true, particleCountRatio = level == FxRoot.Effect_LOD_Max ? _low : _middle };
}
