namespace Shared;

/// <summary>How long an account is locked.</summary>
public enum eAccountBlockType
{
    None = 0,
    Days_03 = 1,
    Days_07 = 2,
    Days_15 = 3,
    Days_30 = 4,
    Years_100 = 9,
    Etc = 99,
}
