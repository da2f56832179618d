namespace Game;

public sealed partial class AutoInteractPropManager
{
    /// <summary>The character collects one thing after the other.</summary>
    public bool IsAutoCollect => false;

    /// <summary>Uses what the character has walked to, or walks to the next when it is gone.</summary>
    public void InteractCollect() => Unbuilt.Tell();
}
