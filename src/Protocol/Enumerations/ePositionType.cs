namespace Shared;

/// <summary>What a place of a team is for.</summary>
public enum ePositionType
{
    NONE = 0,
    SpawnPoint = 1,
    RespawnPoint = 2,
}
