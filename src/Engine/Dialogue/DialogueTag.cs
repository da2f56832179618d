namespace Engine.Dialogue;

/// <summary>A sign that writers of dialogues use for a longer piece of markup. It holds while its object is active.</summary>
public sealed partial class DialogueTag : Component
{
    public string Begin { get; set; } = "";

    public string BeginMarkup { get; set; } = "";

    public string End { get; set; } = "";

    public string EndMarkup { get; set; } = "";

    /// <summary>Replaces the signs of all active tags.</summary>
    public static string Apply(string text)
    {
        foreach (var tag in Scenes.FindComponents<DialogueTag>())
        {
            if (tag.Begin.Length > 0) text = text.Replace(tag.Begin, tag.BeginMarkup);
            if (tag.End.Length > 0 && tag.EndMarkup.Length > 0) text = text.Replace(tag.End, tag.EndMarkup);
        }
        return text;
    }
}
