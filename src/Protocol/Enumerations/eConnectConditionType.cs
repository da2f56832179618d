/// <summary>How good a connection is.</summary>
public enum eConnectConditionType : byte
{
    Good = 10,
    Warn = 20,
    Bad = 30,
    TooBad = 40,
}
