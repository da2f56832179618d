using System.Numerics;

namespace Engine.UI;

/// <summary>What the pointer does. Positions are pixels from the bottom left.</summary>
public sealed class PointerEvent
{
    public Vector2 Position { get; set; }

    /// <summary>Where the pointer went down last.</summary>
    public Vector2 PressPosition { get; set; }

    /// <summary>The way since the last frame.</summary>
    public Vector2 Delta { get; set; }

    /// <summary>How many canvas units the wheel scrolls; away from the player is positive.</summary>
    public Vector2 Scroll { get; set; }

    /// <summary>The camera of the canvas that was hit; null over overlays.</summary>
    public Camera? Camera { get; internal set; }

    /// <summary>The camera of the canvas that was pressed; null for overlays.</summary>
    public Camera? PressCamera { get; internal set; }

    /// <summary>The object under the pointer.</summary>
    public SceneObject? Entered { get; internal set; }

    /// <summary>The object that was under the pointer when it went down.</summary>
    public SceneObject? Pressed { get; internal set; }

    /// <summary>A handler may clear this, so that those after it do not take the release for a click.</summary>
    public bool MayClick { get; set; }

    public bool Dragging { get; internal set; }
}
