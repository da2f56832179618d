using System.Collections;
using MultiGame;

namespace Game;

/// <summary>
/// The root of a scene. It brings the managers of the world that the scene serves, opens the first screens and runs the game's start.
/// </summary>
public partial class Level : SingletonComponent<Level>
{
    private const string RankingUpdate = "UpdateRenewDayRanking";
    private const int CannotEnter = 1002;

    private BaseGameManager? _baseGameMgr;
    private BaseNetworkManager? _baseNetworkManager;
    private EffectManager? _effectManager;
    private QXCommanderManager? _commanderManager;

    [Authored] private bool _isInBattle = true;
    [Authored] private MinimapSetting _minimapSettingData = new();
    [Authored] private CutSceneAnchorSetting _cutSceneAnchorSetting = new();

    /// <summary>The class of the screen that the level begins with; none when empty.</summary>
    public string startUIScene = nameof(UIIngameScene);

    /// <summary>The class of the page over the world; none when empty.</summary>
    public string _HUD = "";

    /// <summary>False for a scene that is no part of the world, such as one of the login.</summary>
    public bool levelStart = true;

    /// <summary>The scene's own sound levels, or none.</summary>
    [Waiting("All levels share a mixer.")]
    public AudioMixer? levelAudioMixer;

    public EffectManager? EffectManager => _effectManager;

    /// <summary>The scene's characters.</summary>
    public QXCommanderManager? CommanderMgr => _commanderManager;

    /// <summary>
    /// Whether there is fighting in this scene. Bodies then know how to strike and leap; everywhere else they move as in town, and whoever may begin
    /// such a thing has to ask here: its end would never come.
    /// </summary>
    public bool IsInBattle => _isInBattle;

    public BaseGameManager? BaseGameMgr => _baseGameMgr;

    public BaseNetworkManager? BaseNetworkMgr => _baseNetworkManager;

    public MinimapSetting MinimapSettingData => _minimapSettingData;

    public CutSceneAnchorSetting CutSceneAnchorSetting => _cutSceneAnchorSetting;

    /// <summary>The scene's game manager, if it is of this kind.</summary>
    public T? GetGameMgr<T>() where T : BaseGameManager => _baseGameMgr.Live() as T;

    /// <summary>The scene's network manager, if it is of this kind.</summary>
    public T? GetNetworkMgr<T>() where T : BaseNetworkManager => _baseNetworkManager.Live() as T;

    /// <summary>Whether there is a channel to ask.</summary>
    public bool IsMultiProxySafe() => GetNetworkMgr<BaseNetworkManager>()?.MultiGameProxy is not null;

    protected override void OnCreated()
    {
        if (levelAudioMixer.Live() is { } mixer) Global.SoundManager?.CurrentAudioMixer = mixer;
        _instance = this;
        ApplyLevelActivateInfo();
        ApplyLevelMaterialInfo();
        ApplyPlayerCameraInfo();
    }

    protected override void OnStarted()
    {
        // Whoever opens a scene without the game sees the place alone.
        if (Global.Instance == null) return;
        Global.SoundManager?.UpdateAudioMixerInfos();
        StartRoutine(Begin());
    }

    protected override void OnDestroyed()
    {
        if (levelAudioMixer.Live() is not null && Global.SoundManager is { } sound) sound.CurrentAudioMixer = sound.defaultAudioMixer;
        _baseGameMgr.Live()?.OnLevelEnd();
        _baseGameMgr = null;
        if (Global.Instance) Global.OnLevelEnd();
        if (ReferenceEquals(_instance, this)) _instance = null;
        Global.GameManager?.RemoveUpdateAction(RankingUpdate);
    }

    private IEnumerator Begin()
    {
        if (levelStart) Global.OnLevelStart();
        InitializeManagers();
        OpenScreens();
        if (_baseGameMgr)
        {
            yield return _baseGameMgr.OnGameStart();
            if (!_baseGameMgr.LocalPlayer)
            {
                // Without his character nobody could ever leave this world.
                Main.Instance.Live()?.ExceptionTransitionScene(CannotEnter, true);
                yield break;
            }
            yield return _baseGameMgr.OnGameStartFinal();
        }
        ReadFootStepTexture();
        if (!Global.IsInGame) yield break;
        Global.GameManager.AddUpdateAction(RankingUpdate, RankManager.UpdateRenewDayRankingRedDot);
        yield return Global.QuestManager.PlayOpening();
        Global.TutorialManager.Initialize();
        Global.EventRewardManager.ShowEventNotiPopup();
    }

    private void OpenScreens()
    {
        if (_HUD.Length > 0)
        {
            if (Classes.Find(_HUD) is { } page) Global.UIManager.OpenHUD(page);
            else Log.Error($"There is no page {_HUD}.");
        }
        if (startUIScene.Length > 0) Global.UIManager.OpenUIScene(startUIScene);
    }
}
