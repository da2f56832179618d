using MultiGame;

namespace Game;

public sealed partial class Main
{
    /// <summary>Moves to another channel of the zone without loading its scene again; false when that fails.</summary>
    public async Task<bool> RequestChangeZoneChannel(ChannelUid newChannel)
    {
        Global.AutoMoveManager.StopAutoMove();
        Ingame.LastChangeZoneChannelTime = NetworkDevice.Now;
        var session = Lobby;
        if (await JoinZone(Ingame.IngameID, 0, 0, newChannel, left: () => ShowLoadingWidget(Ingame.WorldType)) is not { } channel)
        {
            StayOrGiveUp(session);
            return false;
        }
        Ingame.ChannelUid = channel;
        var wasInStory = Ingame.IsStoryMode;
        if (wasInStory) EndStory();
        if (!await RebuildWorld(replayObjects: true)) return false;
        if (wasInStory) Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.StoryModeLeave);
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.ZoneChannelChangeComplete);
        Global.UIManager.MoveTopUI();
        Global.UIManager.GetHUD().Live()?.UpdateHUD();
        HideLoadingWidget();
        Global.UIManager.GetHUD().Live()?.GetChildHUD<UIZoneSignHUD>(eHUDName.ZoneSign).Live()?.Open();
        TellAutoMode();
        return true;
    }

    /// <summary>
    /// Fills the present scene anew from the channel that was just joined. False when the channel failed meanwhile: the screen then
    /// belongs to the message that says so.
    /// </summary>
    private async Task<bool> RebuildWorld(bool replayObjects)
    {
        try
        {
            Global.ObjectManager.AllDestroy();
            Level.Instance.DestroyNetworkMgr();
            Level.Instance.InitNetworkMgr();
            if (NetworkMgr is not { } network || GameMgr is not { } game) return false;
            network.SetMyPlayerInfo();
            game.CreatePlayerCommander();
            // Whoever lay there when a story ended stands here, and has nothing to answer any more.
            game.SetActiveIngameControl(true);
            Global.UIManager.hud.Live()?.SetActiveReviveWidget(false);
            await network.SendLoadingProgressComplete(1);
            if (IsInExceptionTransitionScene || !network) return false;
            if (replayObjects)
                foreach (var networkObject in (NetObject[])[.. network.NetworkObjects]) game.OnNetJoinPlayer(networkObject);
            Global.AutoMoveManager.RecoverAutoMoveOnSceneChange();
            return true;
        }
        catch (Exception error)
        {
            // Half a world is none to play in.
            Log.Exception(error, $"Filling {Scenes.Active.Name} anew");
            ExceptionTransitionScene(1001, true);
            return false;
        }
    }

    private static void TellAutoMode() => Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.PlayerAutoChanged, Ingame.AutoBattleMode);
}
