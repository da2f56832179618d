using DB.game;
using DB.game.friend;
using DB.game.mail;
using DB.game.pc.guild;

namespace Service;

/// <summary>All that is kept of a character. Deeds change it, through <see cref="Hand"/>.</summary>
internal sealed class Character(Account account)
{
    public Account Account => account;

    public PCTables Tables { get; init; } = PCTables.Create();

    public Friends Friends { get; init; } = Friends.Create();

    public MailTables Mails { get; init; } = MailTables.Create();

    public GuildInfo Guild { get; init; } = GuildInfo.Create();

    public Whispers Whispers { get; init; } = Whispers.Create();

    public ChatUses ChatUses { get; init; } = ChatUses.Create();

    public CharacterUid Uid => Tables.character.character_uid;

    public string Name => Tables.character_name.name;

    /// <summary>Fills in what follows from the rest: the keys of new rows, numbers of rows, and how strong the character is.</summary>
    public void Complete()
    {
        CompleteLists();
        // Levels may take more than when the character reached his.
        Tables.exp.value = Math.Max(Tables.exp.value, BeginOfLevel(Tables));
        Tables.battlePower.value = Stats.Of(Tables).Power;
    }

    /// <summary>The same, but for how strong the character is: that belongs to records that not every deed tells of.</summary>
    public void CompleteLists()
    {
        Tables.SetKey(Uid);
        Friends.SetKey(Uid);
        Guild.SetKey(Uid);
        Whispers.SetKey(Uid);
        ChatUses.SetKey(Uid);
        (Friends.friend_info.friend_count, Friends.friend_info.invite_count, Friends.friend_info.accept_count) =
            ((short)Friends.friend_list.Count, (short)Friends.friend_invite_list.Count, (short)Friends.friend_accept_list.Count);
    }

    /// <summary>The experience that the character's level begins with.</summary>
    public static long BeginOfLevel(PCTables tables) =>
        Array.Find(TBL.PlayerLevelTable.Character.Array_, row => row.ClassType == tables.class_type && row.Level == tables.character.level)?.MinExp ?? 0;
}
