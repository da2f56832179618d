namespace Game;

/// <summary>The task of a daily dungeon, beside its map.</summary>
public partial class UIDailyDungeonMapInfo : Component
{
    public void Set(bool isShown) => Unbuilt.Tell();
}
