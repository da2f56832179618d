using MultiGame;

namespace Game;

/// <summary>Tells the own character from everybody else who runs into things.</summary>
internal static class OwnPlayer
{
    public static Player? Current => Level.Instance.Live()?.CommanderMgr.Live()?.m_spPlayer.Live();

    /// <summary>Whether this collider stands for the whole own character.</summary>
    public static bool Is(Collider collider) => Current is { } player && collider.GetComponent<Commander>() == player;

    /// <summary>Whether this is the part of the own character that takes hits, or carries it.</summary>
    public static bool IsBody(Collider collider) =>
        Current is { } player && collider.GetComponentInChildren<BodyCollider>() is { } body && body.GetComponentInParent<Commander>() == player;

    /// <summary>Tells the channel what the own character does with an object; none when the channel could not answer.</summary>
    public static async Task<eSERVER_ERROR?> Act(QXObject target, eObjectActionType action)
    {
        if (Current is not { } player || Level.Instance.Live()?.GetNetworkMgr<BaseNetworkManager>()?.MultiGameProxy is not { } channel) return null;
        try
        {
            var code = (await channel.RequestActionAsync(target.NetworkSceneId, action, player.Transform.Position)).ret__;
            return channel.IsLost ? null : code;
        }
        catch (Exception error)
        {
            Log.Exception(error, target);
            return null;
        }
    }
}
