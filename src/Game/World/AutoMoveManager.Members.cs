namespace Game;

public sealed partial class AutoMoveManager
{
    /// <summary>What the character walks to.</summary>
    public enum TargetType
    {
        None = 0,
        Position = 1,
        Quest = 2,
        Portal = 3,
        Npc = 4,
        Monster = 5,
        Dungeon = 6,
        Mission = 7,
        Contents = 8,
        OtherZonePortal = 9,
    }

    /// <summary>Walks to a special node of the paths.</summary>
    public void SetAutoMove(TargetType targetType, int specialNodeID, int targetID) => Unbuilt.Tell();

    public void StopAutoMove() => Unbuilt.Tell();

    /// <summary>Whether a zone is better reached by portal.</summary>
    public bool IsZoneMoveUse(eWorldType worldType, int zoneID) => false;

    /// <summary>Whether the map may lead the player in a zone.</summary>
    public bool IsMinimapFunctionEnable(eWorldType worldType, int zoneID) => true;
}
