/*
 * Reads and writes the colour of the first component on an object that has one, in component
 * order. Of and Set must keep the same cases, or a tween would read one component and change
 * another.
 */
using Engine.UI;
using Maths;

namespace Engine.Tweens;

/// <summary>The colour of whatever an object shows: a part of a canvas, a sprite, a light or a mesh's own material.</summary>
internal static class Tint
{
    public static Color Of(SceneObject shown)
    {
        foreach (var component in shown.Components)
            switch (component)
            {
                case Graphic graphic: return graphic.Color;
                case SpriteRenderer sprite: return sprite.Color;
                case Light light: return light.Color;
                // A renderer without a shared material is passed over and the search goes on.
                case Renderer renderer when renderer.SharedMaterial: return renderer.Material!.Color;
            }
        // With nothing to colour, a tween starts from white, and Set does nothing.
        return Color.White;
    }

    public static void Set(SceneObject shown, Color color)
    {
        foreach (var component in shown.Components)
            switch (component)
            {
                case Graphic graphic: graphic.Color = color; return;
                case SpriteRenderer sprite: sprite.Color = color; return;
                case Light light: light.Color = color; return;
                case Renderer renderer when renderer.SharedMaterial: renderer.Material!.Color = color; return;
            }
    }
}
