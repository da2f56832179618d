using DB.game;
using DB.game.guild;
using DB.game.pc.guild;
using OutGame;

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
            list.costumeEquipmentList.AddRange(tables.costume_equipment.Sent());
        }
        return_action__(eSERVER_ERROR.SUCCESS, player.Account.LastCharacter, list, "");
    }

    public override void FindCharacterNameAsync(string name, Delegate_FindCharacterNameAsync__out__ return_action__, Current current__)
    {
        var taken = Service.Accounts.FindCharacter(name.Trim());
        return_action__(taken == null ? eSERVER_ERROR.SUCCESS : eSERVER_ERROR.ALREADY_CREATED_CHARACTER, taken?.Uid ?? 0);
    }

    public override void UsableCharacterNameListAsync(Delegate_UsableCharacterNameListAsync__out__ return_action__, Current current__) =>
        return_action__(eSERVER_ERROR.SUCCESS, [.. NewName.Suggest().Where(name => Service.Accounts.FindCharacter(name) == null).Distinct().Take(SuggestedNames)]);

    public override void CreateCharacter(eCharacterClassType classType, string name, t_customizing customizing,
        Delegate_CreateCharacter__out__ return_action__, Current current__)
    {
        name = name.Trim();
        var refusal = !Enum.IsDefined(classType) || classType == eCharacterClassType.None ? eSERVER_ERROR.FAILURE
            : player.Account.Characters.Count >= player.Account.Shared.character_list.character_uids.Length ? eSERVER_ERROR.FAILURE
            : NewName.Judge(name, Service.Accounts);
        if (refusal != eSERVER_ERROR.SUCCESS)
        {
            return_action__(refusal, 0);
            return;
        }
        var character = new NewCharacter(Service).Create(player.Account, classType, name, customizing);
        player.Account.Characters.Add(character);
        player.Account.LastCharacter = character.Uid;
        player.Account.IsChanged = true;
        return_action__(eSERVER_ERROR.SUCCESS, character.Uid);
    }

    public override void SelectCharacterAsync(CharacterUid character_uid, int platform, string ip, Delegate_SelectCharacterAsync__out__ return_action__,
        Current current__)
    {
        if (player.Account.Characters.Find(character => character.Uid == character_uid) is not { } character)
        {
            return_action__(eSERVER_ERROR.FAILURE);
            return;
        }
        if (player.Selected != null) player.LeaveCharacter();
        player.Selected = character;
        player.Account.LastCharacter = character_uid;
        player.Account.IsChanged = true;
        PushRecords(character);
        return_action__(eSERVER_ERROR.SUCCESS);
    }

    public override void LogoutCharacterAsync(Delegate_LogoutCharacterAsync__out__ return_action__, Current current__)
    {
        player.LeaveCharacter();
        return_action__(eSERVER_ERROR.SUCCESS);
    }

    public override void RefreshCharacter(Delegate_RefreshCharacter__out__ return_action__, Current current__) =>
        return_action__(eSERVER_ERROR.SUCCESS, All(player.Character.Tables));

    public override void NextTutorialStep(int currentStep, Delegate_NextTutorialStep__out__ return_action__, Current current__)
    {
        var step = player.Character.Tables.contents_info.First(row => row.type == eContentsInfoType.TutorialStep);
        step.value++;
        var changes = PCTables.Create();
        changes.contents_info.Note(step);
        player.Push(changes);
        return_action__(eSERVER_ERROR.SUCCESS);
    }

    private void PushRecords(Character character)
    {
        player.Lobby.InitPCTables(All(character.Tables));
        player.Lobby.InitPCSharedTables(All(player.Account.Shared));
        player.Lobby.InitGuildInfo(All(GuildInfo.Create()));
        player.Lobby.InitGuildTables(All(GuildTables.Create()));
        player.Lobby.InitFriends(All(character.Friends));
        player.Lobby.InitMailTables(All(character.Mails));
        player.Lobby.InitChatUseCountTables([]);
        if (character.Whispers.Count == 0) return;
        player.Lobby.InitOfflineWhisperList(character.Whispers.Sent());
        character.Whispers.Clear();
    }

    private static T All<T>(T rows) where T : RecordSet<T>, new()
    {
        var copy = rows.CopyTable()!;
        copy.MarkAll(eDirtyFlag.TRANSPORT);
        return copy;
    }
}
