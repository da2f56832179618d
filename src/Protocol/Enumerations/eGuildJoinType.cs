/// <summary>How a guild takes members.</summary>
public enum eGuildJoinType : byte
{
    Manual = 1,
    Auto = 2,
}
