/*
 * Checks that the boss book keeps the reader's place, both within one boss's page and in the list
 * of bosses. The tests write table rows and kill records, open UIDictionaryBossScene and then read
 * its widgets by their paths. The list test changes records while the book is open, so it triggers
 * BossDictionaryRewardUpdate to have the list look at them again.
 */
using System.Numerics;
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
        // One click turns to page 2 and the next opens the steps; both differ from a page freshly
        // opened, so a reset would be noticed.
        Click(book, "Body/Content/Boss/Texts/Turn/BtnOn");
        Click(book, "Body/Content/Boss/Texts/Reward/BtnList");
        Manager.OpenUIScene<UIPetScene>();
        Manager.CloseScene(false, false);
        Assert.Equal("2/3", TextOf(book, "Body/Content/Boss/Texts/Turn/Page"));
        Assert.True(book.Transform.Find("Body/Content/Boss/Steps")!.Owner.Active);
        Click(book, "Body/Content/Boss/Texts/Reward/BtnList");
        // Filling the list needs the boss again after the return; the amounts 1|5 make two steps
        // and so two entries.
        Assert.Equal(2, book.Transform.Find("Body/Content/Boss/Steps/Box/Content/List")!.GetComponent<ListView>()!.Count);
    }

    /// <summary>In the fields the character fights on behind the page, and each elite counts.</summary>
    [Fact]
    public void The_list_moves_only_when_another_reward_waits_first()
    {
        const int bosses = 24;
        Rows.Set<DungeonBoss>([.. Enumerable.Range(1, bosses).Select(static boss => $"Monster_ID={boss} NormalKillAmount=1 NormalKillReward=1")]);
        // Just the first and the last boss have a kill whose reward is unpaid (-1), so the first
        // one waiting is at the top and the next one far down.
        RecordHost.Player.boss_dictionary.AddRange(Enumerable.Range(1, bosses).Select(static boss => new t_boss_dictionary { id = boss, kill_amount = [boss is 1 or bosses ? 1 : 0, 0], reward_level = [-1, -1] }));
        var book = Manager.OpenUIScene<UIDictionaryBossScene>()!;
        Frames(2);
        var list = book.GetComponentInChildren<UIDictionaryBossList>()!.GetComponentInChildren<ScrollView>()!.Content;
        Assert.Equal(0, list.AnchoredPosition.Y);
        list.AnchoredPosition = new Vector2(0, 200);
        // The second boss now has a reward waiting as well, but the first still comes before it,
        // so the reader's position of 200 must survive the update.
        RecordHost.Player.boss_dictionary[1].kill_amount[0]++;
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.BossDictionaryRewardUpdate);
        Frames(2);
        Assert.Equal(200, list.AnchoredPosition.Y);
        // Paying the first two leaves boss 24 as the first one waiting, and the list has to move
        // down to it, beyond 200.
        RecordHost.Player.boss_dictionary[0].reward_level[0] = RecordHost.Player.boss_dictionary[1].reward_level[0] = 0;
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.BossDictionaryRewardUpdate);
        Frames(2);
        Assert.InRange(list.AnchoredPosition.Y, 201, 10_000);
    }
}
