/*
 * Reads and writes alpha through one type switch each, so that fading code can treat graphics,
 * canvas groups, sprites, lights and renderers alike. Both switches name the same kinds under the
 * same condition, so an alpha that TryGet has read can be given back by Set; a new kind belongs in
 * both.
 */
using Engine.UI;

namespace Game;

/// <summary>The alpha of anything that can be seen.</summary>
internal static class Opacity
{
    /// <summary>False for components that show nothing.</summary>
    public static bool TryGet(Component shown, out float alpha)
    {
        (var isShown, alpha) = shown switch
        {
            Graphic graphic => (true, graphic.Color.A),
            CanvasGroup group => (true, group.Alpha),
            SpriteRenderer sprite => (true, sprite.Color.A),
            Light light => (true, light.Color.A),
            Renderer renderer when renderer.SharedMaterial => (true, renderer.Material!.Color.A),
            _ => (false, 0),
        };
        return isShown;
    }

    public static void Set(Component shown, float alpha)
    {
        // A component of no listed kind, or a renderer without a shared material, matches no case
        // and stays as it is.
        switch (shown)
        {
            case Graphic graphic: graphic.Color = graphic.Color.WithAlpha(alpha); break;
            case CanvasGroup group: group.Alpha = alpha; break;
            case SpriteRenderer sprite: sprite.Color = sprite.Color.WithAlpha(alpha); break;
            case Light light: light.Color = light.Color.WithAlpha(alpha); break;
            case Renderer renderer when renderer.SharedMaterial: renderer.Material!.Color = renderer.Material.Color.WithAlpha(alpha); break;
        }
    }
}
