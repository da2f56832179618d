/*
 * Shows the style ladder group by group, with the player's points, the next title and a button to
 * take the next step. OnOpenComplete reads level and points first, then builds the tabs, the slots
 * of the open group and the points display, which all depend on them. The tabs report a change
 * through OnTabChange, and the arrow buttons work by switching tabs. Taking a step asks the
 * server, reads the new level from the player's record and then renews slots, tabs and points.
 */
using System.Globalization;
using System.Numerics;
using DB;
using DB.game;
using Engine.UI;
using TBL.Costume;
using UIExtension;

namespace Game;

/// <summary>The ladder of styles: each step that the points reach is worth a title, and often something to wear.</summary>
public sealed partial class UIDictionaryCostumeScene : UIScene
{
    private const int NextTitle = 2010030, Highest = 2010090;

    [Authored] private Transform _tabs = null!;
    [Authored] private UIDictionaryCostumeSlot[] _styleSlots = [];

    /// <summary>Each joins a step with the following one.</summary>
    [Authored] private Rect[] _styleSlotLines = [];
    [Authored] private TextGraphic _currentStylePointText = null!;
    [Authored] private TextGraphic _nextStylePointText = null!;
    [Authored] private TextGraphic _nextStyleTitleText = null!;
    [Authored] private Image _stylePointGauge = null!;
    [Authored] private Button _upgradeButton = null!;
    [Authored] private Button _allBuffButton = null!;
    [Authored] private Button _movePrevGroupButton = null!;
    [Authored] private Button _moveNextGroupButton = null!;
    [Authored] private UIDictionaryCostumeAllBuffPopup _allBuffPopup = null!;
    [Authored] private UIDictionaryCostumeRewardPopup _rewardPopup = null!;

    private readonly List<UIDictionaryCostumeTab> _tabList = [];
    private int _styleGroupCount;
    /// <summary>
    /// Groups are counted from 1, so the tab of group n is looked for at index n - 1 of _tabList.
    /// </summary>
    private int _currentStyleGroup = 1;
    private int _currentStyleLevel;
    private int _currentStylePoint;

    private static PCTables Player => RecordHost.Player;

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        Header?.SetSceneBackEvent(OnEvent_BackButton);
    }

    public void OnEvent_BackButton()
    {
        // Closes one layer at a time: a popup that is open takes the back event, and the scene
        // closes when neither is.
        if (_allBuffPopup.Owner.Active) _allBuffPopup.OnClose();
        else if (_rewardPopup.Owner.Active) _rewardPopup.OnClose();
        else Global.UIManager.CloseScene(false, true);
    }

    /// <summary>Tells all about a step.</summary>
    public void ShowGift(StyleLevelInfo step) => _rewardPopup.SetData(step, _currentStylePoint);

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        _allBuffPopup.OnClose();
        _rewardPopup.OnClose();
        // The level is read at the click, so the popup includes a step taken since the scene was
        // opened.
        _allBuffButton.OnClick.Set(() => _allBuffPopup.SetData(_currentStyleLevel));
        _movePrevGroupButton.OnClick.Set(() => MoveGroup(-1));
        _moveNextGroupButton.OnClick.Set(() => MoveGroup(1));
        _upgradeButton.OnClick.Set(OnClickUpgrade);
        SetStyleInfo();
        SetTabs();
        ShowGroup();
        SetStylePointInfo();
    }

    /// <summary>Begins where a step can be taken, or else with the last one taken.</summary>
    private void SetStyleInfo()
    {
        // The appended 1 gives Max a value even for an empty table and keeps the number of groups
        // at 1 or more, which the Clamp in GroupOf needs.
        _styleGroupCount = StyleLevelInfo.Array_.Select(static step => (int)step.StyleGroup).Append(1).Max();
        (_currentStyleLevel, _currentStylePoint) = (Player.costume_style.style_level, Player.costume_style.style_exp);
        // If the step after level 4 needs 500 points, a player with 520 begins in that step's
        // group, and one with 480 in the group of level 4.
        _currentStyleGroup = StyleRules.After(_currentStyleLevel) is { } next && _currentStylePoint >= next.MinExp ? next.StyleGroup : GroupOf(_currentStyleLevel);
    }

    /// <summary>
    /// A level without an entry falls back to group 1, and the result is kept within the known
    /// groups.
    /// </summary>
    private int GroupOf(int level) => Math.Clamp((int)(StyleLevelInfo.Map_.GetValueOrDefault((short)level)?.StyleGroup ?? 1), 1, _styleGroupCount);

    private void SetTabs()
    {
        _tabList.Clear();
        using var tabs = new PooledRows<UIDictionaryCostumeTab>(_tabs);
        for (var group = 1; group <= _styleGroupCount; group++)
        {
            // The first step found in the table stands for its group; a number without steps gets
            // no tab.
            if (Array.Find(StyleLevelInfo.Array_, step => step.StyleGroup == group) is not { } first) continue;
            var tab = tabs.Next();
            tab.SetData(first, _currentStyleGroup, _currentStyleLevel, _currentStylePoint, OnTabChange);
            _tabList.Add(tab);
        }
    }

    private void OnTabChange(int styleGroup_)
    {
        // A report for the group already open changes nothing and is dropped.
        if (styleGroup_ == _currentStyleGroup) return;
        _currentStyleGroup = styleGroup_;
        ShowGroup();
    }

    /// <summary>
    /// Does not change the group itself but switches the tab, leaving the rest to OnTabChange. From
    /// group 2, a move by 1 takes index 2, the tab of group 3. An index outside the list gives null
    /// and nothing happens.
    /// </summary>
    private void MoveGroup(int by) => _tabList.ElementAtOrDefault(_currentStyleGroup - 1 + by).Live()?.SetToggle();

    private void ShowGroup()
    {
        SetStyleSlots();
        // Needs one line fewer than there are slots; both limits are tested, so a shorter array of
        // either kind ends the loop early.
        for (var i = 0; i < _styleSlotLines.Length && i + 1 < _styleSlots.Length; i++) Join(_styleSlotLines[i], _styleSlots[i].Rect, _styleSlots[i + 1].Rect);
        _movePrevGroupButton.Show(_currentStyleGroup > 1);
        _moveNextGroupButton.Show(_currentStyleGroup < _styleGroupCount);
    }

    /// <summary>A group of fewer steps leaves the last places as they were.</summary>
    private void SetStyleSlots()
    {
        // Slots are filled in table order, and steps beyond the last slot are left out.
        var place = 0;
        foreach (var step in StyleLevelInfo.Array_)
            if (step.StyleGroup == _currentStyleGroup && place < _styleSlots.Length)
                _styleSlots[place++].SetData(step, _currentStyleLevel, _currentStylePoint, ShowGift);
    }

    /// <summary>Lays a line from the edge of one place to that of the other.</summary>
    private static void Join(Rect line, Rect from, Rect to)
    {
        // For places 100 wide at x 0 and x 300 on one height, the line is centred at 150, lies
        // flat and is 300 - 100 = 200 wide. Half of each width is taken off so that the line stops
        // at the edges; places that overlap give a width of 0.
        var way = to.AnchoredPosition - from.AnchoredPosition;
        line.AnchoredPosition = from.AnchoredPosition + way * 0.5f;
        line.LocalEulerAngles = line.LocalEulerAngles with { Z = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)) };
        line.SetWidth(MathF.Max(0, way.Length() - (from.Width + to.Width) * 0.5f));
    }

    private void SetStylePointInfo()
    {
        var next = StyleRules.After(_currentStyleLevel);
        _upgradeButton.Show(next is not null);
        // After the last step the current one is shown instead, so the gauge still has a target.
        // If neither is in the table, the texts stay as they are.
        if ((next ?? StyleLevelInfo.Map_.GetValueOrDefault((short)_currentStyleLevel)) is not { } shown) return;
        var suffices = _currentStylePoint >= shown.MinExp;
        // The button can be pressed once the points reach the next step, and is hidden when there
        // is none.
        _upgradeButton.Interactable = suffices;
        _currentStylePointText.Text = _currentStylePoint.ToString("n0", CultureInfo.InvariantCulture);
        _currentStylePointText.Color = suffices ? Palette.Good : Palette.Text;
        _nextStylePointText.Text = shown.MinExp.ToString("n0", CultureInfo.InvariantCulture);
        _stylePointGauge.FillAmount = shown.MinExp > 0 ? (float)_currentStylePoint / shown.MinExp : 1;
        // The last step has a text of its own. A next step without a title leaves the earlier text
        // standing.
        if (next is null) _nextStyleTitleText.SetText(Highest);
        else if (StyleRules.TitleOf(next) is { } title) _nextStyleTitleText.Text = TextExtension.GetMessageText(NextTitle, TextExtension.GetText(title.Title));
    }

    private void OnClickUpgrade()
    {
        // The step is looked up again at the click, and the request goes out just when the player
        // can take the reward that belongs to it.
        if (StyleRules.After(_currentStyleLevel) is { } next && Player.CanReceiveReward(next.RewardID)) RequestStyleUpgradeReward(next.StyleLevel).LeaveRunning();
    }

    private async Task RequestStyleUpgradeReward(short nextStyleLevel)
    {
        await Requests.Ask(server => server.StyleUpgradeReward(nextStyleLevel), _ =>
        {
            // Taken from the player's record, not from the level asked for, and set first because
            // everything below reads it.
            _currentStyleLevel = Player.costume_style.style_level;
            // Within the open group, filling the slots again is enough. If the new level belongs
            // to another group, its tab is switched instead, and OnTabChange then shows that
            // group.
            if (GroupOf(_currentStyleLevel) is var group && group == _currentStyleGroup) SetStyleSlots();
            else _tabList.ElementAtOrDefault(group - 1).Live()?.SetToggle();
            // Another step may be within reach or none may be left, so the tabs get the new level
            // for their marks as well.
            foreach (var tab in _tabList) tab.SetNotiObj(_currentStyleLevel, _currentStylePoint);
            SetStylePointInfo();
            Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.StyleUpgradeUdate);
        });
    }
}
