using Game;

namespace Gallery.Widgets;

/// <summary>Offers things to do and never minds what is done.</summary>
internal sealed class Passer : IInteract
{
    public int GetNetworkSceneID() => 0;

    public void OnInteract(int ID) { }
}
