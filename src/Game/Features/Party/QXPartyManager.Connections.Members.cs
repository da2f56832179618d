namespace Game;

public sealed partial class QXPartyManager
{
    /// <summary>Milliseconds that a member's last message took; 0 for who is no member.</summary>
    public ulong GetPingTime(CharacterUid uid) => 0;
}
