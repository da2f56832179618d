/*
 * Builds the tabs of normal, hard and raid bosses and fills the rows of the chosen one. A toggle
 * leads to _SetTab, which makes the DictionaryData of its tab and hands over to
 * _RefreshScrollView; dungeon bosses go into two pooled groups in one scroll view, raid bosses
 * into a ListView. SetData must come first, since the rows need _book for their buttons.
 * BossDictionaryRewardUpdate redraws the rows in place, and _waiting keeps the list from jumping
 * as long as the same reward waits.
 */
using System.Numerics;
using Engine.UI;
using TBL.BossDictionary;
using MonsterRow = TBL.MonsterTable.Monster;
using static Game.DictionaryData;
using static Game.QXEventTriggerType;

namespace Game;

/// <summary>All bosses of a difficulty, or of the raids. It begins where a reward waits.</summary>
public sealed partial class UIDictionaryBossList : UIComponent
{
    /// <summary>Each has a tab, in this order.</summary>
    private static readonly Func<bool>[] s_news =
    [
        GameNotificationManager.ShowNormalBossDictionaryNotification, GameNotificationManager.ShowHardBossDictionaryNotification,
        GameNotificationManager.ShowRaidBossDictionaryNotification,
    ];

    [Authored] private QXToggle[] _toggleTabList = [];
    [Authored] private ScrollView _dungeonBossScrollView = null!;
    [Authored] private Transform _tfNormalBossRoot = null!;
    [Authored] private Transform _tfNormalEliteBossRoot = null!;

    /// <summary>Stands over the elites.</summary>
    [Authored] private SceneObject _eliteTitle = null!;
    [Authored] private ListView _raidBossScrollView = null!;

    private readonly List<DictionaryData> _bossDataList = [];
    private readonly List<(DictionaryData Data, UIDictionaryBossItem Row)> _dungeonBossSlotList = [];
    private BossTabType _tabType = BossTabType.None;
    private UIDictionaryBossScene? _book;

    /// <summary>To whose reward the list has moved.</summary>
    private DictionaryData? _waiting;

    public enum BossTabType
    {
        /// <summary>
        /// The values serve as indexes into _toggleTabList and s_news, and the first two are cast
        /// to BossDifficultyType, so their order must not be changed alone. None must stay last, as
        /// it ends the loop in OnCreated.
        /// </summary>
        NormalDungeonBoss = 0,
        HardDungeonBoss = 1,
        RaidBoss = 2,
        None = 3,
    }

    /// <summary>Shows the tab of last time, at first the one where a reward waits.</summary>
    public void SetData(UIDictionaryBossScene book)
    {
        _book = book;
        // With no reward anywhere FindIndex gives -1, and Max turns that into the first tab. The
        // forced toggle then fills the list through its handler and _SetTab.
        if (_tabType == BossTabType.None) _toggleTabList[Math.Max(0, Array.FindIndex(s_news, static waits => waits()))].SetForced(true);
        else _RefreshScrollView(isFromTop: false);
        ShowNews();
    }

    protected override void OnCreated()
    {
        for (var tab = BossTabType.NormalDungeonBoss; tab < BossTabType.None; tab++)
        {
            // A for loop has one variable for all its rounds; without the copy, each handler would
            // see None, the value after the loop.
            var chosen = tab;
            _toggleTabList[(int)tab].OnValueChanged.Set(isOn =>
            {
                if (isOn && chosen != _tabType) _SetTab(chosen);
            });
        }
        _toggleTabList[(int)BossTabType.RaidBoss].Show(RaidBoss.Array_.Length > 0);
        Listen(true);
    }

    protected override void OnDestroyed() => Listen(false);

    private void Listen(bool on) => Global.EventTriggerManager?.Hear(on, BossDictionaryRewardUpdate, OnRewardUpdate);

    private void OnRewardUpdate(object[] args)
    {
        if (_book == null || _tabType == BossTabType.None) return;
        _RefreshScrollView(isFromTop: false);
        ShowNews();
    }

    private void ShowNews()
    {
        for (var i = 0; i < s_news.Length; i++) _toggleTabList[i].SetNotify(s_news[i]());
    }

    private void _SetTab(BossTabType tab)
    {
        (_tabType, _waiting) = (tab, null);
        // The data are made anew, and _waiting was cleared with the tab: a reward still open on
        // the old tab would otherwise make IsNext refuse to move on this one.
        _bossDataList.Clear();
        if (tab == BossTabType.RaidBoss) _bossDataList.AddRange(RaidBoss.Array_.Select(static row => new DictionaryData { tblRaidBoss = row, difficultType = BossDifficultyType.Normal }));
        else _bossDataList.AddRange(DungeonBoss.Array_.Select(row => new DictionaryData { tblDungeonBoss = row, difficultType = (BossDifficultyType)tab }));
        // Who lives in the fields knows no other difficulty.
        _bossDataList.RemoveAll(static data => data.Steps.Count == 0);
        foreach (var data in _bossDataList) data.tblMonster = MonsterRow.Map_.GetValueOrDefault(data.monsterId);
        _dungeonBossScrollView.Show(tab != BossTabType.RaidBoss);
        _raidBossScrollView.Show(tab == BossTabType.RaidBoss);
        _RefreshScrollView(isFromTop: true);
    }

    private void _RefreshScrollView(bool isFromTop)
    {
        if (_tabType == BossTabType.RaidBoss)
        {
            _raidBossScrollView.Show<UIDictionaryBossItem>(_bossDataList.Count, (row, index) => row.SetData(_bossDataList[index], _book!), isFromTop);
            // IsNext stores the found boss in _waiting before MoveTo reads it.
            if (IsNext(_bossDataList.Find(static data => data.IsGetReward))) _raidBossScrollView.MoveTo(_bossDataList.IndexOf(_waiting!));
            return;
        }
        _dungeonBossSlotList.Clear();
        Fill(_tfNormalBossRoot, isElite: false);
        Fill(_tfNormalEliteBossRoot, isElite: true);
        _eliteTitle.Show(_dungeonBossSlotList.Exists(static slot => slot.Data.tblDungeonBoss!.isElite));
        if (isFromTop) _dungeonBossScrollView.Content.AnchoredPosition = Vector2.Zero;
        // Normal bosses were filled first, so they come before the elites here. Where none waits,
        // Find gives a default tuple, and its null Data makes IsNext false.
        var next = _dungeonBossSlotList.Find(static slot => slot.Data.IsGetReward);
        if (IsNext(next.Data)) ScrollTo(next.Row);
    }

    /// <summary>Whether to move on to a reward. As long as the last one waits, the list stays: the character may fight on behind the page, and each victory counts.</summary>
    private bool IsNext(DictionaryData? data)
    {
        if (_waiting is { IsGetReward: true }) return false;
        _waiting = data;
        return data is not null;
    }

    private void Fill(Transform list, bool isElite)
    {
        using var rows = new PooledRows<UIDictionaryBossItem>(list);
        foreach (var data in _bossDataList)
        {
            if (data.tblDungeonBoss!.isElite != isElite) continue;
            var row = rows.Next();
            row.SetData(data, _book!);
            _dungeonBossSlotList.Add((data, row));
        }
    }

    private void ScrollTo(UIDictionaryBossItem row)
    {
        // The rows were just filled, so the layout has to be brought up to date before positions
        // and heights are read.
        Canvas.UpdateAll();
        var (view, content) = (_dungeonBossScrollView.Viewport, _dungeonBossScrollView.Content);
        var way = -content.ToLocal(row.Transform.Position).Y - row.Rect.Max.Y;
        // With content 1000 high and a view of 400, the way ends between 0 and 600: 750 becomes
        // 600, and -20 becomes 0. Content lower than the view stays at 0.
        content.AnchoredPosition = new Vector2(0, Math.Clamp(way, 0, Math.Max(0, content.Height - view.Height)));
    }
}
