using DB;
using DB.game;
using Engine.UI;
using Game.Tests.Ui;
using Protocol.Tests.Tables;
using TBL.BossDictionary;

namespace Game.Tests.Features.Books;

public sealed class BossPageTests : UiHost
{
    private const int Boss = 9;

    /// <summary>The page lets its boss go while another screen lies over it.</summary>
    [Fact]
    public void Who_goes_to_the_shop_reads_on_where_he_was()
    {
        Rows.Set<DungeonBoss>($"Monster_ID={Boss} NormalKillAmount=1|5 NormalKillReward=1|2");
        RecordHost.Player.boss_dictionary.Add(new t_boss_dictionary { id = Boss, kill_amount = [1, 0], reward_level = [0, -1] });
        var book = Manager.OpenUIScene<UIDictionaryBossScene>()!;
        book.ShowBossInfo(new DictionaryData { tblDungeonBoss = DungeonBoss.Map_[Boss], difficultType = DictionaryData.BossDifficultyType.Normal });
        Click(book, "Body/Content/Boss/Texts/Turn/BtnOn");
        Click(book, "Body/Content/Boss/Texts/Reward/BtnList");
        Manager.OpenUIScene<UIPetScene>();
        Manager.CloseScene(false, false);
        Assert.Equal("2/3", TextOf(book, "Body/Content/Boss/Texts/Turn/Page"));
        Assert.True(book.Transform.Find("Body/Content/Boss/Steps")!.Owner.Active);
        Click(book, "Body/Content/Boss/Texts/Reward/BtnList");
        Assert.Equal(2, book.Transform.Find("Body/Content/Boss/Steps/Box/Content/List")!.GetComponent<ListView>()!.Count);
    }
}
