/*
 * Fills the panel beside a dungeon's map, one tab at a time. Show switches the page and then fills
 * just that one: boss and drops from the tables, the party from the peers of the running level.
 * Boss rewards and party members go through pooled rows that live for one call. The drops go
 * through a list view that calls MakeDropRow for its rows, so _drops has to be set before the list
 * is initialised or recounted.
 */
using Engine.Text;
using Engine.UI;
using MultiGame;
using TBL.CostTable;
using TBL.DungeonTable;
using TBL.ExpTable;
using TBL.ItemTable;
using UIExtension;

namespace Game;

/// <summary>Beside the map of a dungeon or a raid: its boss and rewards, what its monsters leave, and who is in it.</summary>
public sealed partial class UIExpandMapDungeonInfo : Component
{
    private const int BossTab = 0, DropTab = 1, PartyTab = 2;
    private const string DropRow = "link_dropRewardItemSlotListItem";

    public Toggle[] DungeonTab = [];

    /// <summary>The page of each tab.</summary>
    [Authored] private SceneObject[] DungeonInfoObject = [];
    [Authored] private Image DungeonBossIcon = null!;
    [Authored] private TextGraphic DungeonBossName = null!;
    [Authored] private Rect DungeonRewardList = null!;
    [Authored] private UIItemRewardContainer DungeonRewardContainer = null!;
    [Authored] private ListView _dropRewardScrollView = null!;
    [Authored] private RewardItemSlotListItem _dropRewardItemSlotListItem = null!;

    /// <summary>Shown when the monsters leave nothing.</summary>
    [Authored] private SceneObject _emptyObj = null!;

    /// <summary>The hidden first row of the party, of which the others are copies.</summary>
    [Authored] private UIExpandMapRow DungeonPartySlot = null!;

    /// <summary>What belongs to the character's class comes first.</summary>
    private List<Item> _drops = [];

    /// <summary>
    /// 0 when the row template is gone; ShowDrops then stops before it divides by this.
    /// </summary>
    private int SlotsInARow => _dropRewardItemSlotListItem.Live()?.GetRewardItemSlotCount() ?? 0;

    public void Show(eWorldType worldType, int dungeonId, int levelType, int tab)
    {
        UIExpandMap.Choose(DungeonTab, DungeonInfoObject, tab);
        switch (tab)
        {
            case BossTab: ShowBoss(dungeonId, levelType); break;
            case DropTab: ShowDrops(worldType, dungeonId, levelType); break;
            case PartyTab: ShowParty(); break;
        }
    }

    private void ShowBoss(int dungeonId, int levelType)
    {
        // An unknown dungeon leaves the page with what it showed before.
        if (!DungeonInfo.Map_.TryGetValue(dungeonId, out var dungeon)) return;
        DungeonBossName.SetText(dungeon.BossName);
        DungeonBossIcon.Sprite = Global.UIManager.GetIconSprite(dungeon.BossImageName, true);
        var (items, costs, experience) = (new List<Item>(), new List<Cost>(), new List<Exp>());
        // A negative level type is read as 0. Just the first drop of the level counts; without one
        // the three lists stay empty and no cell is filled.
        if (DungeonLevels.Find(dungeonId, Math.Max(levelType, 0)) is { DropID: [var reward, ..] }) GameDataExtentions.AddItemReward(reward, items, costs, experience);
        using var cells = new PooledRows<UIItemRewardContainer>(DungeonRewardList, DungeonRewardContainer);
        foreach (var row in experience) cells.Next().Init(row);
        foreach (var row in costs) cells.Next().Init(row);
        foreach (var row in items) cells.Next().Init(row);
    }

    private void ShowDrops(eWorldType worldType, int dungeonId, int levelType)
    {
        var (normal, ofClass) = (new List<Item>(), new List<Item>());
        GameDataExtentions.GetDungeonDropReward(worldType == eWorldType.Dungeon, dungeonId, levelType, normal, ofClass);
        // MakeDropRow reads this list by index, so it is replaced before the list view is touched.
        _drops = [.. ofClass, .. normal];
        _emptyObj.Show(_drops.Count == 0);
        if (_dropRewardScrollView.Live() is not { } list || SlotsInARow == 0) return;
        // Rounds up, so that a part-filled last row is counted: 7 drops at 3 a row give (7 + 2) /
        // 3 = 3 rows.
        var rows = (_drops.Count + SlotsInARow - 1) / SlotsInARow;
        if (!list.IsInitialised)
        {
            list.Init(rows, MakeDropRow);
            return;
        }
        // The row maker was handed over by the first Init. The rows on view are refreshed as well,
        // because another dungeon may have the same number of rows with other items.
        list.SetCount(rows, resetPosition: true);
        list.RefreshShown();
    }

    private ListItem? MakeDropRow(ListView list, int index)
    {
        if (index < 0 || list.NewItem(DropRow) is not { } row || row.GetComponent<RewardItemSlotListItem>() is not { } slots) return null;
        for (var slot = 0; slot < SlotsInARow; slot++)
        {
            // With 3 slots a row, row 2 starts at drop 6. With 7 drops its slots 1 and 2 lie past
            // the end, get null and are emptied.
            if (_drops.ElementAtOrDefault(index * SlotsInARow + slot) is { } item) slots.SetRewardItemSlot(slot, new t_local_item(item.ID), 1);
            else slots.SetRewardItemSlot(slot, false);
        }
        return row;
    }

    private void ShowParty()
    {
        using var rows = new PooledRows<UIExpandMapRow>(DungeonPartySlot.Transform.Parent!, DungeonPartySlot, first: 1);
        // Without a level or a network manager the party is empty and no row is taken.
        foreach (var peer in Level.Instance.Live()?.BaseNetworkMgr.Live()?.Peers ?? [])
        {
            // Peers of other kinds than players take no row.
            if (peer is not NetPlayer { type: eObjectType.PLAYER } member) continue;
            var row = rows.Next();
            // A player's table ID is compared with the number of the class type; without a match
            // the row gets no icon.
            var icon = Array.Find(TBL.PlayerTable.Character.Array_, kind => (int)kind.ClassType == member.tblID)?.ClassBigIcon;
            row.ShowName(Markup.Plain(member.Name), Color.White, 0, Color.White);
            row.ShowIcons(icon is null ? null : Global.UIManager.GetIconSpriteAtlas(Const.Atlas.Hud, icon, pooling: true), null);
            row.ShowLevel(StringUtil.Format(Global.DataManager.LevelStringFormatWithArgument1(), member.level));
        }
    }
}
