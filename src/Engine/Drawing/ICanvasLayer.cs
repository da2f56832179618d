using System.Numerics;

namespace Engine;

/// <summary>
/// What drawing asks of a canvas; see <see cref="DrawingSystem.Add(ICanvasLayer)"/>. Canvases without a camera lie above everything.
/// </summary>
public interface ICanvasLayer
{
    /// <summary>The camera that draws the canvas after its transparent things; null for an overlay.</summary>
    Camera? Camera { get; }

    /// <summary>Higher ones cover lower ones.</summary>
    int Order { get; }

    /// <summary>Takes the list's positions to the world, or to pixels from the bottom left for an overlay.</summary>
    Matrix4x4 Matrix { get; }

    DrawList List { get; }
}
