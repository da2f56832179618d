using TBL.WorldMap;

namespace Game;

/// <summary>A chapter or a town on the map of a world.</summary>
public sealed partial class UIWorldMapZoneContainer : MapMarker
{
    private int _id;
    private bool _isTown;

    /// <param name="id">A chapter, or the zone of a town.</param>
    public void Init(int id, bool isTown)
    {
        (_id, _isTown) = (id, isTown);
        Refresh();
    }

    /// <summary>The page comes back to the front, and much may have happened meanwhile.</summary>
    protected override void OnEnabled()
    {
        if (_id > 0) Refresh();
    }

    protected override void Open()
    {
        if (_isTown) Global.UIManager.OpenUI<UIExpandMap>(false).Live()?.SetMapInfo(eWorldType.Town, _id, -1, openFromMinimap: false);
        else Global.UIManager.OpenUIScene<UIChapterMap>().Live()?.SetChapter(_id);
    }

    private void Refresh()
    {
        if (_isTown) ShowTown();
        else ShowChapter();
    }

    private void ShowTown()
    {
        if (!Zone.Map_.TryGetValue(_id, out var town)) return;
        Show(town.Title, [town]);
        ShowLock(ContentsOpenManager.GetZoneOpenStatus(_id), () => ContentsOpenManager.ShowZoneNotOpenPopup(_id));
    }

    private void ShowChapter()
    {
        if (!Chapter.Map_.TryGetValue((short)_id, out var chapter)) return;
        Show(chapter.Title, Array.FindAll(Zone.Array_, zone => zone.ChapterID == _id));
        ShowLock(ContentsOpenManager.GetChapterOpenStatus((short)_id), () => ContentsOpenManager.ShowChapterNotOpenPopup(_id));
    }
}
