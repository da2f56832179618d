using System.Drawing;

namespace Engine;

/// <summary>
/// Indices of a <see cref="DrawList"/> that share texture, material and clip rectangle (in the list's own units, y up: its Y is the
/// lower edge), or a renderer that is drawn at this place of the order: a mesh or particles between two graphics.
/// </summary>
public readonly record struct DrawCommand(
    int FirstIndex, int IndexCount, Texture? Texture = null, Material? Material = null, RectangleF? Clip = null, Renderer? Renderer = null);
