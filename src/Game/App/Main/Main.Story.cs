using DB;

namespace Game;

public sealed partial class Main
{
    /// <summary>Enters a story dungeon inside the present scene; when the lobby refuses, nothing changes.</summary>
    public async Task StoryMode(int dungeonID)
    {
        using var indicator = new NetworkCommunicationWidgetHelper(true, null);
        if (await RequestMatchAsync(eWorldType.Dungeon, false, dungeonID, 0, false, 0) is null) return;
        Ingame.SetStoryMode(true, dungeonID);
        if (!await RebuildWorld(replayObjects: false)) return;
        ShowPhaseShift();
        Global.UIManager.MoveTopUI();
        Global.UIManager.GetHUD().Live()?.UpdateHUD();
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.StoryModeBegin);
        TellAutoMode();
        DungeonGameManager.SetAutoRepeatOn(false, false);
    }

    /// <summary>Goes back from the story dungeon to the zone around it; when that fails, the player stays in the story.</summary>
    public async Task LeaveStoryMode()
    {
        var session = Lobby;
        if (await JoinZone(RecordHost.Player.recent_play_zone.zone_id, 0, 0) is not { } channel)
        {
            StayOrGiveUp(session);
            return;
        }
        Ingame.ChannelUid = channel;
        EndStory();
        if (!await RebuildWorld(replayObjects: true)) return;
        ShowPhaseShift();
        Global.UIManager.GetHUD().Live()?.UpdateHUD();
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.StoryModeLeave);
        TellAutoMode();
    }

    /// <summary>The rules of the zone hold again.</summary>
    private void EndStory()
    {
        Ingame.SetStoryMode(false, 0);
        Ingame.TblGameMode = FindGameModeTable(Ingame.WorldType, Ingame.IngameID);
    }

    private static void ShowPhaseShift()
    {
        if (GameMgr?.CameraMan.Live()?.Camera.Live() is { } camera)
            Global.AssetBundleManager.LoadAssetByKey<SceneObject>("FX_PhaseShift01_ON")?.Copy(camera.Transform);
    }
}
