/*
 * Describes one person by playerUID, which ChatManager matches conversations and bans by; the name
 * may change.
 */
namespace Game;

/// <summary>Somebody the player talks to.</summary>
public sealed class ChatUser
{
    public ulong playerUID { get; init; }

    public string playerName { get; set; } = "";

    public string guildName { get; init; } = "";

    public eCharacterClassType playerClass { get; init; }
}
