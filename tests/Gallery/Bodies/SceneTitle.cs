/*
 * Keeps a line at the top middle of the screen up to date with the Scene of its Actor; it needs a
 * TextGraphic on its own object, and without an Actor the text stays unchanged.
 */
using System.Numerics;
using Engine;
using Engine.UI;

namespace Gallery.Bodies;

/// <summary>Says what the actors play.</summary>
internal sealed partial class SceneTitle : Component
{
    public Actor? Actor;

    private TextGraphic _text = null!;

    protected override void OnStarted()
    {
        _text = GetComponent<TextGraphic>()!;
        _text.Rect.SetAnchors(new Vector2(0.5f, 1), new Vector2(0.5f, 1));
        _text.Rect.AnchoredPosition = new Vector2(0, -40);
    }

    protected override void OnFrame()
    {
        if (Actor) _text.Text = $"Everybody {Actor.Scene}";
    }
}
