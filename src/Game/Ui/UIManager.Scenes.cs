namespace Game;

public sealed partial class UIManager
{
    private readonly Stack<UISceneData> SceneDatas = new();
    private UIScene? _curScene;

    /// <summary>Opens a screen by its class and puts it on the history, where the same class may stand twice.</summary>
    /// <param name="statckDelete">Closes all screens below it instead of hiding the topmost.</param>
    /// <param name="UISceneOnOpenDelegate">Never called.</param>
    public UIWidget? OpenUIScene(string typeName, bool statckDelete = false, Action? UISceneOnOpenDelegate = null) =>
        CheckContents(typeName) && OpenUI(typeName, true) is UIScene scene ? Push(scene, statckDelete) : null;

    /// <summary>Opens a screen that is not in the history yet.</summary>
    /// <inheritdoc cref="OpenUIScene(string, bool, Action)"/>
    public T? OpenUIScene<T>(bool statckDelete = false, Action? UISceneOnOpenDelegate = null) where T : UIScene
    {
        if (!CheckContents(typeof(T).Name)) return null;
        if (HasUISceneHistory(typeof(T).Name))
        {
            Log.Info("//스택에 씬 UI가 존재함.");
            return null;
        }
        return OpenUI<T>(true) is { } scene ? (T?)Push(scene, statckDelete) : null;
    }

    public T? GetOrOpenUIScene<T>(bool stackDelete = false) where T : UIScene => GetCurScene() as T ?? OpenUIScene<T>(stackDelete);

    /// <summary>The topmost screen of the history.</summary>
    public UIScene? GetCurScene() => _curScene.Live();

    public bool HasUISceneHistory(string SceneName)
    {
        foreach (var data in SceneDatas)
            if (data.SceneWidget && data.SceneWidget.GetType().Name == SceneName) return true;
        return false;
    }

    public bool HasUISceneHistory<T>() where T : UIScene
    {
        foreach (var data in SceneDatas)
            if (data.SceneWidget && data.SceneWidget.GetType() == typeof(T)) return true;
        return false;
    }

    private UISceneData? GetUISceneData(UIScene uiScene)
    {
        foreach (var data in SceneDatas)
            if (ReferenceEquals(data.SceneWidget, uiScene)) return data;
        return null;
    }

    private UIScene? Push(UIScene scene, bool statckDelete)
    {
        if (scene.Layer != EUILayer.Scene)
        {
            CloseUI(scene, true);
            return null;
        }
        if (statckDelete) CloseAllUI(false);
        else if (SceneDatas.TryPeek(out var top)) _CloseScene(top.SceneWidget, false);
        else CloseWindows();
        if (SceneDatas.Count == 0)
        {
            if (!scene.IsAllowWorldMainCamera) ShowWorld(false);
            if (scene.HidesHud) hud?.ForceHide();
        }
        // It would lie over the page's title.
        UILevelUpWidget.Shown?.CloseNow();
        _curScene = scene;
        SceneDatas.Push(new UISceneData(scene));
        ContentsTutorialManager.StartTutoral(scene.GetType().Name, -1);
        Global.TutorialManager.CheckTutorialCondition(eTutorialConditionType.OpenContentsUI, 0, "");
        return scene;
    }
}
