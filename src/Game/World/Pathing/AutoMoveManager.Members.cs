using System.Numerics;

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

    public bool IsAutoMove { get; set; }

    public TargetType AutoMoveTargetType { get; private set; }

    /// <summary>The zone of the target, or −1.</summary>
    public int TargetZoneID { get; private set; } = -1;

    /// <summary>What the target is, by its kind, or −1.</summary>
    public int AutoMoveTargetId { get; private set; } = -1;

    public Vector3 AutoMoveTargetPosition { get; private set; }

    /// <summary>Walks to a place, across zones when need be, and stops so far from it.</summary>
    public void SetAutoMove(TargetType targetType, int targetZoneID, int targetId, Vector3 targetPosition, float keepDist) => Unbuilt.Tell();

    /// <summary>Walks to a special node of the paths.</summary>
    public void SetAutoMove(TargetType targetType, int specialNodeID, int targetID) => Unbuilt.Tell();

    /// <summary>Walks to where a quest has its next task.</summary>
    public void SetAutoMoveQuest(int questTaskId) => Unbuilt.Tell();

    public bool FindSpecialNodePositionByQuest(int questTaskID, out int destZoneId, out Vector3 destPos)
    {
        (destZoneId, destPos) = (-1, Vector3.Zero);
        return false;
    }

    /// <summary>Walks to a gate of the present zone.</summary>
    public void SetAutoMoveToPortalPositionInCurrentZone(int targetZoneID, Vector3 targetPosition, float keepDist) => Unbuilt.Tell();

    /// <summary>Walks to where a monster appears, or offers to travel there.</summary>
    public void SetAutoMoveToMonster(int monsterID_, int worldMapID_, Action? moveCallBack_) => Unbuilt.Tell();

    public void StopAutoMove() => Unbuilt.Tell();

    /// <summary>Forgets the target, while the walk goes on.</summary>
    public void ClearTargetInfo() => Unbuilt.Tell();

    /// <summary>Walks on in a new level.</summary>
    public void RecoverAutoMoveOnSceneChange() => Unbuilt.Tell();

    /// <summary>Whether a zone is better reached by portal.</summary>
    public bool IsZoneMoveUse(eWorldType worldType, int zoneID) => false;

    /// <summary>Whether the place of a quest's task is better reached by portal.</summary>
    public bool IsZoneMoveUse(int questTaskID) => false;

    /// <summary>Whether the map may lead the player in a zone.</summary>
    public bool IsMinimapFunctionEnable(eWorldType worldType, int zoneID) => true;
}
