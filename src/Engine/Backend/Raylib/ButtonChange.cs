using System.Numerics;

namespace Engine.Backend.Raylib;

/// <summary>A mouse button went down or up, with the pointer so many pixels from the top left.</summary>
internal readonly record struct ButtonChange(MouseButton Button, bool Down, Vector2 Position);
