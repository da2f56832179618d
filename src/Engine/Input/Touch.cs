using System.Numerics;

namespace Engine;

/// <summary>A finger on the picture, or the left mouse button that stands for one.</summary>
/// <param name="Position">Pixels from the bottom left.</param>
/// <param name="Delta">Movement since the last frame.</param>
public readonly record struct Touch(int Finger, Vector2 Position, Vector2 Delta, TouchPhase Phase);
