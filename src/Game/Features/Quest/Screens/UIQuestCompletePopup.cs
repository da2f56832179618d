using System.Globalization;
using Engine.UI;
using OutGame;
using TBL.Quest;
using TBL.RewardTable;
using UIExtension;

namespace Game;

/// <summary>
/// What a quest or a mission has given, once the player has done all of it. Only when he accepts it do the gauge of experience, a new level
/// and the found things show.
/// </summary>
public sealed partial class UIQuestCompletePopup : UIPopup
{
    private const int QuestCompleted = 500001;

    /// <summary>The places of the currencies behind that of the experience.</summary>
    private static readonly eCostType[] s_places = [eCostType.Gold, eCostType.Cash, eCostType.BonusCash, eCostType.HonorPoint, eCostType.ShopMileage];

    [Authored] private TextGraphic? _textTitleType;
    [Authored] private TextGraphic? _textTitleName;
    [Authored] private QuestTaskLine[] _content = [];

    /// <summary>By the kind of quest.</summary>
    [Authored] private Color[] _clrQuestType = [];

    /// <summary>The experience, then a place for each currency that quests give.</summary>
    [Authored] private SceneObject[] _resourceTypeObj = [];
    [Authored] private TextGraphic[] _textResourceValue = [];
    [Authored] private Button _btnComplete = null!;
    [Authored] private Rect _trnBonusItemSlot = null!;

    private RewardInfo? _reward_info;
    private Action? _action;

    /// <summary>Prepares the window for a quest; it waits hidden for <see cref="Show"/>.</summary>
    public void Init(int questID_, RewardInfo out_reward_info_)
    {
        _reward_info = out_reward_info_;
        _UpdateUI(questID_);
        Owner.SetActive(false);
        IsActive = false;
    }

    /// <param name="action">Called once, when the window has closed.</param>
    public void Show(Action action)
    {
        _action = action;
        Owner.SetActive(true);
        IsActive = true;
    }

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        _btnComplete.OnClick.Set(_OnAccept);
    }

    public void OnEvent_BackButton() => _OnAccept();

    /// <summary>Whatever closes the window, the player has what it tells of.</summary>
    protected override void OnCloseComplete()
    {
        var reward = _reward_info;
        _reward_info = null;
        if (reward is not null && !Global.IsTransitionScene) Level.Instance.Live()?.GetGameMgr<BaseGameManager>().Live()?.TakeReward(reward);
        base.OnCloseComplete();
        var action = _action;
        _action = null;
        action?.Invoke();
    }

    private void _UpdateUI(int questID_)
    {
        _textTitleType.SetText(QuestCompleted);
        if (!QuestGroup.Map_.TryGetValue(questID_, out var quest)) return;
        ShowName(TextExtension.GetMessageText(quest.Title), quest.QuestType);
        var shown = 0;
        foreach (var id in quest.TaskID)
        {
            if (id == -1 || shown == _content.Length) break;
            if (QuestTask.Map_.TryGetValue(id, out var task) && task.IsQuestRequiresAutoMove())
                _content[shown++].Fill(TextExtension.GetMessageText(task.TaskDesc), task.ObjectiveQuantity);
        }
        for (; shown < _content.Length; shown++) _content[shown].Owner.SetActive(false);
        _SetReward(quest.RewardID);
    }

    private void ShowName(string name, eQuestType type)
    {
        if (_textTitleName == null) return;
        _textTitleName.Text = name;
        if ((int)type < _clrQuestType.Length) _textTitleName.Color = _clrQuestType[(int)type];
    }

    private void _SetReward(int rewardID_)
    {
        foreach (var place in _resourceTypeObj) place.SetActive(false);
        using var slots = new PooledRows<RewardItemSlot>(_trnBonusItemSlot);
        if (!FixedReward.Map_.TryGetValue(rewardID_, out var reward)) return;
        if (reward.EXP > 0) ShowResource(0, reward.EXP);
        foreach (var (type, value) in reward.CostType.Zip(reward.CostValue))
            if (Array.IndexOf(s_places, type) is >= 0 and var place) ShowResource(place + 1, value);
        foreach (var part in reward.Parts(DB.RecordHost.Player.class_type, RewardKind.Item, RewardKind.Title, RewardKind.ClassItem, RewardKind.Guardian))
            slots.Next().Show(part);
    }

    private void ShowResource(int place, long value)
    {
        if (place >= _resourceTypeObj.Length) return;
        _resourceTypeObj[place].SetActive(true);
        _textResourceValue[place].Text = value.ToString("n0", CultureInfo.InvariantCulture);
    }

    private void _OnAccept()
    {
        if (OpenState != EUIOpenState.Closed) OnClose(true);
    }
}
