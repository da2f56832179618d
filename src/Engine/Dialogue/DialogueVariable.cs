namespace Engine.Dialogue;

/// <summary>A value that texts take in by its name: "{$name}".</summary>
[Authored]
public sealed partial class DialogueVariable
{
    public string Name = "";
    public string Value = "";
}
