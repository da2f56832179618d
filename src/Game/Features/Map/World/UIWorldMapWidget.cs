using Engine.UI;
using TBL.WorldMap;

namespace Game;

/// <summary>The picture of a world, with a place for each of its chapters and towns.</summary>
public sealed partial class UIWorldMapWidget : UIComponent
{
    /// <summary>Where the chapters stand, in their order.</summary>
    [Authored] private Rect[] zoneTrnsContainers = [];
    [Authored] private Rect[] townTrnsContainers = [];
    [Authored] private UIWorldMapZoneContainer assetZoneContainer = null!;
    [Authored] private UIWorldMapZoneContainer assetTownContainer = null!;

    private Chapter[] chapterList = [];
    private int[] townZoneIDList = [];

    /// <param name="worldIndex">The world's place among all.</param>
    public void Init(int worldIndex)
    {
        if (World.Array_.ElementAtOrDefault(worldIndex) is not { } world) return;
        chapterList = Array.FindAll(Chapter.Array_, chapter => chapter.WorldID == world.WorldID);
        townZoneIDList = world.TownZoneID;
        foreach (var (place, chapter) in zoneTrnsContainers.Zip(chapterList)) Put(assetZoneContainer, place).Init(chapter.ChapterID, isTown: false);
        foreach (var (place, town) in townTrnsContainers.Zip(townZoneIDList)) Put(assetTownContainer, place).Init(town, isTown: true);
    }

    /// <summary>The place of the character's chapter or town, if this world has it.</summary>
    public Rect? GetMyPositionRectTrans()
    {
        if (!Zone.Map_.TryGetValue(Global.GameManager.IngameSetting.IngameID, out var zone)) return null;
        return zone.WorldType == eWorldType.Town
            ? townTrnsContainers.ElementAtOrDefault(Array.IndexOf(townZoneIDList, zone.ZoneID))
            : zoneTrnsContainers.ElementAtOrDefault(Array.FindIndex(chapterList, chapter => chapter.ChapterID == zone.ChapterID));
    }

    private static UIWorldMapZoneContainer Put(UIWorldMapZoneContainer template, Rect place)
    {
        var marker = template.Copy(place);
        marker.Transform.LocalPosition = default;
        marker.Owner.SetActive(true);
        return marker;
    }
}
