/// <summary>What a buff shows of itself.</summary>
public enum eBuffInfoType : byte
{
    Default = 0,
    DisableHPbar = 1,
    AllDisable = 2,
}
