using System.Numerics;

namespace Engine;

/// <summary>What the renderer asks of a canvas; canvases without a camera lie above everything in their order.</summary>
public interface ICanvasLayer
{
    Camera? Camera { get; }

    int Order { get; }

    /// <summary>Takes the list's positions to the world, or to pixels from the bottom left for an overlay.</summary>
    Matrix4x4 Matrix { get; }

    DrawList List { get; }
}
