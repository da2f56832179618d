using DB.game;
using DB.game.friend;
using DB.game.mail;
using DB.game.pc.guild;
using DB.game.pc.shared;

namespace Service;

/// <summary>What a deed may do with a character. It finds only what is the character's own.</summary>
internal sealed partial class Hand(Deed deed, Character character)
{
    public Deed Deed => deed;

    public CharacterUid Uid => character.Uid;

    public AccountUid Account => character.Account.Uid;

    public PCTables Tables => TableChanges.Thing;

    public TouchedSet<PCTables> TableChanges => Touch(Part.Character, character.Tables, Push, character.Complete);

    public MailTables Mails => MailChanges.Thing;

    /// <summary>For the answer: a body that returns this has the changes answered instead of pushed.</summary>
    public TouchedSet<MailTables> MailChanges => Touch(Part.Mails, character.Mails, PushMails);

    public GuildInfo Guild => GuildChanges.Thing;

    public TouchedSet<GuildInfo> GuildChanges => GuildChangesBy(eGuildUpdateType.Update);

    /// <summary>The same, with what the push says to have happened.</summary>
    public TouchedSet<GuildInfo> GuildChangesBy(eGuildUpdateType what) =>
        Touch(Part.GuildOfCharacter, character.Guild, changes => deed.ListenerOf(character.Uid)?.Lobby.UpdatePcGuildInfo(what, changes));

    /// <summary>What all characters of the account share.</summary>
    public PCSharedTables Shared => deed.SharedOf(character.Account);

    public Whispers Whispers => WhisperChanges.Thing;

    private TouchedSet<Whispers> WhisperChanges => Touch<Whispers>(Part.Whispers, character.Whispers, static _ => { });

    /// <summary>The friends; a push says what happened.</summary>
    public TouchedSet<Friends> FriendChanges(eFriendUpdateType what) =>
        Touch(Part.Friends, character.Friends, changes => deed.ListenerOf(character.Uid)?.Lobby.UpdateFriends(what, changes));

    /// <summary>Has all of a new character kept.</summary>
    public void Create()
    {
        foreach (var touched in (Touched[])[TableChanges, MailChanges, GuildChanges, WhisperChanges, ChatUseChanges, FriendChanges(eFriendUpdateType.None)]) touched.IsNew = true;
    }

    private TouchedSet<T> Touch<T>(Part part, T rows, Action<T> push, Action? complete = null) where T : RecordSet<T>, new() =>
        deed.Touch(part, character.Uid.Value, () => new TouchedSet<T>(rows, push, complete ?? character.CompleteLists));

    private void Push(PCTables changes)
    {
        // Where it stands, a client knows best.
        changes.recent_play_zone.OnDestroy();
        var player = deed.ListenerOf(character.Uid);
        var field = player?.Field is { Client: not null } entered ? entered : null;
        // Who sets out for another place does not hear this one any more.
        if (field is { IsAway: false }) field.Client!.UpdatePCTables(changes);
        else player?.Lobby.UpdatePCTables(changes);
        field?.Show(changes);
    }

    private void PushMails(MailTables changes) => deed.ListenerOf(character.Uid)?.Lobby.UpdateMailTables(false, changes);
}
