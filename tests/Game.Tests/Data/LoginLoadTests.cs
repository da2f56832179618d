/*
 * Loads the shipped tables through the login task and checks the texts and languages a client has
 * around that moment. The first test opens the store, runs the task and waits for success before
 * it looks anything up. The others need no loaded tables: they use built-in texts and the stored
 * language preference.
 */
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
        var task = new LoginTask_ReadTables();
        GameTables.Open(GameTables.Folder, FramesUntil);
        task.Run();
        FramesUntil(() => task.status == LoginTaskStatus.Succeeded);
        // The event is static and would outlive the test. Removal works because both delegates
        // name the same method of the same list.
        LoginTask_ReadTables.OnReadTablesProgress -= progress.Add;

        Assert.True(progress.Count > 100, $"{progress.Count} tables");
        // Progress is told before each table counts as done: four tables would give 0, 0.25, 0.5
        // and 0.75, never 1.
        Assert.Equal(Enumerable.Range(0, progress.Count).Select(i => i / (float)progress.Count), progress);
        // This store holds the tables alone, no levels.
        Assert.DoesNotContain(Logged, entry => entry.Text.Contains("ScriptTable") && !entry.Text.Contains("/level_"));
        Assert.Equal("Please enter a name.", Global.DataManager.GetMessageFromID(TBL.MessagePopupTable.MessagePopup.Map_[9000000].ContentMsgID));
        // A match means that the name is refused, so composed names must give false.
        Assert.False(BannedWordsUtil.IsMatchPermit(BannedWordsUtil.PermitType._NAME, RandomNickName.Compose()));
        Assert.All(Enumerable.Range(0, 200), _ => Assert.InRange(RandomNickName.Compose().Length, 2, 8));
    }

    [Fact]
    public void Texts_for_the_login_are_built_in_and_another_language_falls_back_to_English()
    {
        Assert.Equal("", TextExtension.GetText(2110));
        Global.DataManager.Language = DeviceLanguage.Korean;
        Assert.Equal("모두 동의", TextExtension.GetText(2110));
        Assert.Equal("모두 동의", TextExtension.GetMessageText(2110));

        TableFiles.Reset();
        // A language that cannot be used is replaced by English, and the replacement is also
        // stored.
        Global.DataManager.Language = DeviceLanguage.ChineseSimplified;
        Assert.Equal(DeviceLanguage.English, Global.DataManager.Language);
        Assert.Equal("Accept all", TextExtension.GetLgoinMessageText(2110));
        Assert.Equal("English", Preferences.GetString(DataManager.CurrentLanguageSaveKey));
    }

    /// <summary>
    /// Enum parsing in .NET accepts numbers too, so "23" makes sure that only names count.
    /// </summary>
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
        // Loading falls back without overwriting what was stored.
        Assert.Equal(stored, Preferences.GetString(DataManager.CurrentLanguageSaveKey));
    }
}
