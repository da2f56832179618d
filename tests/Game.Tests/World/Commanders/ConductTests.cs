/*
 * Drives characters on a Meadow and checks what follows from it: the choice of a target and its
 * event, the distance between two bodies, the attack tempo that animation events set, the bonus of
 * titles and the quest that leads to a person. Where a test needs its own rows it replaces a table
 * with Rows.Set. Those rows and the player's records must be in place before the character enters
 * or the lookup runs, since the results are read from them. Frames lets the running game notice
 * what has changed meanwhile.
 */
using DB.game;
using MultiGame;
using Protocol.Tests.Tables;
using TBL.Quest;
using TBL.Title;

namespace Game.Tests.World.Commanders;

/// <summary>What characters do to each other and what the player's records make of them.</summary>
public sealed class ConductTests : CharacterHost
{
    private const int TideCrab = 2001;

    private static PCTables Own => Global.DataManager.GameDataTable;

    [Fact]
    public void A_target_is_told_once_and_no_friend_can_be_one()
    {
        var meadow = new Meadow(eWorldType.HuntingField);
        var own = meadow.EnterOwn();
        var (first, second) = (meadow.Enter<Monster>(meadow.MonsterOf(TideCrab)), meadow.Enter<Monster>(meadow.MonsterOf(TideCrab)));
        var told = new List<bool>();
        // Added only after everybody has entered, so the list holds nothing but the changes made
        // below.
        Global.EventTriggerManager.AddListener(args => told.Add((bool)args[0]), QXEventTriggerType.PlayerTargetChange);

        // Of these attempts only the first raises the event: then come the same target again, the
        // player himself and a monster that may not be targeted.
        own.TargetCharacter = first;
        own.TargetCharacter = first;
        own.TargetCharacter = own;
        second.Battle.IsTargetPossible = false;
        own.TargetCharacter = second;
        Assert.True(first == own.TargetCharacter);
        Assert.Equal([true], told);

        first.Battle.IsTargetPossible = false;
        // The lost target is dropped by the running game and not by the flag itself, so a frame
        // must pass.
        Frames(1);
        Assert.True(own.TargetCharacter == null);
        Assert.Equal([true, false], told);
    }

    [Theory]
    [InlineData(2, 1, 0)]
    [InlineData(10, 1, 7)]
    [InlineData(10, 2, 5.5f)]
    public void Distance_is_measured_between_edges(float apart, float scale, float expected)
    {
        var meadow = new Meadow();
        var (one, other) = (meadow.EnterOwn(), meadow.Enter<Monster>(meadow.MonsterOf(TideCrab, new(apart, 0, 0))));
        (one.Radius, other.Radius, one.ScaleFactor, other.ScaleFactor) = (1.5f, 1.5f, scale, 1);
        // Each radius grows with its own scale and both are taken from the distance of the
        // centres: 10 - 1.5 * 2 - 1.5 = 5.5. Bodies that overlap, as in 2 - 3 = -1, give 0.
        Assert.Equal(expected, one.GetDistanceCommander(other), 0.01f);
        Assert.Equal(float.MaxValue, one.GetDistanceCommander(null));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_animation_slows_its_attack_until_the_next_state(bool isOwn)
    {
        var meadow = new Meadow();
        var player = meadow.EnterOwn();
        if (!isOwn) player = meadow.Enter<Player>(meadow.PlayerOf(eCharacterClassType.Kesso));
        Raise("Slomo,0.3");
        Assert.Equal(0.3f, player.AttackMotionSpeed);
        // None of these three may touch the 0.3: one names a skill, one has a condition that is
        // not met, and one lacks the number.
        Raise("Slomo,0.5", skillID: 1001);
        Raise("Slomo,0.5", AniEvent.EventCondition.GuardianEnchantMax);
        Raise("Slomo");
        Assert.Equal(0.3f, player.AttackMotionSpeed);
        if (isOwn) player.OnAnimStateChange(0, 0, 0);
        else meadow.Level.BaseGameMgr!.HandleAnimState(player.NetworkSceneId, CharacterAnimatorHash.Run, 0, player.TF.Position, 0);
        Assert.Equal(player.Stat.AttackSpeedRatio, player.AttackMotionSpeed);

        void Raise(string text, AniEvent.EventCondition condition = AniEvent.EventCondition.None, int skillID = 0) =>
            player.OnAnimationEvent1Float(new AniEvent { eventFuctionParameter = text, condition = condition, skillID = skillID });
    }

    [Fact]
    public void Titles_count_until_they_run_out()
    {
        Rows.Set<TitleTable>("TitleID=1 MaintainType=None StatType=AttackPower StatValue=1", "TitleID=2 MaintainType=Period StatType=AttackPower StatValue=10",
            "TitleID=3 MaintainType=Time StatType=AttackPower StatValue=100");
        var now = NetworkDevice.Now;
        // Title 1 has no period, so its date does not matter. Title 2 has a second left, title 3
        // ended a second ago and 77 has no row, which leaves 1 and 2.
        Own.title = [new t_title { title_id = [1, 2, 3, 77], expire_date = [now, now.AddSeconds(1), now.AddSeconds(-1), now] }];
        var own = new Meadow().EnterOwn();
        Assert.Equal([1, 2], own.TitleInfos.Select(title => (int)title.titleId));
        var withBoth = own.Stat.FinalStatDic[eStatType.AttackPower];

        var told = 0;
        Global.EventTriggerManager.AddListener(_ => told++, QXEventTriggerType.TitleChange);
        // Two seconds pass the end of title 2. Its 10 points must go, and the event must come once
        // although three frames run.
        NetworkDevice.SetNow(now.AddSeconds(2));
        Frames(3);
        Assert.Equal([1], own.TitleInfos.Select(title => (int)title.titleId));
        Assert.Equal((withBoth - 10, 1), (own.Stat.FinalStatDic[eStatType.AttackPower], told));
    }

    [Fact]
    public void The_main_quest_leads_to_somebody_before_all_others()
    {
        Rows.Set<QuestTask>("TaskID=11 TargetType=Npc TargetID=7", "TaskID=12 TargetType=Npc TargetID=7", "TaskID=13 TargetType=Monster TargetID=7", "TaskID=14 TargetType=Npc TargetID=8");
        Rows.Set<QuestGroup>("QuestID=1 QuestType=Sub TaskID=11", "QuestID=2 QuestType=Main TaskID=12", "QuestID=3 QuestType=Main TaskID=13", "QuestID=4 QuestType=Main TaskID=14");
        // Quest 3 wants a monster and quest 4 is completed. Quests 1 and 2 both lead to person 7,
        // and the main one wins although it stands last. Person 8 is wanted only by the completed
        // quest.
        Own.quest = [new t_quest { id = 3 }, new t_quest { id = 4, completed = true }, new t_quest { id = 1 }, new t_quest { id = 2 }];
        Assert.Equal(12, NonPlayer.GetQuest(7)?.TaskID);
        Assert.False(NonPlayer.IsQuest(8));
    }
}
