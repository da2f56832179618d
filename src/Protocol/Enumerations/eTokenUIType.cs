/// <summary>Tokens of the wallet.</summary>
public enum eTokenUIType : byte
{
    TELMI = 0,
    PRUVO = 1,
}
