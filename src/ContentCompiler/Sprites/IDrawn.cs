using System.Numerics;

namespace ContentCompiler.Sprites;

/// <summary>Something that covers a part of a sprite.</summary>
internal interface IDrawn
{
    /// <param name="canvas">Colours that are multiplied by their opacity already.</param>
    /// <param name="density">Pixels for each unit of the sprite.</param>
    /// <param name="origin">What lies at the upper left corner.</param>
    void DrawOnto(Vector4[] canvas, int width, int height, float density, Vector2 origin);
}
