/// <summary>Kinds of buff.</summary>
public enum eBuffType : byte
{
    None = 0,
    StatBuff = 1,
    StatDeBuff = 2,
    ActiveBuff = 3,
    ActiveDeBuff = 4,
}
