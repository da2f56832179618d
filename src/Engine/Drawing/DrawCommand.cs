using System.Drawing;

namespace Engine;

/// <summary>Indices of a <see cref="DrawList"/> that share texture, material and clip rectangle (pixels from the top left).</summary>
public readonly record struct DrawCommand(int FirstIndex, int IndexCount, Texture? Texture, Material? Material, RectangleF? Clip);
