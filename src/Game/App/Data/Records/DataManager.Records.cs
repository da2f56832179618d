using DB.game;
using DB.game.mail;
using DB.game.pc.shared;
using OutGame;
using ZozivuVIR;

namespace Game;

public sealed partial class DataManager
{
    /// <summary>Held by many: filled, emptied and merged into, never replaced.</summary>
    private readonly PCTables _gameDataTable = PCTables.Create();

    private PCSharedTables _sharedTable = PCSharedTables.Create();
    private MailTables _mailTable = MailTables.Create();
    private CharacterList? _characterList;
    private CharacterUid _last_selected_character_uid;

    /// <summary>The records of the character in play. Setting changes merges them and tells everybody.</summary>
    public PCTables GameDataTable
    {
        get => _gameDataTable;
        set => Merge(value);
    }

    public PCSharedTables SharedTable => _sharedTable;

    public MailTables MailTable => _mailTable;

    /// <summary>The characters of the account, once the lobby told them.</summary>
    public CharacterList? CharacterList => _characterList;

    public CharacterUid last_selected_character_uid => _last_selected_character_uid;

    /// <summary>Takes over all records of a character that enters the game.</summary>
    public void SetGameDataTables(PCTables? gameDataTable)
    {
        if (gameDataTable is null) return;
        _gameDataTable.CopyFrom(gameDataTable);
        _gameDataTable.ArrangeTables();
        _gameDataTable.UpdateAvgEquipItemLevel();
        // Who begins with potions has had no first one.
        if (!PotionSetting.IsChosen) _SetPotion([]);
    }

    /// <summary>Forgets the character; without that, lists that the next one has empty would keep its rows.</summary>
    public void InitGameDataTables(CharacterUid id) => _gameDataTable.OnDestroy();

    /// <summary>Takes over where the character is.</summary>
    public void MergeRecentZone(t_recent_play_zone changes)
    {
        _gameDataTable.recent_play_zone.AffectedTables(changes);
        _gameDataTable.recent_play_zone.ArrangeTables();
    }

    public void SetCharacterList(CharacterList? characterList) => _characterList = characterList;

    public void SetLastSelectedCharacterUid(CharacterUid uid) => _last_selected_character_uid = uid;

    public void SetSharedTables(PCSharedTables? sharedTables)
    {
        _sharedTable = PCSharedTables.Create();
        if (sharedTables is null) return;
        _sharedTable.CopyFrom(sharedTables);
        _sharedTable.ArrangeTables();
    }

    public void UpdateSharedTables(PCSharedTables? sharedTables)
    {
        if (sharedTables is null) return;
        _sharedTable.AffectedTables(sharedTables);
        _sharedTable.ArrangeTables();
    }
}
