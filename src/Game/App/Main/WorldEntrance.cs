using TBL.PathInfoTable;

namespace Game;

/// <summary>What the tables say of a world that the player enters.</summary>
/// <param name="Area">The scene and its music; without one there is nothing to load.</param>
internal readonly record struct WorldEntrance(AreaPath? Area, short MonsterLevel = 0, bool IsPvp = false);
