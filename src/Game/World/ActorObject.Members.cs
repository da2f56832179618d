namespace Game;

/// <summary>The visible body of a character.</summary>
public partial class ActorObject : QXAVObject
{
    /// <summary>True while it changes its clothes.</summary>
    public bool IsChangeSkin;
}
