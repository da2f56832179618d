using System.Collections;
using MultiGame;

namespace Game;

/// <summary>
/// Puts a scene in the place of the loaded one and tells the event bus how far that is. It also makes the characters that the server
/// announces.
/// </summary>
public sealed partial class SceneManager : GlobalManager<SceneManagerSetting>
{
    private int _transitions;
    private bool _isLoading;

    /// <summary>The scene that was asked for last.</summary>
    public string _onEnterLevelName { get; private set; } = "Outgame";

    public override void OnAppStart(ManagerSetting? managerSetting)
    {
        base.OnAppStart(managerSetting);
        CreateRootObject("SceneManager");
    }

    public override void OnAppEnd() => DestroyRootObject();

    /// <summary>Begins to change to a scene and returns at once.</summary>
    public void OnTransitionRoutine(string sceneName) => Global.StartRoutine(OnTransition(sceneName));

    /// <summary>Clears the world, then loads the scene. No name changes nothing.</summary>
    public IEnumerator OnTransition(string? sceneName)
    {
        if (string.IsNullOrEmpty(sceneName)) yield break;
        Global.IsTransitionScene = true;
        _onEnterLevelName = sceneName;
        Global.ObjectManager.AllDestroy();
        if (Global.Instance.OnlyIngameTestMode)
        {
            Global.IsTransitionScene = false;
            yield break;
        }
        _transitions++;
        if (_isLoading)
        {
            // A scene that is still being loaded comes first, or it would take this one's place afterwards.
            while (_isLoading) yield return null;
            Global.ObjectManager.AllDestroy();
        }
        yield return Global.StartRoutine(Load(sceneName));
        Global.IsTransitionScene = --_transitions > 0;
    }

    public void SceneLoadingProgressCallback(float progress) =>
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.LoadLevelProgress, progress);

    /// <summary>The character of a server object; none for what is no character.</summary>
    public Commander? CreateCharacterSync(NetCharacter peer)
    {
        var className = peer.type switch
        {
            eObjectType.MONSTER or eObjectType.SUMMON => "Monster",
            eObjectType.PLAYER => "Player",
            eObjectType.NPC => "NonPlayer",
            eObjectType.MERCENARY => "Mercenary",
            eObjectType.GUARDIAN_RUNNER => "GuardianRunner",
            _ => "",
        };
        if (className.Length == 0) Log.Error($"An object of type {peer.type} is no character.");
        return Global.ObjectManager.Create(className, new NetworkObjInfo(peer)).Live() as Commander;
    }

    private IEnumerator Load(string sceneName)
    {
        _isLoading = true;
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.LoadLevelStart);
        // The next place needs the room of what the last screens have shown, above all of a film.
        if (Global.UIManager.IsLoadingProgress()) yield return Assets.FreeUnused();
        Global.ResourceManager.OnLoadingProgressCallBack += SceneLoadingProgressCallback;
        yield return Global.StartRoutine(Global.ResourceManager.LoadSceneAsync(sceneName, false));
        Global.ResourceManager.OnLoadingProgressCallBack -= SceneLoadingProgressCallback;
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.LoadLevelComplete);
        _isLoading = false;
    }
}
