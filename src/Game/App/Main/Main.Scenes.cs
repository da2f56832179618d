namespace Game;

public sealed partial class Main
{
    /// <summary>What is on its way counts as shown already.</summary>
    private static string CurrentScene => Global.IsTransitionScene ? Global.SceneManager._onEnterLevelName : Scenes.Active.Name;

    /// <summary>Changes to a scene of the way to the worlds and closes the connections that are not needed there.</summary>
    public void OnChangeScene(EUIScene nextScene)
    {
        CloseConnections(Scenes.Active.Name, nextScene);
        var current = CurrentScene;
        if (current.Trim().Equals(nextScene.ToString(), StringComparison.OrdinalIgnoreCase))
        {
            Log.Info($"_OnChangeScene curScene:{current} next:{nextScene}");
            return;
        }
        Global.UIManager.Destroy(false);
        if (nextScene == EUIScene.Download) Scenes.Load(nextScene.ToString());
        else Global.SceneManager.OnTransitionRoutine(nextScene.ToString());
    }

    /// <summary>Leaves the game for another scene, as a rule to choose another character.</summary>
    public void InGameLogout(EUIScene changeScene)
    {
        Global.TutorialManager.UnInitialize();
        Global.EventRewardManager.ResetRankingInfo();
        ShowLoadingWidget(eWorldType.NONE);
        // The connections to close depend on whether the player was in the game.
        OnChangeScene(changeScene);
        Global.IsInGame = false;
    }

    public void ShowLoadingWidget(eWorldType worldType) => Global.UIManager.OnLoadingProgress(true, worldType);

    private static void HideLoadingWidget() => Global.UIManager.OnLoadingProgress(false, eWorldType.NONE);

    private static void CloseConnections(string activeScene, EUIScene nextScene)
    {
        if (nextScene == EUIScene.CharacterSelect && Global.IsInGame && activeScene != nameof(EUIScene.AppVerifying))
        {
            Global.NetworkDevice.CloseChatGameServer();
            Global.NetworkDevice.ClosePartyServer();
            Global.NetworkDevice.CloseMultiServerSafe();
        }
        else if (nextScene == EUIScene.Login && activeScene == nameof(EUIScene.CharacterSelect))
        {
            Global.NetworkDevice.CloseOutGameServer();
        }
    }
}
