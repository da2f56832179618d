namespace Game;

/// <summary>Puts a copy of a HUD part here.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class InstantiateHUD : Component
{
    [Authored] private UIHUD? _assetHUD;

    protected override void OnCreated()
    {
        if (_assetHUD) _assetHUD.Copy(Transform);
    }
}
