namespace Game;

public sealed partial class AutoInteractPropManager
{
    /// <summary>The character collects one thing after the other.</summary>
    public bool IsAutoCollect => Unbuilt.Answer(false);

    /// <summary>Uses what the character has walked to, or walks to the next when it is gone.</summary>
    public void InteractCollect() => Unbuilt.Tell();

    public void StopAutoCollect() => Unbuilt.Tell();

    /// <summary>The character has finished with a thing.</summary>
    public void OnInteractActionCallBack() => Unbuilt.Tell();

    /// <summary>The character goes from thing to thing by itself.</summary>
    public bool isAutoCollect => Unbuilt.Answer(false);

    public void FindAndMoveToProp() => Unbuilt.Tell();
}
