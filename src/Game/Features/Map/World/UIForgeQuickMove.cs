/*
 * Keeps a destination and turns a press of its button into an automatic walk, with a portal where
 * one is used. SetQuickMove must come first: it stores the destination and sets the name and the
 * lock. OnQuickMove then picks the dungeon, the monster or the zone, and each way ends in
 * ZoneTravel.SetOut, whose callbacks give the walk its target and close all screens.
 */
using System.Numerics;
using Engine.UI;
using MultiGame;
using TBL.DungeonTable;
using TBL.WorldMap;
using UIExtension;

namespace Game;

/// <summary>A button that sends the character to a place: to a zone, to where a monster lives in it, or to the entrance of a dungeon.</summary>
public sealed partial class UIForgeQuickMove : UIComponent
{
    private const int NoWay = 9000040;

    [Authored] private TextGraphic nameText = null!;
    [Authored] private SceneObject lockImage = null!;
    [Authored] private SceneObject arrowImage = null!;
    [Authored] private Button button = null!;

    private eWorldType _eWorldType = eWorldType.NONE;
    private int _zoneID;
    private short _levelType;
    private int _monsterID;

    /// <summary>May refuse every move; it tells the player why.</summary>
    public Func<bool>? checkQuickMove { get; set; }

    private static AutoMoveManager Walk => Global.AutoMoveManager;

    public void SetQuickMove(eWorldType type, int zoneID) => SetQuickMove(type, zoneID, 0, 0);

    /// <param name="zoneID">A zone, or a dungeon.</param>
    /// <param name="monsterID">Whom to walk to; 0 for nobody.</param>
    public void SetQuickMove(eWorldType type, int zoneID, short levelType, int monsterID)
    {
        (_eWorldType, _zoneID, _levelType, _monsterID) = (type, zoneID, levelType, monsterID);
        // The lookup applies to towns and hunting fields alike. If neither branch finds a row, the
        // name, lock and button stay as they were, although the stored destination has already
        // changed.
        if (type is eWorldType.Town or eWorldType.HuntingField && Zone.Map_.TryGetValue(zoneID, out var zone))
            Show(zone.Title, SharedProcess.IsOpenZone(DB.RecordHost.Player, zoneID));
        else if (type == eWorldType.Dungeon && DungeonInfo.Map_.TryGetValue(zoneID, out var dungeon))
        {
            // A dungeon is open by the conditions of its entry at this level type, not by the
            // state of a zone.
            var entry = new DungeonEntry();
            entry.Init(dungeon, levelType);
            Show(dungeon.Title, entry.IsAllCondition(levelType));
        }
    }

    public void OnQuickMove()
    {
        // Only an explicit false stops the move; without a delegate the comparison is with null
        // and the move goes on.
        if (checkQuickMove?.Invoke() == false) return;
        // The dungeon is tested first, so a monster ID given with a dungeon has no effect here.
        if (_eWorldType == eWorldType.Dungeon) GoToDungeon();
        else if (_monsterID > 0) GoToMonster();
        else if (_eWorldType is eWorldType.Town or eWorldType.HuntingField) GoToZone();
    }

    protected override void OnCreated() => button.OnClick.Set(OnQuickMove);

    private void Show(int title, bool isOpen)
    {
        nameText.SetText(title);
        lockImage.SetActive(!isOpen);
        arrowImage.SetActive(isOpen);
        button.Interactable = isOpen;
    }

    private void GoToZone()
    {
        ZoneTravel.SetOut(_zoneID, () => Leave(false), Leave);

        void Leave(bool byPortal)
        {
            // After a portal the character already stands in the zone that was the goal, so only a
            // walker needs a target.
            if (!byPortal) Walk.SetAutoMove(AutoMoveManager.TargetType.Portal, _zoneID, -1, ZoneTravel.ArrivalIn(_eWorldType, _zoneID), ZoneTravel.KeepDistance);
            CloseScreens();
        }
    }

    private void GoToMonster()
    {
        var homes = Global.DataManager.LevelDesignData.GetSpawnerList(_eWorldType, _zoneID, _levelType, eObjectType.MONSTER);
        // Takes the first spawner of this monster. If there is none, FindIndex gives -1, nothing
        // starts and the screens stay open.
        if (homes.FindIndex(home => home._tblID == _monsterID) is >= 0 and var index)
            SetOut(_zoneID, () => Walk.SetAutoMove(AutoMoveManager.TargetType.Monster, _zoneID, _monsterID, homes[index]._position, ZoneTravel.KeepDistance));
    }

    private void GoToDungeon()
    {
        if (!DungeonInfo.Map_.TryGetValue(_zoneID, out var dungeon)) return;
        // The stored ID is a dungeon's here, so the zone to travel to comes from the node of its
        // entrance.
        if (Global.PathFinder.GetSpecialNodePosition(dungeon.SpecialNodeID, out var zone, out Vector3 _))
            SetOut(zone, () => Walk.SetAutoMove(AutoMoveManager.TargetType.Dungeon, dungeon.SpecialNodeID, -1));
        else
            Global.UIManager.OpenMsgPopup(NoWay);
    }

    /// <summary>The walk goes on where a portal ends.</summary>
    private static void SetOut(int zone, Action walk)
    {
        // Unlike in GoToZone, both outcomes start the walk, because the monster or entrance still
        // has to be reached inside the zone.
        ZoneTravel.SetOut(zone, Begin, _ => Begin());

        void Begin()
        {
            walk();
            CloseScreens();
        }
    }

    private static void CloseScreens() => Global.UIManager.CloseAllUI(false);
}
