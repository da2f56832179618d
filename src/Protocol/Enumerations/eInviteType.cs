namespace MultiGame;

/// <summary>Whom a party invitation goes to.</summary>
public enum eInviteType
{
    None = 0,
    Friend = 1,
    Guild = 2,
}
