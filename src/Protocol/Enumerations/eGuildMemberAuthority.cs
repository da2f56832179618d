/// <summary>Ranks in a guild; None is an ordinary member.</summary>
public enum eGuildMemberAuthority
{
    None = 0,
    Master = 1,
    SubMaster = 2,
}
