using System.Numerics;
using MultiGame;

namespace Game;

public partial class BaseNetworkManager
{
    /// <summary>Tells the others which animation a character of this client has begun.</summary>
    /// <param name="radY">The heading in radians.</param>
    public void SendAnimState(Commander c, int stateHash, float normalizedTime, Vector3 position, float radY) =>
        MultiGameProxy?.AnimState(new AnimStateInfo(c.NetworkSceneId, stateHash, normalizedTime, position, radY));

    /// <summary>Uses the skill of the player's guardian. Why it may not be used now is no message.</summary>
    public async Task SendPlayerGuardianUseActive(Commander commander)
    {
        if (MultiGameProxy is not { } channel) return;
        try
        {
            var reply = await channel.GuardianUseActive();
            if (reply.ret__ != eSERVER_ERROR.SUCCESS) Log.Info($"The guardian's skill: {reply.ret__}");
        }
        catch (Exception error)
        {
            NetworkException.PacketExceptionCheck(error);
        }
    }
}
