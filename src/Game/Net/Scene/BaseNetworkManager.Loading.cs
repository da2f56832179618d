using MultiGame;

namespace Game;

public partial class BaseNetworkManager
{
    private static readonly TimeSpan s_channelDelay = TimeSpan.FromMilliseconds(100);

    public Task SendLoadingProgressComplete(float progress) => ImplSendLoadingProgressComplete(progress);

    /// <summary>
    /// Tells the channel that the scene stands, and fills the lists from its answer. Without them the player would stand in an empty
    /// world, so he is led out of it when that fails.
    /// </summary>
    /// <param name="progress">Below 1 there is nothing to tell yet.</param>
    public async Task ImplSendLoadingProgressComplete(float progress)
    {
        if (progress < 1) return;
        var isFilled = false;
        try
        {
            if (await WaitForChannel() is { } channel)
            {
                var reply = await channel.LoadingCompletedAsync(MultiGameClientCallbackPrx!);
                if (reply.ret__ == eSERVER_ERROR.ALREADY_SEND_LOADINGCOMPLETED) return;
                if (reply.ret__ == eSERVER_ERROR.SUCCESS)
                {
                    NetworkDevice.SetNow(reply.outNow);
                    SetPeers(reply.outNetworkObjects);
                    isFilled = true;
                    PrepareBattle(reply);
                }
            }
        }
        catch (Exception) when (MultiGameProxy is { Transceiver.IsConnected: false })
        {
            Log.Warning("The connection was lost on the way into the channel.");
        }
        catch (Exception error)
        {
            Log.Exception(error, "Entering the channel");
        }
        if (!isFilled) Exit(1001);
    }

    private async Task<ServerPrx?> WaitForChannel()
    {
        var start = Clock.RealTime;
        while (Clock.RealTime - start < Global.NetworkDevice.Setting.RepeatTimeout.TotalSeconds)
        {
            if (MultiGameProxy is { } channel) return channel;
            await Task.Delay(s_channelDelay);
        }
        return null;
    }

    private static void PrepareBattle(ServerPrx.TwowayResponseObject_LoadingCompletedAsync__ reply)
    {
        Log.Info($"ret__.outNetworkObjects:{reply.outNetworkObjects.Count}");
        if (Level.Instance.Live()?.GetGameMgr<BattleGameManager>().Live() is not { } battle) return;
        battle.InitNaviTransforms();
        battle.RoomOwnerNetworkID = reply.outOwnerNetworkSceneId;
        battle.VoiceChatGUID = reply.outGuidForVoiceChat;
    }
}
