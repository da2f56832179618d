/*
 * Keeps accounts and characters in memory and finds them by sign-in id, uid or name. The
 * constructor joins the stored rows by their owners; afterwards SignIn, Add and Name change the
 * dictionaries while a deed runs. Add and Name also tell the deed how to take their entries back,
 * so that the dictionaries agree with the store when it is not kept. Add does not enter the name:
 * a new character is found by name only after Name.
 */
using DB.game;
using DB.game.friend;
using DB.game.mail;
using DB.game.pc.guild;
using DB.game.pc.shared;

namespace Service;

/// <summary>All accounts with their characters.</summary>
internal sealed class Accounts
{
    private readonly Dictionary<string, Account> _byId = [];
    private readonly Dictionary<CharacterUid, Character> _characters = [];
    /// <summary>
    /// Case does not count here, so "Ann" and "ANN" are one name, whereas the ids of accounts are
    /// compared exactly.
    /// </summary>
    private readonly Dictionary<string, Character> _names = new(StringComparer.OrdinalIgnoreCase);

    public Accounts(Store store)
    {
        var shared = store.Load<PCSharedTables>(Part.Shared);
        var accounts = new Dictionary<AccountUid, Account>();
        foreach (var (owner, row) in store.Load<AccountRow>(Part.Account))
            _byId[row.id] = accounts[owner] = new Account(row) { Shared = shared.GetValueOrDefault(owner) ?? PCSharedTables.Create() };

        var (friends, mails) = (store.Load<Friends>(Part.Friends), store.Load<MailTables>(Part.Mails));
        var (guilds, whispers) = (store.Load<GuildInfo>(Part.GuildOfCharacter), store.Load<Whispers>(Part.Whispers));
        var chatUses = store.Load<ChatUses>(Part.ChatUses);
        // Sorted by uid, so that the characters of each account stand in a fixed order; a
        // dictionary promises none.
        foreach (var (owner, tables) in store.Load<PCTables>(Part.Character).OrderBy(character => character.Key))
        {
            if (!accounts.TryGetValue(tables.character_name.account_uid, out var account))
            {
                GameService.Log.Error($"Nobody can play character {owner}: its account is missing.");
                continue;
            }
            var character = new Character(account)
            {
                Tables = tables,
                Friends = friends.GetValueOrDefault(owner) ?? Friends.Create(),
                Mails = mails.GetValueOrDefault(owner) ?? MailTables.Create(),
                Guild = guilds.GetValueOrDefault(owner) ?? GuildInfo.Create(),
                Whispers = whispers.GetValueOrDefault(owner) ?? Whispers.Create(),
                ChatUses = chatUses.GetValueOrDefault(owner) ?? ChatUses.Create(),
            };
            // Needs the rows set above: it counts friends and derives experience and power from
            // the tables.
            character.Complete();
            account.Characters.Add(character);
            (_characters[owner], _names[character.Name]) = (character, character);
        }
    }

    public IReadOnlyCollection<Account> All => _byId.Values;

    public IReadOnlyCollection<Character> Characters => _characters.Values;

    public Character? FindCharacter(string name) => _names.GetValueOrDefault(name);

    public Character? FindCharacter(CharacterUid uid) => _characters.GetValueOrDefault(uid);

    /// <summary>The account of a development id, made when it is asked for the first time.</summary>
    public Account SignIn(GameService service, string id)
    {
        // Should it not be kept now, its first character keeps it, too.
        if (!_byId.ContainsKey(id)) service.Do(deed =>
        {
            var account = _byId[id] = new Account(new AccountRow { account_uid = deed.NewId() });
            account.Shared.SetKey(account.Uid);
            deed.RowOf(account).id = id;
        });
        // Relies on Do having run the deed by now; otherwise a new id would not be found.
        return _byId[id];
    }

    /// <summary>Lets a new character be found.</summary>
    public void Add(Deed deed, Character character)
    {
        _characters.Add(character.Uid, character);
        character.Account.Characters.Add(character);
        deed.Otherwise(() =>
        {
            _characters.Remove(character.Uid);
            character.Account.Characters.Remove(character);
        });
    }

    /// <summary>Gives a character a name that nobody has.</summary>
    public void Name(Deed deed, Character character, string name)
    {
        var (hand, earlier) = (deed.Of(character), character.Name);
        hand.Tables.character_name.name = name;
        if (earlier.Length > 0) hand.Tables.character_name.update_date = deed.Now;
        var list = hand.Shared.character_list;
        // The two arrays run side by side: the uid at index 2 has its name at index 2. The uid
        // must stand in the list already, as IndexOf gives -1 otherwise and the assignment throws.
        list.character_names[Array.IndexOf(list.character_uids, character.Uid)] = name;
        // Removed first, so that a character can change just the case of his name. Add throws when
        // somebody else has the name, so it must be free before the call.
        _names.Remove(earlier);
        _names.Add(name, character);
        deed.Otherwise(() =>
        {
            _names.Remove(name);
            if (earlier.Length > 0) _names[earlier] = character;
        });
    }
}
