using Engine.UI;
using Maths;

namespace Engine.Dialogue;

/// <summary>Somebody who takes part in a dialogue: a name in its colour, a way of sounding, and a portrait on the stage.</summary>
public sealed partial class Speaker : Component
{
    private static readonly Color s_dimmed = new(0.5f, 0.5f, 0.5f);

    private bool _dimmed;

    /// <summary>As the player reads it; the object's name where it is empty.</summary>
    public string Title { get; set; } = "";

    public Color TitleColor { get; set; } = Color.White;

    public AudioClip? TypingSound { get; set; }

    /// <summary>Faces to choose from, by their sprites' names.</summary>
    public Sprite[] Portraits { get; set; } = [];

    /// <summary>Where the portrait is shown.</summary>
    public Image? Image { get; set; }

    /// <summary>Stands back while somebody else speaks.</summary>
    public bool Dimmed
    {
        get => _dimmed;
        set
        {
            _dimmed = value;
            if (Image != null) Image.Color = value ? s_dimmed : Color.White;
        }
    }

    /// <summary>Shows one of the portraits; an unknown name hides it.</summary>
    public void Show(string portrait)
    {
        if (Image == null) return;
        Image.Sprite = Array.Find(Portraits, sprite => sprite.Name == portrait);
        Image.Owner.SetActive(Image.Sprite != null);
    }
}
