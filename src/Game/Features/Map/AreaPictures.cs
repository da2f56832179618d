using TBL.ReferenceLevelTable;
using TBL.WorldMap;

namespace Game;

/// <summary>The pictures that the content compiler has painted of places from above.</summary>
internal static class AreaPictures
{
    /// <param name="path">The row of the place's scene.</param>
    public static ReferenceTable? Find(int? path) => Array.Find(ReferenceTable.Array_, row => row.Path_ID == path);

    public static Texture? Load(ReferenceTable row) => UIManager.LoadAsset<Texture>(row.MinimapBG, isBuiltIn: false);

    /// <summary>A smaller one, for where many places are shown at once.</summary>
    public static Texture? ViewOf(Zone zone) =>
        Find(zone.ScenePathID) is { } row ? UIManager.LoadAsset<Sprite>(row.MinimapBG + "_View:View", isBuiltIn: false)?.Texture.Live() ?? Load(row) : null;
}
