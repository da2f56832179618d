/*
 * Prepares the tables that the screens before the game need, so that derived tests can open those
 * screens at once. The constructor reads the tables and then initialises the message texts and the
 * banned words from them. Own and OpenBundles add characters and bundled content for the tests
 * that want them.
 */
using DB.game;
using OutGame;
using TBL;
using Game.Tests.Data;
using Game.Tests.Ui;

namespace Game.Tests.Login;

/// <summary>The client with the tables that the screens before the game read.</summary>
public abstract class ScreenHost : UiHost
{
    protected ScreenHost()
    {
        Read<TBL.Message_UI.Loader>();
        Read<TBL.MessagePopupTable.Loader>();
        Read<TBL.PlayerCreateTable.Loader>();
        Read<TBL.PlayerTable.Loader>();
        Read<TBL.PathInfoTable.Loader>();
        Read<TBL.ItemTable.Loader>();
        Read<TBL.BannedWords.Loader>();
        // Has to follow the reads above, as does the set-up of the banned words.
        UIExtension.TextExtension.InitMessageTables();
        BannedWordsUtil.Init();
    }

    /// <summary>Lets bodies and introductions be found, as after the game's start.</summary>
    protected void OpenBundles() => GameTables.Open(Path.Combine(AppContext.BaseDirectory, "../../../content"), FramesUntil);

    /// <summary>Gives the account a character of each class.</summary>
    protected static void Own(params eCharacterClassType[] classes)
    {
        var list = new CharacterList { characterList = [], battlePowerList = [], guardianList = [], characterNameList = [], customizingList = [], equipmentList = [], costumeEquipmentList = [] };
        foreach (var (number, classType) in classes.Index())
        {
            // Numbers start at 1 and levels at 5: two classes give characters 1 and 2 with levels
            // 5 and 6, named "Nr 0" and "Nr 1".
            var uid = new CharacterUid((ulong)number + 1);
            list.characterList.Add(new t_character { character_uid = uid, class_type = classType, level = (short)(number + 5) });
            list.characterNameList.Add(new t_character_name { character_uid = uid, name = $"Nr {number}" });
        }
        Global.DataManager.SetCharacterList(list);
    }

    protected static bool IsShown(Component widget, string path) => widget.Transform.Find(path)!.Owner.Active;

    protected static void Read<T>() where T : ILoader, new()
    {
        var table = new T();
        // The loader is dropped after reading. A table that Assets does not find ends in an
        // exception here, not in an empty table.
        table.ReadStream(new MemoryStream(Assets.Load<byte[]>("ScriptTable/English/" + table.GetFileName())!));
    }
}
