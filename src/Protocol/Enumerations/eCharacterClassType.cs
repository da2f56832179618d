/// <summary>The playable classes.</summary>
public enum eCharacterClassType
{
    None = 0,
    /// <summary>
    /// Classes lie 10000 apart; the last, 60000, would overflow a short.
    /// </summary>
    Varnoth = 10000,
    Quenlor = 20000,
    Ashvel = 30000,
    Nimsa = 40000,
    Tovira = 50000,
    Kesso = 60000,
}
