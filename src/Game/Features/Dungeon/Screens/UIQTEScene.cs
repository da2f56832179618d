/*
 * Runs the shared press during a boss fight. OnStartQTE sets the clock, the member list and the
 * camera; OnClick_Touch sends the own press, and OnSignaled marks whoever has pressed. OnEndQTE
 * starts the End routine, which shows the outcome, gives back the fighting mode, shows the reward
 * and closes the scene once the player is no longer down. OnOpenComplete switches automatic
 * fighting off, and OnDisabled undoes this however the scene closes. _isRunning guards presses,
 * the slider and the end.
 */
using System.Collections;
using Engine.Tweens;
using Engine.UI;
using MultiGame;
using UIExtension;

namespace Game;

/// <summary>The moment in which all who fight a boss have to press at once. It also shows whether one lies dead meanwhile.</summary>
public sealed partial class UIQTEScene : UIScene
{
    private const int HoldsOn = 63000004;
    private const float SecondsOfResult = 2, OnlyUntilTheEnd = 0.3f;

    [Authored] private UIQTEMember[] _memberInfo = [];
    [Authored] private Slider _remainTime_slider = null!;
    [Authored] private SceneObject _touchmode_object = null!;
    [Authored] private Button _touch_button = null!;
    [Authored] private Transform _touchMessageList = null!;
    [Authored] private SceneObject _successMessage = null!;
    [Authored] private SceneObject _failMessage = null!;
    [Authored] private float _radialblur_strength = 1.5f;

    private readonly List<QTEMemberInfo> _qteMemberInfo = [];
    private int _bossNetworkSceneId;
    private float _procTime;
    private float _duration;
    private bool _isRunning;

    /// <summary>How the player fought before; none once he does so again.</summary>
    private eAutoModeType? _autoModeBackup;

    /// <summary>Who takes part.</summary>
    public sealed class QTEMemberInfo
    {
        public int _networkSceneId;
        public string _characterName = "";
        public eCharacterClassType _classType;
        public bool _isSignaled;
        /// <summary>
        /// Taken from the list's count before the member is added, so the first gets 0. With more
        /// members than places the later ones have no place on screen, but their signals are still
        /// noted.
        /// </summary>
        public int _memberInfoIndex;
    }

    private static IngameSetting Ingame => Global.GameManager.IngameSetting;

    private static BaseGameManager? Game => Level.Instance.Live()?.GetGameMgr<BaseGameManager>();

    private static HDROutput? ScreenEffects => Game?.CameraMan?.HDROutput;

    public void OnStartQTE(int bossNetworkSceneId, DateTime endTime)
    {
        (_bossNetworkSceneId, _procTime, _isRunning) = (bossNetworkSceneId, 0, true);
        // The lower bound keeps the slider from dividing by zero or a negative time: an end that
        // passed 3 seconds ago gives 0.1, not -3.
        _duration = MathF.Max(0.1f, (float)(endTime - NetworkDevice.Now).TotalSeconds);
        SetMemberList();
        _remainTime_slider.SetSilently(0);
        _remainTime_slider.Show(true);
        _touchmode_object.Show(true);
        _touch_button.OnClick.Set(OnClick_Touch);
        _successMessage.Show(false);
        _failMessage.Show(false);
        LookAtBoss();
        Global.UIManager.FindChildHUD<UIReviveWidget>(eHUDName.Revive)?.SetActive(false);
        // Must follow the showing of the touch part and the setting of _isRunning: it reads the
        // latter, and hides the touch part again if the player is down.
        BeginReviving();
    }

    public void SetMemberList()
    {
        _qteMemberInfo.Clear();
        foreach (var peer in Level.Instance.Live()?.GetNetworkMgr<BaseNetworkManager>()?.Peers ?? [])
        {
            // Peers without a living character in the level are left out before an index is given,
            // so the places fill without gaps.
            if (peer is not NetPlayer player || Global.ObjectManager.FindByNID<Player>(player.networkSceneID).Live() is null) continue;
            _qteMemberInfo.Add(new QTEMemberInfo
            {
                _networkSceneId = player.networkSceneID,
                _characterName = player.name,
                _classType = (eCharacterClassType)player.tblID,
                _memberInfoIndex = _qteMemberInfo.Count,
            });
        }
        for (var i = 0; i < _memberInfo.Length; i++)
        {
            _memberInfo[i].Show(i < _qteMemberInfo.Count);
            if (i < _qteMemberInfo.Count) SetMember(_qteMemberInfo[i], false);
        }
    }

    public void SetMember(QTEMemberInfo member, bool isFailed)
    {
        // End passes isFailed for everyone, and the second condition spares those who have
        // signaled. An index beyond the places is passed over.
        if (_memberInfo.ElementAtOrDefault(member._memberInfoIndex) is { } place) place.Show(member._classType, member._isSignaled, isFailed && !member._isSignaled);
    }

    public void OnClick_Touch()
    {
        // The touch part is hidden with the first accepted press, so further clicks or key events
        // send nothing more. The own mark is not set here but in OnSignaled.
        if (!_isRunning || !_touchmode_object.ActiveSelf) return;
        _touchmode_object.Show(false);
        if (OwnPlayer.Current is not { } player) return;
        Global.UIManager.OnNetworkCommunicationProgress(true, true);
        try
        {
            Level.Instance.Live()?.GetNetworkMgr<BaseNetworkManager>()?.MultiGameProxy?.OnTouchSignalInQTE(_bossNetworkSceneId, player.NetworkSceneId);
        }
        catch (Exception error)
        {
            NetworkException.PacketExceptionCheck(error);
        }
        finally
        {
            // Taken back here so that the progress display does not stay up when sending throws.
            Global.UIManager.OnNetworkCommunicationProgress(false, true);
        }
    }

    public void OnSignaled(int networkSceneId)
    {
        if (_qteMemberInfo.Find(member => member._networkSceneId == networkSceneId) is not { } member) return;
        member._isSignaled = true;
        SetMember(member, false);
        if (_touchMessageList.ChildCount == 0) return;
        // The lines are used in turn: the first is moved to the end and rewritten. Lines A, B, C
        // become B, C, A, so the one used longest ago is overwritten next.
        var line = _touchMessageList.GetChild(0);
        line.SetAsLastSibling();
        line.GetComponentInChildren<TextGraphic>(includeInactive: true)!.Text = TextExtension.GetText(HoldsOn, member._characterName);
        line.Owner.SetActive(true);
        if (line.GetComponent<TweenAlpha>() is not { } fade) return;
        // A reused line may have faded already, so its fade starts from the beginning.
        fade.Rewind();
        fade.Play();
    }

    public void OnEndQTE(bool isSuccess)
    {
        // End clears _isRunning first, and so does OnDisabled, so a repeated or late call changes
        // nothing.
        if (_isRunning) StartRoutine(End(isSuccess));
    }

    public override void OnUpdate(float deltaTime)
    {
        // The event has its own time, however slowly the game runs.
        var passed = Clock.UnscaledDelta;
        // The slider fills from 0 to 1: 2.5 of 10 seconds give 0.25. It waits at 1 for OnEndQTE,
        // because running out of time ends nothing here.
        if (_isRunning) _remainTime_slider.SetSilently(MathF.Min((_procTime += passed) / _duration, 1));
        // Who was striking when it began lets go first, and means this.
        if (Input.WentDown(Key.Space) || Input.WentDown(Key.J) || Input.WentUp(Key.Space) || Input.WentUp(Key.J)) OnClick_Touch();
        UpdateReviving(passed);
    }

    /// <summary>Whoever was called away takes no part any more, and is not told when it ends.</summary>
    public override void RestoreFromForceHidden()
    {
        base.RestoreFromForceHidden();
        // OnDisabled stops the listening for revive states, and Leave needs the player to be able
        // to get up, so it is taken up again.
        BeginReviving();
        StartRoutine(Leave());
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        var mode = Ingame.AutoBattleMode;
        // Kept before the mode is set to None below, else there would be nothing to return to.
        _autoModeBackup = mode;
        if (mode is eAutoModeType.ManualSkill or eAutoModeType.AutoSkill)
        {
            OwnPlayer.Current?.Battle.ResetAutoSkillIndex();
            OwnPlayer.Current?.AiController.Live()?.SetAutoControl(eAutoModeType.None);
        }
        else if (mode is eAutoModeType.AutoMove or eAutoModeType.AutoQuest)
        {
            Global.AutoMoveManager.StopAutoMove();
        }
        Ingame.AutoBattleMode = eAutoModeType.None;
        foreach (var character in Own)
            if (character._peerInfo is { type: eObjectType.MERCENARY }) character.AiController.Live()?.SetAutoControl(eAutoModeType.None);
        Global.UIManager.FindChildHUD<IngameControlWidget>(eHUDName.Controller)?.ReleaseAllButtons();
        ScreenEffects?.KeepRadialBlur(_radialblur_strength);
    }

    /// <summary>Whatever closes the scene, everybody goes on as before.</summary>
    protected override void OnDisabled()
    {
        // When the game shuts down, Global may already be gone, and everything below reaches
        // through it.
        if (!Global.Instance) return;
        EndReviving();
        Game?.FollowCamera?.StopCutSceneMode();
        if (ScreenEffects is { } effects) effects.UseRadialBlur = false;
        _isRunning = false;
        // Must come before the last line, which hands Ingame.AutoBattleMode to the player's own
        // controller.
        RestoreAutoMode();
        foreach (var character in Own) character.AiController.Live()?.SetAutoControl(eAutoModeType.ManualSkill);
        OwnPlayer.Current?.AiController.Live()?.SetAutoControl(Ingame.AutoBattleMode);
    }

    /// <summary>The characters that this client drives beside the own one.</summary>
    private static IEnumerable<Commander> Own => (Level.Instance.Live()?.CommanderMgr.Live()?.GetCommanders() ?? [])
        .Where(static character => character && character.Stat.HasAuthority && !character.IsMyPlayerCommander());

    /// <summary>
    /// The outcome stands for two real seconds, unaffected by the game's time scale. The mode is
    /// given back before Leave, which may wait long for a fallen player.
    /// </summary>
    private IEnumerator End(bool isSuccess)
    {
        _isRunning = false;
        _successMessage.Show(isSuccess);
        _failMessage.Show(!isSuccess);
        _touchmode_object.Show(false);
        _remainTime_slider.Show(false);
        foreach (var member in _qteMemberInfo) SetMember(member, true);
        Game?.FollowCamera?.StopCutSceneMode();
        yield return Wait.RealSeconds(SecondsOfResult);
        RestoreAutoMode();
        ShowReward();
        yield return Leave();
    }

    /// <summary>Who lies there is helped up first: the page below does not know that he fell.</summary>
    private IEnumerator Leave()
    {
        while (OwnPlayer.Current is { Battle.CurrentReviveState: not eReviveState.eNone }) yield return null;
        // If another scene has come on top meanwhile, closing would hit that one.
        if (ReferenceEquals(Global.UIManager.GetCurScene(), this)) Global.UIManager.CloseScene(false, false);
    }

    private void RestoreAutoMode()
    {
        // The backup is used once. End and OnDisabled both call this, and the second call must not
        // overwrite a mode chosen in between.
        if (_autoModeBackup is { } mode) Ingame.AutoBattleMode = mode;
        _autoModeBackup = null;
    }

    private void ShowReward()
    {
        // The pattern needs a dungeon manager with at least one reward and takes only the first; a
        // null or empty list shows nothing.
        if (Ingame.WorldType != eWorldType.Dungeon || Game is not DungeonGameManager { _qteRewardList: [var reward, ..] }) return;
        Global.UIManager.FindChildHUD<UIPartsMsgGetStuff>(eHUDName.DungeonPartsMessage)
            ?.SetPartsDropItem(Global.ObjectManager.FindByNID<Commander>(_bossNetworkSceneId).Live()?.DisplayName ?? "", reward);
    }

    private void LookAtBoss()
    {
        if (Game?.FollowCamera is not { } camera || OwnPlayer.Current is not { } player) return;
        // If the boss can't be found, the camera turns to a point just ahead of the player.
        var boss = Global.ObjectManager.FindByNID<Commander>(_bossNetworkSceneId).Live()?.GetPosition() ?? player.GetPosition() + player.TF.Forward;
        camera.StartCutSceneMode(_duration, OnlyUntilTheEnd, camera.GetTargetAnchorPosition(0), boss, 10, 30, -15, 15, 5, 5);
    }
}
