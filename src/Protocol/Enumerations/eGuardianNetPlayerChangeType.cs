/// <summary>What changed about the guardian that follows a player.</summary>
public enum eGuardianNetPlayerChangeType : byte
{
    None = 0,
    UseActive = 1,
    EndActive = 2,
    GuardianChange = 3,
    Enchant = 4,
    LevelUP = 5,
    Death = 6,
}
