using TBL.GameModeTable;
using TBL.PathInfoTable;
using TBL.WorldMap;

namespace Game;

public sealed partial class Main
{
    private const int IntroZone = 99;

    /// <summary>Enters a world whose server is connected already: notes what the tables say of it and loads its scene.</summary>
    /// <param name="ingameID">The zone, guild zone, dungeon, area path or daily dungeon, by the kind of world.</param>
    /// <param name="levelType">The dungeon's difficulty, or the monsters' level in the challenge tower.</param>
    public void OnTransitionIngameBattleScene(eWorldType sceneType, int ingameID, int levelType, ChannelUid channelUid)
    {
        if (Note(sceneType, ingameID, levelType, channelUid) is not { } area) return;
        ShowLoadingWidget(sceneType);
        Load(area);
    }

    /// <summary>The rules of a world.</summary>
    public GameMode? FindGameModeTable(eWorldType sceneType, int ingameID) => WorldKinds.Of(sceneType).FindMode(ingameID);

    /// <summary>Notes the world that is entered, and gives its scene; ends the game when there is none.</summary>
    private AreaPath? Note(eWorldType world, int id, int levelType, ChannelUid channelUid)
    {
        var entrance = WorldKinds.Of(world).FindEntrance(id, levelType);
        if (entrance is { } known) Note(world, id, levelType, channelUid, known);
        // The last world has been left, and there is none to wait for.
        if (entrance is not { Area: not null }) ExceptionTransitionScene(1002, true);
        return entrance?.Area;
    }

    private static void Load(AreaPath area)
    {
        Global.UIManager.Destroy(false, keepsQuestions: Ingame.World.IsZone);
        Global.SceneManager.OnTransitionRoutine(area.ScenePath);
    }

    private void Note(eWorldType world, int id, int levelType, ChannelUid channelUid, WorldEntrance entrance)
    {
        Report(world, id);
        ShaderGlobals.Set("_FinalColorDarkeness", 0f);
        Ingame.ClearIngameSettingData();
        // Whoever goes to a party's room leaves his character behind, and a story with it.
        Ingame.SetStoryMode(false, 0);
        Ingame.TblAreaPath = entrance.Area;
        Ingame.WorldType = world;
        Ingame.DungeonBgm = entrance.Area?.BGM ?? "";
        Ingame.IngameID = id;
        Ingame.IngameLevelType = levelType;
        Ingame.IsPvp = entrance.IsPvp;
        Ingame.MonsterLevel = entrance.MonsterLevel;
        Ingame.ChannelUid = channelUid;
        Ingame.LastChangeZoneChannelTime = NetworkDevice.Now;
        Ingame.TblGameMode = FindGameModeTable(world, id);
        if (Ingame.TblGameMode is null) Log.Error($"World {world} {id} has no game mode.");
    }

    private static void Report(eWorldType world, int id)
    {
        if (world == eWorldType.Town) Global.AnalyticsManager.SetContentEnd();
        if (WorldKinds.Of(world).IsMeasured) Global.AnalyticsManager.SetContentStart(world, id);
        if (world == eWorldType.HuntingField && id == IntroZone)
            Global.AdjustManager.SendTrackEvent(AdjustManagerSetting.CUTSCENE_02_TOKEN);
        if (world == eWorldType.GuardianRun) Global.AdjustManager.SendTrackEvent(AdjustManagerSetting.CONTENTS_GUARDIAN_FESTIVAL_TOKEN);
    }
}
