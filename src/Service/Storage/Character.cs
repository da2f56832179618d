using DB.game;
using DB.game.chat;
using DB.game.friend;
using DB.game.mail;

namespace Service;

/// <summary>All that is kept of a character.</summary>
internal sealed class Character
{
    public PCTables Tables = PCTables.Create();
    public Friends Friends = Friends.Create();
    public MailTables Mails = MailTables.Create();

    /// <summary>Whispers that came while the character was not in play.</summary>
    public List<t_whisper> Whispers = [];

    public CharacterUid Uid => Tables.character.character_uid;

    public string Name => Tables.character_name.name;
}
