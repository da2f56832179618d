using Engine.Tests.Web;
using TBL;
using UIExtension;

namespace Game.Tests.Data;

public class LoginLoadTests() : GameHost(GameTables.Folder)
{
    [Fact]
    public void All_tables_of_the_list_arrive_and_the_client_is_ready()
    {
        var progress = new List<float>();
        LoginTask_ReadTables.OnReadTablesProgress += progress.Add;
        var task = Load(GameTables.Folder);
        LoginTask_ReadTables.OnReadTablesProgress -= progress.Add;

        Assert.Equal(LoginTaskStatus.Succeeded, task.status);
        Assert.Equal(Enumerable.Range(0, 102).Select(i => i / 102f), progress);
        Assert.DoesNotContain(Logged, entry => entry.Kind == LogKind.Error || entry.Text.Contains("ScriptTable"));
        Assert.Equal(10, Global.ResourceManager.MAX_CONCURRENT_ASSET_ASYNC_LOADING);
        Assert.Equal("Success", TextExtension.SuccessText());
        Assert.False(BannedWordsUtil.IsMatchPermit(BannedWordsUtil.PermitType._NAME, RandomNickName.Compose()));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_damaged_table_is_named_before_the_game_closes(bool cut)
    {
        var folder = GameTables.WithFile("scripttable/english/shop.bytes", bytes =>
        {
            bytes[^1] ^= 1;
            return cut ? bytes[..^9] : bytes;
        });
        var task = Load(folder);
        Assert.Equal(LoginTaskStatus.Running, task.status);
        Assert.Contains((LogKind.Error, "TBL.Shop.Loader"), Logged);
    }

    [Fact]
    public void Texts_for_the_login_are_built_in_and_another_language_falls_back_to_English()
    {
        Assert.Equal("", TextExtension.GetText(2110));
        Global.DataManager.Language = DeviceLanguage.Korean;
        Assert.Equal("모두 동의", TextExtension.GetText(2110));
        Assert.Equal("모두 동의", TextExtension.GetMessageText(2110));

        TableFiles.Reset();
        Global.DataManager.Language = DeviceLanguage.ChineseSimplified;
        Assert.Equal(DeviceLanguage.English, Global.DataManager.Language);
        Assert.Equal("Accept all", TextExtension.GetLgoinMessageText(2110));
        Assert.Equal("English", Preferences.GetString(DataManager.CurrentLanguageSaveKey));
    }

    [Theory]
    [InlineData("Korean", DeviceLanguage.Korean)]
    [InlineData("Klingon", DeviceLanguage.English)]
    [InlineData("23", DeviceLanguage.English)]
    [InlineData("", DeviceLanguage.English)]
    public void A_stored_language_counts_only_if_it_is_one(string stored, DeviceLanguage expected)
    {
        Preferences.SetString(DataManager.CurrentLanguageSaveKey, stored);
        Global.DataManager.LoadCurrentLanguage();
        Assert.Equal(expected, Global.DataManager.Language);
        Assert.Equal(stored, Preferences.GetString(DataManager.CurrentLanguageSaveKey));
    }

    private LoginTask_ReadTables Load(string folder)
    {
        using var server = new WebServer();
        var opening = Global.StartRoutine(GameTables.Open(server, folder, "english").GetEnumerator())!;
        FramesUntil(() => opening.Done);
        var task = new LoginTask_ReadTables();
        task.Run();
        FramesUntil(() => task.status == LoginTaskStatus.Succeeded || Logged.Exists(entry => entry.Text.StartsWith("TBL.")));
        return task;
    }
}
