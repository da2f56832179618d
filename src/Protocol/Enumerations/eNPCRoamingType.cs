/// <summary>What a character does while nobody talks to it.</summary>
public enum eNPCRoamingType : byte
{
    None = 0,
    Roaming = 1,
    Patrol = 2,
}
