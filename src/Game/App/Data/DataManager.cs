using DB;
using MultiGame;
using TBL;
using UIExtension;

namespace Game;

/// <summary>The game's tables, its texts in the player's language, and the records of the character in play.</summary>
public sealed partial class DataManager : GlobalManager<DataManagerSetting>
{
    public override void OnAppStart(ManagerSetting? managerSetting)
    {
        base.OnAppStart(managerSetting);
        TableFiles.Reset();
        TextExtension.Reset();
        LoadCurrentLanguage();
        CreateRootObject("DataManger");
        ServeRules();
    }

    public override void OnAppEnd() => DestroyRootObject();

    /// <summary>The rules of tables and records are shared with the servers; here is what they ask of a client.</summary>
    private void ServeRules()
    {
        TableHost.Warn = Log.Warning;
        TableHost.Text = TextExtension.GetText;
        TableHost.PlayerClass = () => _gameDataTable.class_type;
        RecordHost.Player = _gameDataTable;
        RecordHost.Now = () => NetworkDevice.Now;
        RecordHost.OpenMessagePopup = id => Global.UIManager.OpenMsgPopup(id);
        RecordHost.ItemDescription = TextExtension.GetItemDesc;
        SceneHost.MyPlayer = static () => OwnPlayer.Current?.NetworkSceneId ?? -1;
        SceneHost.Guild = static () => GuildManager.Tables?.info.guild_uid ?? default;
    }
}
