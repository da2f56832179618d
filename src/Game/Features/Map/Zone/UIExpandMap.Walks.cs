using System.Numerics;
using TBL.WorldMap;
using UIExtension;

namespace Game;

// How the map sends the character on its way, and shows that way.
public sealed partial class UIExpandMap
{
    private const int OnTheWayPopup = 2500010, OnTheWayInTownPopup = 2500020;

    /// <summary>The first look at a tap on the map; true when that has used it up.</summary>
    public bool OnMapTouchCheckChaseInfo(Vector2 screenPosition_)
    {
        if (!isMinimapFunction) ZoneTravel.TellOfNoMap();
        else if (!ZoneTravel.CheckStanding()) return true;
        else if (minimap.OnMapTouchCheckChaseIcon(screenPosition_)) InitializeObjectList(_currentTab);
        else return false;
        return true;
    }

    /// <param name="ground">What lies under a tap on the map, if anything.</param>
    public void OnMapTouch(Vector3? ground)
    {
        if (ground is { } place)
        {
            ZoneTravel.WalkTo(_zoneId, place);
            InitializeObjectList(_currentTab);
        }
        else if (ImmovableNoticeAlpha)
        {
            ImmovableNoticeAlpha.Rewind();
            ImmovableNoticeAlpha.Play();
        }
    }

    public override void OnLateUpdate(float deltaTime)
    {
        if (_currentScene && isMinimapFunction && OwnPlayer.Current is { } player) UpdateAutoMove(player);
    }

    private void UpdateAutoMove(Player player)
    {
        var movement = player.Movement;
        var isWalking = Walk.IsAutoMove && movement.isAutoMove && Walk.AutoMoveTargetType != AutoMoveManager.TargetType.None;
        if (isWalking != _autoMoveEnable) InitializeObjectList(_currentTab);
        if (_path && (isWalking || _autoMoveEnable)) _path.Show(minimap, isWalking ? movement.GetAutoMoveNodePositions(true) : []);
        _autoMoveEnable = isWalking;
    }

    /// <summary>Walks to something of the shown zone, also after a portal has led there.</summary>
    private void SetOut(string target, Action walk)
    {
        ZoneTravel.SetOut(_zoneId, Begin, _ => Begin());

        void Begin()
        {
            walk();
            _MoveCallBack(target);
        }
    }

    /// <summary>Over the world the map stays and shows the way; otherwise all screens make room, and a notice tells where it leads.</summary>
    private void _MoveCallBack(string target)
    {
        _autoMoveEnable = true;
        if (_openFromMinimap) return;
        CloseAll();
        if (!Zone.Map_.TryGetValue(_zoneId, out var zone)) return;
        var zoneName = TextExtension.GetText(zone.Title);
        if (ChapterOf(zone) is { } chapter) Global.UIManager.OpenMsgPopup(OnTheWayPopup, null, null, TextExtension.GetText(chapter.Title), zoneName, target);
        else if (zone.WorldType == eWorldType.Town) Global.UIManager.OpenMsgPopup(OnTheWayInTownPopup, null, null, zoneName, target);
    }

    private void _OnTapMoveZone()
    {
        ZoneTravel.SetOut(_zoneId, () => Leave(false), Leave);

        void Leave(bool byPortal)
        {
            if (!byPortal) Walk.SetAutoMove(AutoMoveManager.TargetType.Portal, _zoneId, -1, ZoneTravel.ArrivalIn(_worldType, _zoneId), ZoneTravel.KeepDistance);
            CloseAll();
        }
    }

    private static void CloseAll()
    {
        Global.UIManager.CloseAllUI(false);
        Global.UIManager.hud?.RestoreFromForceHidden();
    }
}
