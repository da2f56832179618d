using DB.game;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>
/// One quest of the tracker: narrow, or wide enough to be read. In automatic mode the character pursues it by itself.
/// </summary>
public sealed partial class UIQuestQuickContainer : UIComponent
{
    /// <summary>Who fights farther away than this goes back to where the quest is.</summary>
    private const float FarFromQuest = 50;
    private const float SecondsToOpen = 0.1f;

    [Authored] private uTweenWidth _tweenWidth = null!;
    [Authored] private Button _btnTap = null!;
    [Authored] private Button? _btnQuestInfo;

    /// <summary>Shown while the character pursues the quest by itself.</summary>
    [Authored] private SceneObject? _onGoingObj;
    [Authored] private float _closeTweenWidth = 80;
    [Authored] private float _openTweenWidth = 260;

    private eOpenState _isOpenState;
    private UIQuestQuickWidget _owner = null!;
    private float _autoCloseTime;
    private float _autoCloseExpireTime = 5;

    /// <summary>The character pursues this quest by itself.</summary>
    public bool IsOnToggle { get; private set; }

    public QuestInfo? questInfo { get; private set; }

    /// <summary>Seconds after which an open entry closes; setting them begins to count anew.</summary>
    public float autoCloseExpireTime
    {
        get => _autoCloseExpireTime;
        set => (_autoCloseExpireTime, _autoCloseTime) = (value, 0);
    }

    private bool IsOpen => _isOpenState is eOpenState.Open or eOpenState.Opening;

    /// <summary>The entries that people offer stay open.</summary>
    private bool IsAccepted => questInfo is { IsAccepted: true };

    /// <summary>Shows a quest, narrow at first; what somebody offers can be read at once.</summary>
    public void Init(UIQuestQuickWidget owner, QuestInfo quest_info)
    {
        Close(isImmediate: true);
        (_owner, questInfo, oldTask) = (owner, quest_info, quest_info.taskIndex);
        OnChangeToggle(false);
        UpdateUI(isUpdate: false);
        if (!IsAccepted) Open(isImmediate: true);
    }

    /// <summary>Forgets its quest and hides.</summary>
    public void Clear()
    {
        if (IsOnToggle) OnChangeToggle(false);
        questInfo = null;
        Owner.SetActive(false);
    }

    public t_quest? GetQuestInfo() => questInfo?.quest;

    public Rect GetRectTransform() => Rect;

    public void Open(bool isImmediate) => Change(eOpenState.Opening, _closeTweenWidth, _openTweenWidth, isImmediate);

    public void Close(bool isImmediate) => Change(eOpenState.Closing, _openTweenWidth, _closeTweenWidth, isImmediate);

    /// <summary>Can be read for a while.</summary>
    public void Unfold()
    {
        autoCloseExpireTime = eConstValue.QUEST_USERINPUT_SIDEPOPUP_SUSTAIN_TIME.GetConstFloatValue();
        if (!IsOpen) Open(isImmediate: false);
    }

    public void CloseIfOpen()
    {
        if (IsOpen) Close(isImmediate: false);
    }

    /// <summary>Opens the entry, or does what the quest asks for next.</summary>
    public void OnTap()
    {
        if (_isOpenState == eOpenState.Close)
        {
            Unfold();
        }
        else if (_isOpenState == eOpenState.Open && questInfo is { } info && !IsSteering)
        {
            // A lesson that asked for this would keep shut what opens now.
            UIQuestQuickWidget.TellTutorial(eTutorialConditionType.SelectQuestSlot, 0);
            // Another press stops who has set out.
            Host.Current.Pointer.SettleClick();
            _owner.QuestAction(info);
        }
    }

    /// <summary>Switches this quest's automatic mode whatever the others do.</summary>
    public void OnToggle()
    {
        OnChangeToggle(!IsOnToggle);
        if (IsOnToggle && questInfo is { IsAccepted: true, tbl_questTask: { } task } && task.IsQuestRequiresAutoMove()) ShowThumbnail();
    }

    public void OnChangeToggle(bool isOn) => SetQuestAutoMode(isOn);

    public void SetQuestAutoMode(bool active)
    {
        IsOnToggle = active;
        _onGoingObj.Show(active);
    }

    /// <summary>Notes that the character is at the quest, without the sign that it is under way.</summary>
    internal void SetArrived() => IsOnToggle = true;

    public void OnClick_ShowQuestInfo()
    {
        if (questInfo is { } info) Global.UIManager.OpenUI<UIQuestViewerPopup>(false)?.SelectGroup(info);
    }

    /// <summary>Somebody comments on the task while the player is at it.</summary>
    public void ShowThumbnail()
    {
        if (questInfo?.tbl_questTask is { ThumbnailConversation: > 0 and var conversation })
            Global.UIManager.FindChildHUD<UIThumbnailConversationBox>(eHUDName.ThumbnailConversationBox).Live()?.Init(conversation, null);
    }

    /// <summary>The player has seen that the quest is new.</summary>
    public void RequestNewAlarmOff() => TellSeen().LeaveRunning();

    protected override void OnCreated()
    {
        _btnTap.OnClick.Add(OnTap);
        if (_btnQuestInfo) _btnQuestInfo.OnClick.Add(OnClick_ShowQuestInfo);
        _tweenWidth.Finished.Add(OnDirectionStateComplete2);
    }

    protected override void OnFrame()
    {
        if (questInfo is null || Global.IsTransitionScene || OwnPlayer.Current is not { } player) return;
        if (_isOpenState == eOpenState.Open && IsAccepted && (_autoCloseTime += Clock.Delta) >= _autoCloseExpireTime)
        {
            _autoCloseTime = 0;
            Close(isImmediate: false);
        }
        if (!IsOnToggle) return;
        ComeBack(player);
        if (IsSteering) _owner.AutoQuestModeOff();
    }

    private static bool IsSteering => Level.Instance.Live()?.GetGameMgr<BaseGameManager>().Live()?.PlayerController.Live() is { IsPressingMovingButtons: true };

    private async Task TellSeen()
    {
        if (GetQuestInfo() is not { } quest) return;
        await Requests.Ask(server => server.QuestGroupAlarmOff(quest.id), reply => quest.is_new = reply.out_t_quest.is_new, quiet: true);
        if (this && questInfo is { } info) _newQuestObj.Show(info.is_new);
    }

    /// <summary>The width has changed.</summary>
    private void OnDirectionStateComplete2() => _isOpenState = _isOpenState switch
    {
        eOpenState.Closing => eOpenState.Close,
        eOpenState.Opening => eOpenState.Open,
        var state => state,
    };

    private void Change(eOpenState state, float from, float to, bool isImmediate)
    {
        _isOpenState = state;
        (_tweenWidth.From, _tweenWidth.To, _tweenWidth.Duration) = (from, to, isImmediate ? 0 : SecondsToOpen);
        _tweenWidth.Rewind();
        _tweenWidth.Play();
    }

    /// <summary>A fight may lead astray.</summary>
    private void ComeBack(Player player)
    {
        if (!Global.GameManager.IngameSetting.IsAutoBattleMode() || questInfo is not { IsAccepted: true, tbl_questTask: { } task }
            || !Global.PathFinder.GetSpecialNodePosition(task.TargetPos, task.TargetZoneID, out _, out var place)) return;
        var way = (place - player.GetPosition()) with { Y = 0 };
        if (way.LengthSquared() > FarFromQuest * FarFromQuest) Global.AutoMoveManager.SetAutoMoveQuest(task.TaskID);
    }
}
