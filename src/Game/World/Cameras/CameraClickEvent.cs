using System.Numerics;

namespace Game;

/// <summary>Hears of a tap on the world, in pixels from the bottom left.</summary>
public delegate void CameraClickEvent(Vector2 pos);
