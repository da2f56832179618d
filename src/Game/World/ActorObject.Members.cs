namespace Game;

/// <summary>The visible body of a character.</summary>
public partial class ActorObject : QXObject
{
    /// <summary>True while it changes its clothes.</summary>
    public bool IsChangeSkin;
}
