/// <summary>How active a guild is.</summary>
public enum eGuildActivityState : byte
{
    ACTIVE = 1,
    NORMAL = 2,
    INACTIVE = 3,
}
