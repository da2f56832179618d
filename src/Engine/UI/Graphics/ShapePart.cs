namespace Engine.UI;

/// <summary>Indices of a <see cref="Shape"/> from here on share a texture.</summary>
internal readonly record struct ShapePart(Texture? Texture, int FirstIndex);
