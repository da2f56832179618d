/*
 * Leads a player from the list of his characters into play: it lists, names, creates and selects
 * them. Creating checks everything first and leaves the building to NewCharacter. Selecting sets
 * player.Selected, brings the character's records up to date in a deed and then has PushRecords
 * send them, so changes made before that push reach the client with it. What works on
 * player.Character or deed.Mine relies on a character having been selected.
 */
using DB.game;
using DB.game.guild;
using DB.game.pc.guild;
using OutGame;
using TBL.PlayerCreateTable;

namespace Service;

internal sealed partial class LobbySession
{
    private const int SuggestedNames = 10;

    public override void GetCharacterListAsync(Delegate_GetCharacterListAsync__out__ return_action__, Current current__)
    {
        var list = new CharacterList();
        foreach (var tables in player.Account.Characters.Select(character => character.Tables))
        {
            list.characterList.Add(tables.character.Sent());
            list.battlePowerList.Add(tables.battlePower.Sent());
            list.characterNameList.Add(tables.character_name.Sent());
            list.customizingList.Add(tables.customizing.Sent());
            list.equipmentList.AddRange(tables.equipment.Sent());
            // Takes just the guardian that is equipped, so a character without one adds nothing
            // here. This list therefore does not pair with characterList by index, as the names
            // and battle powers do.
            list.guardianList.AddRange(tables.guardianList.FindAll(guardian => guardian.guardian_uid == tables.guardianInfo.equip_guardian_uid).Sent());
            list.costumeEquipmentList.AddRange(tables.costume_equipment.Sent());
        }
        return_action__(eSERVER_ERROR.SUCCESS, player.Account.Row.last_character_uid, list, "");
    }

    public override void FindCharacterNameAsync(string name, Delegate_FindCharacterNameAsync__out__ return_action__, Current current__)
    {
        // Taken and found are two questions. A name that only People knows is taken, yet
        // FindCharacter finds nobody, so the answer is ALREADY_CREATED_CHARACTER with uid 0.
        var isTaken = NewName.IsTaken(name.Trim(), Service.Accounts);
        return_action__(isTaken ? eSERVER_ERROR.ALREADY_CREATED_CHARACTER : eSERVER_ERROR.SUCCESS, Service.Accounts.FindCharacter(name.Trim())?.Uid ?? 0);
    }

    /// <summary>
    /// Suggest makes its names up one by one and Take stops it at the tenth that is free and new.
    /// When many are taken or come up twice, its attempts run out first and the list is shorter.
    /// </summary>
    public override void UsableCharacterNameListAsync(Delegate_UsableCharacterNameListAsync__out__ return_action__, Current current__) =>
        return_action__(eSERVER_ERROR.SUCCESS, [.. NewName.Suggest().Where(name => !NewName.IsTaken(name, Service.Accounts)).Distinct().Take(SuggestedNames)]);

    public override void CreateCharacter(eCharacterClassType classType, string name, t_customizing customizing,
        Delegate_CreateCharacter__out__ return_action__, Current current__) =>
        player.Do(deed =>
        {
            var account = player.Account;
            // A class is closed only by a row that says so: one with no row in PlayerCreate
            // passes, one with a row whose SlotOpen is false does not.
            Need(Enum.IsDefined(classType) && classType != eCharacterClassType.None && !Array.Exists(PlayerCreate.Array_, row => row.ClassType == classType && !row.SlotOpen));
            // Screens find the characters of an account by their classes.
            Need(!account.Characters.Exists(character => character.Tables.class_type == classType));
            // The shared list has a fixed number of slots, and NewCharacter.Enlist needs a free
            // one.
            Need(account.Characters.Count < account.Shared.character_list.character_uids.Length);
            // The judgement is both the condition and the code of the refusal, so the client
            // learns whether the name was empty, too long, not allowed or taken.
            var judgement = NewName.Judge(name.Trim(), Service.Accounts);
            Need(judgement == eSERVER_ERROR.SUCCESS, judgement);
            // The new uid is stored as the last character and is also the value of the assignment,
            // which becomes the answer.
            return deed.RowOf(account).last_character_uid = new NewCharacter(deed).Create(account, classType, name.Trim(), customizing).Uid;
        }, return_action__.Invoke);

    public override void SelectCharacterAsync(CharacterUid character_uid, int platform, string ip, Delegate_SelectCharacterAsync__out__ return_action__,
        Current current__)
    {
        // Searches only the player's own account, so the uid of somebody else's character ends in
        // FAILURE.
        if (player.Account.Characters.Find(character => character.Uid == character_uid) is not { } character)
        {
            return_action__(eSERVER_ERROR.FAILURE);
            return;
        }
        // LeaveCharacter is not told whom to leave, so it has to run before Selected changes.
        if (player.Selected != null) player.LeaveCharacter();
        (player.Selected, player.LastDeedBefore) = (character, Service.LastDeed);
        EventRankings.Settle(Service);
        HonorLadder.Settle(Service);
        DuelLadder.Settle(Service);
        TotalRankings.Settle(Service);
        // Nobody is kept from playing because this cannot be noted.
        player.Do(deed => deed.RowOf(player.Account).last_character_uid = character_uid);
        // They go with all other records, which follow.
        player.Do(deed =>
        {
            deed.Mine.Tables.quest.ForEach(deed.Mine.CountWhatStands);
            deed.Mine.Missions.Renew();
            deed.Mine.Achievements.Look();
            deed.Mine.ItemBook.Look();
            deed.Mine.Events.Begin();
            deed.Mine.ComeToGuild();
            deed.Mine.DropExpiredMails();
            deed.Mine.TableChanges.InAnswer();
            deed.Mine.MailChanges.InAnswer();
        });
        // Has to come before PushRecords, as it works on the place that is sent there.
        Service.World.LeaveClosedZone(character.Tables.recent_play_zone);
        PushRecords(character);
        new Friendships(player).TellPresence(isOnline: true);
        // The single | is needed: it runs both removals, where || would skip the second after a
        // hit and leave the account's entry to bring the notice up again at a later selection.
        if (Service.Store.Restored.Remove(character_uid.Value) | Service.Store.Restored.Remove(player.Account.Uid.Value)) player.Say(Notice.FromBackup);
        return_action__(eSERVER_ERROR.SUCCESS);
    }

    public override void LogoutCharacterAsync(Delegate_LogoutCharacterAsync__out__ return_action__, Current current__)
    {
        player.LeaveCharacter();
        return_action__(eSERVER_ERROR.SUCCESS);
    }

    public override void RefreshCharacter(Delegate_RefreshCharacter__out__ return_action__, Current current__) =>
        return_action__(eSERVER_ERROR.SUCCESS, All(player.Character.Tables));

    /// <summary>
    /// Counts on the row that NewCharacter adds for this type; First throws when there is none.
    /// </summary>
    public override void NextTutorialStep(int currentStep, Delegate_NextTutorialStep__out__ return_action__, Current current__) =>
        player.Do(deed => { deed.Mine.Tables.contents_info.First(row => row.type == eContentsInfoType.TutorialStep).value++; }, return_action__.Invoke);

    private void PushRecords(Character character)
    {
        var tables = All(character.Tables);
        // Were Hand.MostItems 100 and the bag held 250, the first message would keep 100 and late
        // would hold 150, sent below as 100 and 50. ToArray must copy them before RemoveRange
        // shortens the list that Skip reads. For a smaller bag late is empty and nothing is
        // removed.
        var late = tables.inventory.Skip(Hand.MostItems).ToArray();
        tables.inventory.RemoveRange(tables.inventory.Count - late.Length, late.Length);
        player.Lobby.InitPCTables(tables);
        // Older bags hold more than one message does.
        foreach (var items in late.Chunk(Hand.MostItems))
        {
            var more = PCTables.Create();
            more.inventory.AddRange(items);
            player.Lobby.UpdatePCTables(more);
        }
        player.Lobby.InitPCSharedTables(All(player.Account.Shared));
        player.Lobby.InitGuildInfo(All(character.Guild));
        // Without a guild that can be found the client gets empty tables.
        player.Lobby.InitGuildTables(All(Service.Guilds.Find(character.Guild.guild_info.guild_uid.Value) ?? GuildTables.Create()));
        player.Lobby.InitFriends(new Friendships(player).Shown());
        player.Lobby.InitMailTables(Mailbox.Shown(character.Mails));
        player.Lobby.InitChatUseCountTables(character.ChatUses.list.Sent());
        // Only the whispers come after this return. Anything else that each selection must send
        // belongs above it.
        if (character.Whispers.list.Count == 0) return;
        player.Lobby.InitOfflineWhisperList(character.Whispers.list.Sent());
        // They are cleared once they have been handed on, so that the next selection does not show
        // them again.
        player.Do(deed => deed.Mine.Whispers.list.Clear());
    }

    private static T All<T>(T rows) where T : RecordSet<T>, new() => rows.SentWhole();
}
