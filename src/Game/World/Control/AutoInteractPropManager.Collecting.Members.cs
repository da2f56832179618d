namespace Game;

public sealed partial class AutoInteractPropManager
{
    /// <summary>The character goes from thing to thing by itself.</summary>
    public bool isAutoCollect => false;

    public void FindAndMoveToProp() => Unbuilt.Tell();
}
