using DB;
using Engine.Tweens;
using Engine.UI;
using LevelDesign;
using MultiGame;
using TBL.WorldMap;
using UIExtension;

namespace Game;

/// <summary>
/// The large map of a zone, with the list of its gates, people and monsters beside it. Choosing one of them, or a place on the map,
/// lets the character walk there. Who opens it calls <see cref="SetMapInfo"/>.
/// </summary>
public sealed partial class UIExpandMap : UIWidget
{
    /// <summary>How dark the screen behind the map gets; the player's walk can be watched through it.</summary>
    private const float OverTheWorld = 0.4f, OverAScreen = 0.78f;

    private const int ChooseAnything = 410209, ChoosePlace = 927000401;

    [Authored] private UIMinimap minimap = null!;
    [Authored] private Image _backGround = null!;
    [Authored] private Button exitBtn = null!;
    [Authored] private Button chapterMapMapBtn = null!;

    /// <summary>Leads to the shown zone, when the player is in another one.</summary>
    [Authored] private Button ZoneMoveBtn = null!;

    /// <summary>The chapter, or the heading of a map that belongs to none.</summary>
    [Authored] private TextGraphic ChapterName = null!;
    [Authored] private SceneObject SubNameObject = null!;
    [Authored] private TextGraphic ZoneName = null!;
    [Authored] private ExpandMapTouchControl ExpandMapTouchControl = null!;
    [Authored] private ExpandMapPath _path = null!;
    [Authored] private ExpandMapHours _hours = null!;
    [Authored] private UIExpandMapObtainItemList ExpandMapObtainItemList = null!;
    [Authored] private UIExpandMapQuestInfoSlot[] _questInfoSlotArray = [];

    /// <summary>Fades the notice that there is no ground under a tap.</summary>
    [Authored] private TweenAlpha ImmovableNoticeAlpha = null!;

    /// <summary>Tells that taps lead nowhere on the map of another zone.</summary>
    [Authored] private SceneObject _touchMoveNoticeObject = null!;

    /// <summary>Tells what taps do, where they do something.</summary>
    [Authored] private TextGraphic _hint = null!;

    private List<LDSpawnObject> _monsterSpawner = [];
    private List<LDSpawnObject> _npcSpawner = [];
    private List<LevelDesignDataManager.LDPortalInfo> _portalInfos = [];
    private eWorldType _worldType = eWorldType.NONE;
    private int _zoneId = -1;
    private int _levelType = -1;
    private int _currentTab;
    private bool _currentScene;
    private bool _openFromMinimap;

    /// <summary>The map may lead the player in the shown zone.</summary>
    private bool isMinimapFunction = true;

    /// <summary>The way of a walk is drawn.</summary>
    private bool _autoMoveEnable;

    public UIMinimap Minimap => minimap;

    private static IngameSetting Ingame => Global.GameManager.IngameSetting;

    private bool IsZone => _worldType is eWorldType.Town or eWorldType.HuntingField;

    /// <summary>Shows an area in place of the last one.</summary>
    public void SetMapInfo(eWorldType worldType, int zoneId, int levelType, bool openFromMinimap)
    {
        (_worldType, _zoneId, _levelType, _openFromMinimap) = (worldType, zoneId, levelType, openFromMinimap);
        _currentScene = (worldType, zoneId, levelType) == (Ingame.WorldType, Ingame.IngameID, Ingame.IngameLevelType);
        if (IsZone && Zone.Map_.TryGetValue(zoneId, out var zone)) isMinimapFunction = zone.IsMinimapFunction;
        if (worldType == eWorldType.Dungeon) isMinimapFunction = false;
        if (worldType == eWorldType.DailyDungeon) _currentTab = 0;

        ExpandMapTouchControl.Enabled = _currentScene;
        ZoneMoveBtn.Offer(!_currentScene, _OnTapMoveZone);
        _touchMoveNoticeObject.Show(!_currentScene);
        _hint.Show(_currentScene && isMinimapFunction);
        _hint.SetText(IsZone ? ChooseAnything : ChoosePlace);
        _backGround.Color = _backGround.Color.WithAlpha(openFromMinimap ? OverTheWorld : OverAScreen);
        InitializeName();
        _hours.Show(IsZone ? ZoneScheduler.Map_.GetValueOrDefault(zoneId) : null, NetworkDevice.Now);

        if (_currentScene) minimap.InitializeFromCurrentMap();
        else minimap.InitializeFromReferenceLevel(worldType, zoneId, levelType);
        var design = Global.DataManager.LevelDesignData;
        _monsterSpawner = design.GetSpawnerList(worldType, zoneId, levelType, eObjectType.MONSTER);
        _npcSpawner = design.GetSpawnerList(worldType, zoneId, levelType, eObjectType.NPC);
        _portalInfos = design.GetPortalList(worldType, zoneId, levelType);
        InitializeObjectList(_currentTab);
        _SetQuestInfo();
    }

    /// <summary>Closes the list of a monster's items first, then the map.</summary>
    public void OnTapClose()
    {
        if (ExpandMapObtainItemList && ExpandMapObtainItemList.Owner.ActiveSelf) ExpandMapObtainItemList.Close();
        else OnClose(false);
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        exitBtn.OnClick.Set(OnTapClose);
        chapterMapMapBtn.OnClick.Set(OpenChapterMap);
        InitTabs();
        ExpandMapTouchControl.Init(this);
        ImmovableNoticeAlpha.ShowEnd();
        Global.UIManager.hud?.ForceHide();
    }

    protected override void OnCloseComplete()
    {
        base.OnCloseComplete();
        if (_openFromMinimap) Global.UIManager.hud?.RestoreFromForceHidden();
    }

    /// <summary>Goes one map up: from a field to its chapter, from a town to the world.</summary>
    private void OpenChapterMap()
    {
        var screens = Global.UIManager;
        var chapter = Zone.Map_.TryGetValue(_zoneId, out var zone) ? ChapterOf(zone) : null;
        OnClose(false);
        if (chapter is null) screens.GetOrOpenUIScene<UIWorldMapScene>();
        else screens.GetOrOpenUIScene<UIChapterMap>().Live()?.SetChapter(chapter.ChapterID);
    }

    /// <summary>The chapter above a zone; towns belong to none.</summary>
    private static Chapter? ChapterOf(Zone zone) => zone.WorldType == eWorldType.Town ? null : Chapter.Map_.GetValueOrDefault(zone.ChapterID);

    private void InitializeName()
    {
        var world = WorldKinds.Of(_worldType);
        if (world.Title > 0) ShowName(world.Title, world.NameOnMap(_zoneId));
        else if (!Zone.Map_.TryGetValue(_zoneId, out var zone)) return;
        else if (ChapterOf(zone) is { } chapter) ShowName(chapter.Title, PlaceNames.OfZone(_zoneId));
        else ShowName(zone.Title, null);
    }

    private void ShowName(int heading, string? below)
    {
        ChapterName.SetText(heading);
        SubNameObject.Show(below is not null && below != TextExtension.GetText(heading));
        ZoneName.SetText(below ?? "");
    }

    /// <summary>Over the world the quests are seen anyway.</summary>
    private void _SetQuestInfo()
    {
        var quests = _openFromMinimap ? [] : RecordHost.Player.quest.FindAll(quest => quest.tbl_quest is not null && quest.tbl_questTask?.TargetZoneID == _zoneId);
        foreach (var (index, slot) in _questInfoSlotArray.Index())
        {
            slot.Owner.SetActive(index < quests.Count);
            if (index < quests.Count) slot.SetData(quests[index]);
        }
    }
}
