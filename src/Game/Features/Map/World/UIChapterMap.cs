using DB;
using Engine.UI;
using TBL.WorldMap;
using UIExtension;

namespace Game;

/// <summary>The fields and dungeons of one chapter. Who opens it calls <see cref="SetChapter"/>.</summary>
public sealed partial class UIChapterMap : UIScene
{
    [Authored] private TextGraphic _txtChapterName = null!;

    /// <summary>Where the picture of the chapter is put.</summary>
    [Authored] private Rect _chapter = null!;
    [Authored] private UIChapterMapZoneContainer _assetChapterMapZone = null!;
    [Authored] private UIChapterMapZoneContainer _assetChapterMapDungeonZone = null!;

    private readonly List<UIChapterMapZoneContainer> containers = [];
    private SceneObject? _zones;
    private Zone[] tbl_zone_info = [];
    private int _curChapter;

    public void SetChapter(int chapter)
    {
        _curChapter = chapter;
        EngineObject.Destroy(_zones);
        _zones = null;
        containers.Clear();
        if (!Chapter.Map_.TryGetValue((short)chapter, out var row)) return;
        _txtChapterName.SetText(row.Title);
        tbl_zone_info = Array.FindAll(Zone.Array_, zone => zone.ChapterID == chapter);
        if (UIManager.LoadAsset<SceneObject>($"UI_New/Widgets/Map/UIP_ChapterMap{chapter:D2}", isBuiltIn: false) is not { } picture) return;
        _zones = picture.Copy(_chapter);
        foreach (var (spot, zone) in _zones.GetComponentsInChildren<UIChapterMapSpotPanel>().Zip(tbl_zone_info)) containers.Add(Put(zone, spot));
        Refresh();
    }

    public void Refresh()
    {
        foreach (var (marker, zone) in containers.Zip(tbl_zone_info)) marker.Init(zone, IsKnown(zone));
    }

    /// <summary>The character has become too strong for some fields, or strong enough for others.</summary>
    public void RefreshLevelGapInfo(object[] args)
    {
        foreach (var marker in containers) marker.Live()?.SetLevelGapInfo();
    }

    /// <summary>Something was done on the map of a zone that lay over this one.</summary>
    public override void RestoreFromForceHidden()
    {
        base.RestoreFromForceHidden();
        if (_curChapter > 0) Refresh();
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        Global.EventTriggerManager.Hear(true, QXEventTriggerType.PlayerLevelup, RefreshLevelGapInfo);
    }

    protected override void OnCloseComplete()
    {
        Global.EventTriggerManager.Hear(false, QXEventTriggerType.PlayerLevelup, RefreshLevelGapInfo);
        base.OnCloseComplete();
    }

    /// <summary>Whoever has the quest that opens a zone knows of it already.</summary>
    private static bool IsKnown(Zone zone) =>
        zone.ClearQuestID <= 0 || RecordHost.Player.ClearQuest(zone.ClearQuestID) || RecordHost.Player.quest.Exists(quest => quest.id == zone.ClearQuestID);

    private UIChapterMapZoneContainer Put(Zone zone, UIChapterMapSpotPanel spot)
    {
        var marker = (zone.DungeonID >= 1 ? _assetChapterMapDungeonZone : _assetChapterMapZone).Copy(spot.Transform);
        marker.Transform.LocalPosition = default;
        marker.Owner.SetActive(true);
        return marker;
    }
}
