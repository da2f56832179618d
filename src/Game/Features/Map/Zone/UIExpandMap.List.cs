/*
 * Turns the spawns and portals that SetMapInfo collects into rows beside the map, which can offer
 * a walk and, for monsters, marks and items. Rebuilds go through InitializeObjectList, which picks
 * the panel for the kind of area and fills the chosen tab; tab toggles, buttons in the rows, taps
 * on the map and the start or end of a walk lead there. Whether a row is followed or marked is
 * read from the walk manager and the minimap while it is built. So the minimap and the spawn lists
 * must be set up before the list.
 */
using System.Numerics;
using Engine.UI;
using LevelDesign;
using TBL.NPCTable;
using TBL.PropTable;
using UIExtension;
using static Game.AutoMoveManager;

namespace Game;

// The list beside the map.
public sealed partial class UIExpandMap
{
    /// <summary>
    /// These numbers index the tabs, pages and template rows alike, so the three authored arrays
    /// must keep this order.
    /// </summary>
    public const int PortalTab = 0, NpcTab = 1, MonsterTab = 2;

    private const int NoPortals = 410080, NoPeople = 410090, NoMonsters = 410100;

    /// <summary>A list that moves faster closes the items of a monster.</summary>
    private const float Scrolling = 0.1f;

    [Authored] private SceneObject FieldInfo = null!;
    [Authored] private Toggle[] FieldInfoTab = [];

    /// <summary>The page of each tab.</summary>
    [Authored] private SceneObject[] FieldInfoObject = [];

    /// <summary>The hidden first row of each page, of which the others are copies.</summary>
    [Authored] private UIExpandMapRow[] FieldInfoSlot = [];
    [Authored] private TextGraphic textListEmpty = null!;
    [Authored] private UIExpandMapDungeonInfo DungeonInfo = null!;
    [Authored] private UIDailyDungeonMapInfo dailyDungeonInfo = null!;

    [Authored] private Color playerNameTextColor = Color.White;
    [Authored] private Color npcNameTextColor = new(1, 1, 0);
    [Authored] private Color enemyNameTextColor = new(1, 0, 0);

    /// <summary>For monsters that do not attack first.</summary>
    [Authored] private Color enemyNameTextColor2 = new(0.8f, 0.8f, 0.8f);
    [Authored] private Color titleNameTextColor = new(0.74f, 0.27f, 0.09f);

    private static AutoMoveManager Walk => Global.AutoMoveManager;

    /// <summary>In a guild's land everybody finds the way alone.</summary>
    private bool OffersWalks => _worldType != eWorldType.Guild;

    /// <summary>Shows a tab of the panel that belongs to the area; −1 shows none.</summary>
    public void InitializeObjectList(int nTab)
    {
        // Remembered because walks and taps on the map rebuild the list without naming a tab.
        _currentTab = nTab;
        var isField = IsZone || _worldType is eWorldType.Guild or eWorldType.RVR;
        FieldInfo.Show(isField);
        DungeonInfo.Show(_worldType is eWorldType.Dungeon or eWorldType.Raid);
        dailyDungeonInfo.Set(_worldType == eWorldType.DailyDungeon);
        if (isField) ShowFieldTab(nTab);
        else if (DungeonInfo && DungeonInfo.Owner.ActiveSelf) DungeonInfo.Show(_worldType, _zoneId, _levelType, nTab);
        else if (dailyDungeonInfo && dailyDungeonInfo.Owner.ActiveSelf) dailyDungeonInfo.Set(true);
        // A rebuild of the monster tab leaves the item list open, so starting a walk there does
        // not close it.
        if (nTab != MonsterTab) ExpandMapObtainItemList.Live()?.Close();
    }

    /// <summary>Shows one of the pages and lights its tab.</summary>
    internal static void Choose(Toggle[] tabs, SceneObject[] pages, int chosen)
    {
        // A number outside the array, such as −1, matches no page and turns them all off.
        for (var i = 0; i < pages.Length; i++) pages[i].SetActive(i == chosen);
        // The handler of a tab calls InitializeObjectList, which comes back here, so lighting a
        // tab must not count as another choice.
        for (var i = 0; i < tabs.Length; i++) tabs[i].SetSilently(i == chosen);
    }

    private static Sprite? MapSprite(string? name) => name is null ? null : Global.UIManager.GetIconSpriteAtlas(Const.Atlas.Hud, name, pooling: true);

    /// <summary>
    /// Compares places with some tolerance, and only while a walk is going on; the target that an
    /// ended walk leaves behind does not count.
    /// </summary>
    private static bool IsOnTheWayTo(TargetType type, Vector3 place) =>
        Walk.IsAutoMove && Walk.AutoMoveTargetType == type && Walk.AutoMoveTargetPosition.Near(place);

    private void InitTabs()
    {
        foreach (var tabs in (Toggle[][])[FieldInfoTab, DungeonInfo.Live()?.DungeonTab ?? []])
            foreach (var (index, tab) in tabs.Index())
                tab.OnValueChanged.Set(isOn =>
                {
                    // The tab that goes dark reports a change too; reacting to it would show the
                    // page just left.
                    if (isOn) InitializeObjectList(index);
                });
        if (FieldInfoObject is [_, _, var monsters] && monsters.GetComponent<ScrollView>() is { } list)
            list.OnMoved.Set(_ =>
            {
                if (list.Velocity.Y >= Scrolling) ExpandMapObtainItemList.Live()?.Close();
            });
    }

    private void ShowFieldTab(int tab)
    {
        Choose(FieldInfoTab, FieldInfoObject, tab);
        // Only the chosen page is filled. Any other number, such as −1, lists nothing and gives no
        // excuse either.
        var (isEmpty, excuse) = tab switch
        {
            PortalTab => (ListPortals() == 0, NoPortals),
            NpcTab => (ListPeople() == 0, NoPeople),
            MonsterTab => (ListMonsters() == 0, NoMonsters),
            _ => (false, 0),
        };
        textListEmpty.Show(isEmpty);
        if (isEmpty) textListEmpty.SetText(excuse);
    }

    /// <summary>
    /// Starts at 1 to pass over the hidden template at 0. Callers hold the rows in a using, whose
    /// end puts away those left over from a longer list.
    /// </summary>
    private PooledRows<UIExpandMapRow> RowsOf(int tab) => new(FieldInfoSlot[tab].Transform.Parent!, FieldInfoSlot[tab], first: 1);

    private int ListPortals()
    {
        using var rows = RowsOf(PortalTab);
        foreach (var portal in _portalInfos)
        {
            // A portal that loads no scene, or whose destination has no name, gets no row.
            if (portal._operateLoadScene is not { } way || PlaceNames.Behind(way) is not { } title) continue;
            var (row, place) = (rows.Next(), portal._spawner._position);
            row.ShowName(title, playerNameTextColor, 0, titleNameTextColor);
            row.ShowIcons(MapSprite(Prop.Map_.GetValueOrDefault(portal._spawner._tblID)?.MapIconName), null);
            // A walk to a plain place has a position as its target, not a portal. For a portal the
            // zone behind it must match as well.
            var isFollowed = ZoneTravel.IsPlainPlace(way._zoneID, way._worldType)
                ? IsOnTheWayTo(TargetType.Position, place)
                : IsOnTheWayTo(TargetType.Portal, place) && Walk.TargetZoneID == way._zoneID;
            OfferWalk(row, isFollowed, () => SetOut(title, () => ZoneTravel.WalkToPortal(_zoneId, place, way._zoneID, way._worldType)));
        }
        // Skipped portals do not count, so an area with only nameless ones shows the excuse.
        return rows.Count;
    }

    /// <returns>How many people there are, listed or not.</returns>
    private int ListPeople()
    {
        using var rows = RowsOf(NpcTab);
        foreach (var spawn in _npcSpawner)
        {
            if (NPC.Map_.GetValueOrDefault(spawn._tblID) is not { Name: > 0, IsMinimapList: true } person) continue;
            var (row, name) = (rows.Next(), TextExtension.GetText(person.Name));
            row.ShowName(name, npcNameTextColor, person.Title, titleNameTextColor);
            row.ShowIcons(MapSprite(person.MapIconName), GetNPCQuestSprite(spawn._networkSceneID));
            OfferWalk(
                row, IsOnTheWayTo(TargetType.Npc, spawn._position) && Walk.AutoMoveTargetId == spawn._tblID,
                () => SetOut(name, () => Walk.SetAutoMove(TargetType.Npc, _zoneId, spawn._tblID, spawn._position, ZoneTravel.KeepDistance)));
        }
        return _npcSpawner.Count;
    }

    /// <returns>How many places monsters have, listed or not.</returns>
    private int ListMonsters()
    {
        var groups = Global.DataManager.LevelDesignData.GetSpawnGroupList(_worldType, _zoneId, _levelType);
        using var rows = RowsOf(MonsterTab);
        // One row stands for all spawns of a monster, however many places it has.
        foreach (var kind in _monsterSpawner.GroupBy(spawn => spawn._tblID))
        {
            if (!TBL.MonsterTable.Monster.Map_.TryGetValue(kind.Key, out var monster)) continue;
            var (row, name) = (rows.Next(), TextExtension.GetText(monster.Name));
            row.ShowName(name, monster.IsOffensive ? enemyNameTextColor : enemyNameTextColor2, monster.Title, titleNameTextColor);
            row.ShowIcons(Global.UIManager.GetIconSprite(monster.DisplayIconSprite_path, true), GetMonsterQuestSprite(kind.Key));
            // Each spawn takes the level of the group that contains it, and the row shows the
            // lowest and the highest. With groups of level 12, 0 and 15 in a zone of level 10, the
            // sorted levels are 10, 12, 15, and the row shows 10 to 15. A kind has at least one
            // spawn, so both ends exist.
            var levels = kind.Select(spawn => LevelOf(groups.Find(group => group._spawnObjectList!.Contains(spawn._networkSceneID)))).Order().ToArray();
            row.ShowLevels(levels[0], levels[^1]);
            // Any place of this kind counts as followed. The walk gets the callback itself instead
            // of going through SetOut.
            OfferWalk(
                row, Walk.AutoMoveTargetId == kind.Key && kind.Any(spawn => IsOnTheWayTo(TargetType.Monster, spawn._position)),
                () => Walk.SetAutoMoveToMonster(kind.Key, _zoneId, () => _MoveCallBack(name)));
            OfferMarks(row, kind.Key);
            OfferItems(row, kind.Key);
        }
        return _monsterSpawner.Count;
    }

    /// <summary>Groups without a level of their own have the zone's.</summary>
    private int LevelOf(LDSpawnGroup group) =>
        group._changeLevel > 0 ? group._changeLevel : TBL.WorldMap.Zone.Map_.GetValueOrDefault(_zoneId)?.MonsterLevel ?? 0;

    /// <summary>
    /// The button keeps the followed state from when its row was built, so a press must be followed
    /// by a rebuild.
    /// </summary>
    private void OfferWalk(UIExpandMapRow row, bool isFollowed, Action setOut) => row.Follow.Show(OffersWalks, isFollowed, () =>
    {
        if (isFollowed) Walk.StopAutoMove();
        else if (isMinimapFunction) setOut();
        else ZoneTravel.TellOfNoMap();
        // Setting out may have closed all screens through _MoveCallBack, and the map may be gone
        // by now.
        if (this) InitializeObjectList(_currentTab);
    });

    private void OfferMarks(UIExpandMapRow row, int monsterId)
    {
        var module = minimap.TargetMonsterModule;
        var isMarked = module.TargetMonsterType == MinimapTargetMonsterModule.TargetType.POSITION && module.CurTargetMonsterID == monsterId;
        row.Position.Show(OffersWalks, isMarked, () =>
        {
            if (isMarked) minimap.ClearTargetMonster();
            else minimap.SetPositionMonsters(monsterId, _monsterSpawner);
            // Rebuilds all rows, since marking one monster can take the mark from another.
            InitializeObjectList(MonsterTab);
        });
    }

    private void OfferItems(UIExpandMapRow row, int monsterId)
    {
        if (ExpandMapObtainItemList.Live() is not { } items) return;
        // Restores the highlight when the rows are rebuilt while the item list is open.
        row.SetSelected(items.CurMonsterID == monsterId);
        row.OfferItems(() =>
        {
            // Read at the time of the press, unlike the marks above, so no rebuild is needed; the
            // two callbacks switch the highlight.
            if (items.CurMonsterID == monsterId) items.Close();
            else items.Init(_worldType, _zoneId, monsterId, () => row.SetSelected(true), () => row.SetSelected(false));
        });
    }

    /// <summary>
    /// Borrows the sign from the person's icon on the minimap, found by scene id; without such an
    /// icon there is none.
    /// </summary>
    private Sprite? GetNPCQuestSprite(int npcSceneID) =>
        minimap.IconsOf(UIMinimap.IconType.NPC).Find(icon => icon.OwnerCommander.Live()?.NetworkSceneId == npcSceneID)?.QuestSprite;

    /// <summary>The sign of the first main or side quest that hunts a monster.</summary>
    private static Sprite? GetMonsterQuestSprite(int monsterID)
    {
        // The order of the quest widget decides: a side quest listed before a main one gives its
        // sign. Without the widget the list is empty.
        foreach (var entry in Global.UIManager.FindChildHUD<UIQuestQuickWidget>(eHUDName.QuestQuick)?.questList ?? [])
            if (entry is { IsAccepted: true, quest: { tbl_questTask.TargetType: eQuestTargetType.Monster, tbl_quest.QuestType: eQuestType.Main or eQuestType.Sub } quest }
                && quest.ObjectiveID.Contains(monsterID))
                return Global.UIManager.GetIconSpriteAtlas("AT_WorldMap", quest.tbl_quest.QuestType == eQuestType.Main ? "UIT_Quest_Main" : "UIT_-Quest_Sub", true);
        return null;
    }
}
