using System.Numerics;

namespace ContentCompiler.Sprites;

/// <summary>Figures that are drawn for themselves and then laid over the rest: what they cut away is only of themselves.</summary>
internal sealed class FormPicture(IReadOnlyList<IDrawn> drawn, Vector2 at, float scale) : IDrawn
{
    public void DrawOnto(Vector4[] canvas, int width, int height, float density, Vector2 origin)
    {
        var own = new Vector4[canvas.Length];
        foreach (var figure in drawn) figure.DrawOnto(own, width, height, density * scale, (origin - at) / scale);
        for (var i = 0; i < canvas.Length; i++) canvas[i] = canvas[i] * (1 - own[i].W) + own[i];
    }
}
