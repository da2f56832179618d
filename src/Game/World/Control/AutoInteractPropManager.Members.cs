namespace Game;

public sealed partial class AutoInteractPropManager
{
    public void StopAutoCollect() => Unbuilt.Tell();

    /// <summary>The character has finished with a thing.</summary>
    public void OnInteractActionCallBack() => Unbuilt.Tell();
}
