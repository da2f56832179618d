/*
 * Opens a store with a shortened shop table and an altered title table, and expects an error for
 * both while the login task keeps running.
 */
namespace Game.Tests.Data;

public class DamagedTableTests : GameHost
{
    /// <summary>
    /// Static, because the constructor passes it to the base before instance members can be used.
    /// </summary>
    private static readonly string s_folder = GameTables.Damaged(cut: "shop", changed: "title");

    public DamagedTableTests() : base(s_folder)
    {
    }

    [Fact]
    public void Damaged_tables_are_named_before_the_game_closes()
    {
        GameTables.Open(s_folder, FramesUntil);
        var task = new LoginTask_ReadTables();
        task.Run();
        FramesUntil(() => Logged.Contains((LogKind.Error, "TBL.Title.Loader")));
        Assert.Contains((LogKind.Error, "TBL.Shop.Loader"), Logged);
        Assert.Equal(LoginTaskStatus.Running, task.status);
    }
}
