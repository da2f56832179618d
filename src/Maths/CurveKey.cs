namespace Maths;

/// <summary>A point of a <see cref="Curve"/> and the slopes, in value per time, with which the curve arrives and leaves.</summary>
public readonly record struct CurveKey(float Time, float Value, float SlopeIn, float SlopeOut);
