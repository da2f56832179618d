using MultiGame;

namespace Game;

/// <summary>A thing that strengthens whoever picks it up.</summary>
public partial class QXAbilityProp : QXProp, ITriggerListener
{
    public void OnTriggerEnter(Collider other)
    {
        if (OwnPlayer.IsBody(other)) GetProp();
    }

    /// <summary>Asks for it; the channel tells everybody who got it.</summary>
    public async void GetProp()
    {
        if (OwnPlayer.Current is not { } player || Level.Instance.GetNetworkMgr<BaseNetworkManager>()?.MultiGameProxy is not { } channel) return;
        try
        {
            await channel.RequestActionAsync(NetworkSceneId, eObjectActionType.PropInteract, player.Transform.Position);
        }
        catch (Exception error)
        {
            Log.Exception(error, this);
        }
    }
}
