/*
 * Checks how quest changes reach the player: last words, reward, first words of the next quest,
 * the tracker's list, and the walk to a task. Most tests send rows through Change, as the channel
 * would, and announce a finished quest with Complete beforehand; they then step frames and look at
 * Talk, Reward and Listed. Talks and rewards wait in line, so a step needs the window before it
 * closed and a few frames to pass. The world starts with the quest Lamp accepted, which is why it
 * turns up in the expected lists.
 */
using System.Numerics;
using DB.game;
using Engine.UI;
using Game.Tests.Features.Map;
using Game.Tests.Ui;
using Game.Tests.World.Commanders;
using OutGame;
using TBL.Quest;
using TBL.RewardTable;
using ZozivuVIR;

namespace Game.Tests.Features.Quest;

/// <summary>What a player sees of his quests while the servers change them.</summary>
public sealed class QuestTests : MapHost
{
    /// <summary>Has last words, and the one after it first ones.</summary>
    private const int Lighthouse = 105, Oil = 106;
    private const int Lamp = 100, Mouse = 202, Barnaby = 107;

    /// <summary>
    /// Sum of the levels announced by PlayerLevelup, so a test can tell when the announcement came
    /// and that it came once.
    /// </summary>
    private int _levels;

    public QuestTests() => Global.EventTriggerManager.AddListener(OnLevelUp, QXEventTriggerType.PlayerLevelup);

    private static UIQuestQuickWidget Tracker => Global.UIManager.FindChildHUD<UIQuestQuickWidget>(eHUDName.QuestQuick)!;

    /// <summary>
    /// Looked up anew at each reading, so it is null once the box is gone and may be another box
    /// after a change. Keep it in a variable to compare one box over time.
    /// </summary>
    private static UIConversationBox? Talk => Global.UIManager.GetUI<UIConversationBox>();

    private static UIQuestCompletePopup? Reward => Global.UIManager.GetUI<UIQuestCompletePopup>();

    /// <summary>From top to bottom.</summary>
    private static int[] Listed =>
        [.. Tracker.Owner.GetComponentsInChildren<UIQuestQuickContainer>().OrderBy(entry => entry.Transform.SiblingIndex).Select(entry => entry.questInfo!.tblQuestGroup.QuestID)];

    [Fact]
    public void A_quest_ends_with_its_last_words_and_its_reward_before_the_next_one_speaks()
    {
        Change(Row(Lighthouse, 3, eDirtyFlag.INSERT));
        Assert.Contains(Lighthouse, Listed);

        // The clear event comes before the row that removes the quest, because it carries the
        // reward which the later popup shows.
        Complete(Lighthouse, levelUp: 1);
        Change(Row(Lighthouse, 3, eDirtyFlag.DELETE, completed: true), Row(Oil, 0, eDirtyFlag.INSERT));
        Assert.Contains(Texts(Talk!), text => text.Contains("Mind the door."));
        // The finished quest keeps its place in the list while its last words are still being
        // spoken.
        Assert.Contains(Lighthouse, Listed);
        Assert.Null(Reward);

        Talk!.OnSkip();
        Frames(3);
        Assert.Contains("Number Nought", Texts(Reward!));
        Assert.Contains($"{FixedReward.Map_[QuestGroup.Map_[Lighthouse].RewardID].EXP}", Texts(Reward!));
        // The level is held back while the reward is being read, and is announced when the popup
        // closes.
        Assert.Equal((0, true), (_levels, Talk == null));
        Global.UIManager.OnBackButton();
        Frames(3);
        Assert.Equal((1, true), (_levels, Reward == null));
        Assert.Contains(Texts(Talk!), text => text.Contains("The toll crabs take"));
        Assert.Equal([Lamp, Oil], Listed);
    }

    [Fact]
    public void Whoever_looks_at_a_quest_sees_all_that_it_gives()
    {
        var details = Global.UIManager.OpenUI<UIQuestViewerPopup>(false)!;
        foreach (var quest in QuestGroup.Array_)
        {
            details.SelectGroup(new QuestInfo { tblQuestGroup = quest });
            var gives = FixedReward.Map_[quest.RewardID].Parts(DB.RecordHost.Player.class_type, Enum.GetValues<RewardKind>());
            // Costs are drawn as cost buttons and the rest as item slots, so both together must
            // match the parts of the reward. The popup is the same for all quests, and leftovers
            // would show up here.
            Assert.Equal(gives.Count(), details.Owner.GetComponentsInChildren<RewardItemSlot>().Count + details.Owner.GetComponentsInChildren<UICostButton>().Count);
        }
    }

    [Fact]
    public void Nobody_speaks_before_the_player_has_read_what_his_reward_opens()
    {
        Change(Row(Lighthouse, 3, eDirtyFlag.INSERT));
        Complete(Lighthouse);
        Change(Row(Lighthouse, 3, eDirtyFlag.DELETE, completed: true), Row(Oil, 0, eDirtyFlag.INSERT));
        Talk!.OnSkip();
        Frames(3);

        // The service is told first.
        Reward!.OnEvent_BackButton();
        // A request under way holds the next talk back even though no window is open.
        Global.UIManager.OnNetworkCommunicationProgress(true, true);
        Frames(3);
        Assert.Null(Talk);
        // The popup opens before the request ends, so there is no free frame between the two in
        // which the talk could slip in.
        var news = Global.UIManager.OpenUI<UIContentsNotiPopup>(false)!;
        Global.UIManager.OnNetworkCommunicationProgress(false, true);
        Frames(3);
        Assert.Null(Talk);
        news.OnClose(true);
        Frames(3);
        Assert.NotNull(Talk);
    }

    /// <summary>It would lie over the way to stand up, or begin behind the loading screen and have the next place's page over it.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Nobody_speaks_to_the_fallen_before_he_stands_here_or_elsewhere(bool leaves)
    {
        Own.AddAndRunQXComponent<Fallen>();
        Change(Row(Oil, 0, eDirtyFlag.INSERT));
        Frames(10);
        Assert.Null(Talk);
        // Both ways out of the fallen state must release the waiting talk: a journey to another
        // place, or standing up here.
        if (leaves) Main.Instance.RequestJoinWorld(eWorldType.Town, UpperTown, 0, 0);
        else Own.ExitProcess<Fallen>();
        FramesUntil(() => Talk != null);
        Frames(10);
        // The HUD stays hidden ten frames after the talk began, so the end of the journey has not
        // brought it back over the talk.
        Assert.False(Global.UIManager.hud!.GetComponent<Canvas>()!.Enabled);
    }

    /// <summary>The talk would close the room, and there is no world behind it.</summary>
    [Fact]
    public void Nobody_speaks_to_who_has_left_his_character_for_a_partys_room()
    {
        // Takes the player's own body out of the world as well, while the quest row still arrives.
        Global.ObjectManager.AllDestroy();
        Change(Row(Oil, 0, eDirtyFlag.INSERT));
        Frames(10);
        Assert.Null(Talk);
    }

    /// <summary>A new level may begin a quest at any moment, also while the character fights by itself.</summary>
    [Fact]
    public void Nobody_speaks_to_who_writes_or_rests()
    {
        Input.Writing = true;
        Change(Row(Oil, 0, eDirtyFlag.INSERT));
        Frames(10);
        Assert.Null(Talk);
        // Power saving begins before the writing ends, so the two reasons to wait overlap and
        // neither leaves a gap.
        Global.UIManager.TogglePowerSavingMode(true);
        Input.Writing = false;
        Frames(10);
        Assert.Null(Talk);
        Global.UIManager.ClosePowerSaveMode();
        Frames(3);
        Assert.NotNull(Talk);
    }

    /// <summary>He would stand and listen amid the fight, and its end would cut the words off.</summary>
    [Fact]
    public void Nobody_speaks_to_who_fights_in_a_dungeon_before_he_is_back()
    {
        Change(Row(Lighthouse, 3, eDirtyFlag.INSERT));
        // Only the world type is switched, not the map; that is enough to hold talks and rewards
        // back.
        Global.GameManager.IngameSetting.WorldType = eWorldType.Dungeon;
        Complete(Lighthouse);
        Change(Row(Lighthouse, 3, eDirtyFlag.DELETE, completed: true), Row(Oil, 0, eDirtyFlag.INSERT));
        Frames(10);
        Assert.Equal((null, null), (Talk, Reward));
        // His list goes on meanwhile: what is handed in there cannot be a second time, and what he hunts counts.
        Assert.Equal([Lamp, Oil], Listed);
        Global.GameManager.IngameSetting.WorldType = eWorldType.Town;
        Frames(3);
        Assert.Contains(Texts(Talk!), text => text.Contains("Mind the door."));
    }

    [Fact]
    public void Quests_that_end_together_show_a_reward_each_and_one_that_is_given_up_shows_none()
    {
        // Three quests arrive at once, but one skip clears the way, after which the completed ones
        // can show their rewards.
        Change(Row(Barnaby, 2, eDirtyFlag.INSERT), Row(Mouse, 2, eDirtyFlag.INSERT), Row(Lamp + 1, 1, eDirtyFlag.INSERT));
        Talk!.OnSkip();
        Frames(3);
        Complete(Barnaby);
        Complete(Mouse);
        // Lamp + 1 is deleted without the completed mark and without a clear event, which is how a
        // quest is given up.
        Change(Row(Barnaby, 2, eDirtyFlag.DELETE, completed: true), Row(Lamp + 1, 1, eDirtyFlag.DELETE), Row(Mouse, 2, eDirtyFlag.DELETE, completed: true));
        // Rewards come one at a time, in the order in which the quests were completed.
        foreach (var title in (string[])["What Barnaby Remembers", "A Mouse with References"])
        {
            Assert.Contains(title, Texts(Reward!));
            Reward!.OnEvent_BackButton();
            Frames(3);
        }
        Assert.Null(Reward);
        Assert.Equal([Lamp], Listed);
    }

    [Fact]
    public void Quests_that_change_meanwhile_cover_neither_last_words_nor_reward()
    {
        Change(Row(Lighthouse, 3, eDirtyFlag.INSERT));
        Complete(Lighthouse, levelUp: 1);
        Change(Row(Lighthouse, 3, eDirtyFlag.DELETE, completed: true));
        // Kept so that the later comparison proves it is the very same box, and not a new one with
        // similar words.
        var lastWords = Talk;
        Change(Row(Oil, 0, eDirtyFlag.INSERT));
        Change(Row(Lamp, 0, eDirtyFlag.UPDATE));
        Assert.Equal((lastWords, null), (Talk, Reward));

        lastWords!.OnSkip();
        Frames(3);
        Assert.Equal((true, true), (Reward != null, Talk == null));
        // Whoever is led elsewhere has his reward all the same.
        Global.UIManager.MoveTopUI();
        Frames(3);
        Assert.Equal(1, _levels);
        Assert.Contains(Texts(Talk!), text => text.Contains("The toll crabs take"));
    }

    [Fact]
    public void A_talk_that_another_one_replaces_leaves_the_player_to_that_one()
    {
        Global.QuestManager.OpenConversationBox(Lamp, null);
        Frames(2);
        Global.QuestManager.OpenConversationBox(Lighthouse, null);
        Frames(2);
        // Closing the first talk must not give input and HUD back while the second one is open.
        Assert.Equal((false, false), MayPlay());
        Global.UIManager.MoveTopUI();
        Frames(2);
        Assert.Equal((true, true), MayPlay());

        static (bool, bool) MayPlay() =>
            (Level.Instance!.GetGameMgr<BaseGameManager>()!.PlayerController!.IsEnableInput, Global.UIManager.hud!.GetComponent<Canvas>()!.Enabled);
    }

    /// <summary>It would lie over the message, and then over the title.</summary>
    [Fact]
    public void Nobody_goes_on_speaking_to_who_has_lost_the_connection()
    {
        Change(Row(Lighthouse, 3, eDirtyFlag.INSERT));
        Complete(Lighthouse);
        Change(Row(Lighthouse, 3, eDirtyFlag.DELETE, completed: true), Row(Oil, 0, eDirtyFlag.INSERT));
        Assert.NotNull(Talk);
        Main.Instance.ExceptionTransitionScene(1001, isCloseServer: false);
        Frames(5);
        Assert.Equal((null, null), (Talk, Reward));
    }

    [Fact]
    public void A_window_that_is_gone_keeps_nobody_waiting()
    {
        Change(Row(Lighthouse, 3, eDirtyFlag.INSERT));
        Complete(Lighthouse);
        Change(Row(Lighthouse, 3, eDirtyFlag.DELETE, completed: true));
        // Destroys the window without its own closing steps. The line of waiting windows has to
        // notice that it is gone, first for the talk and then for the reward.
        EngineObject.Destroy(Talk!.Owner);
        Frames(3);
        EngineObject.Destroy(Reward!.Owner);
        Frames(3);
        Assert.Equal([Lamp], Listed);
    }

    [Fact]
    public void The_list_has_main_quests_first_and_tells_what_waits_for_a_higher_level()
    {
        Change(Row(301, 0, eDirtyFlag.INSERT), Row(Mouse, 0, eDirtyFlag.INSERT), Row(103, 1, eDirtyFlag.INSERT));
        SkipTalks();
        Frames(2);
        // The order is neither that of arrival (301, 202, 103) nor that of the numbers.
        Assert.Equal([Lamp, 103, 301, Mouse], Listed);

        // The baker's first quest asks for level 2.
        Tracker.SelectQuestGroup(QuestWidgetGroup.NotProgress);
        Frames(2);
        Assert.Empty(Listed);
        // While Mouse is in the records, quest 201 is not offered. Once its row is gone, 201 is
        // listed even though level 1 is too low for it, and the dot stays away.
        Change(Row(Mouse, 0, eDirtyFlag.DELETE));
        Frames(2);
        Assert.Equal([201], Listed);
        Assert.Null(Find(Tracker, "Dot"));
        // The event tells how many levels were gained, not the level reached, so the records must
        // hold the new level before it is sent.
        Global.DataManager.GameDataTable.character.level = 2;
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.PlayerLevelup, 1);
        Tracker.SelectQuestGroup(QuestWidgetGroup.Progress);
        Assert.NotNull(Find(Tracker, "Dot"));
    }

    [Fact]
    public void A_press_leads_to_the_task_and_another_one_hands_it_in()
    {
        var maud = Global.ObjectManager.FindByNID<NonPlayer>(1001)!;
        Hand.Press(Key.Q);
        Assert.Equal((AutoMoveManager.TargetType.Quest, 1001), (Walk.AutoMoveTargetType, Walk.AutoMoveTargetId));
        // Whatever gate she sits before is not meant.
        Assert.True(QXOpenUIProp.IsLedToSomebody);
        // A press during the walk stops it instead of starting it again.
        Hand.Press(Key.Q);
        Assert.False(Walk.IsAutoMove);

        // Maud has gone for a stroll, and goes on while somebody comes.
        maud.TF.Position = new Vector3(-4, 0, 17);
        Hand.Press(Key.Q);
        Frames(30);
        // Moves her while the player is on his way, so a walk to the place she had at the press
        // would end out of reach.
        maud.TF.Position = new Vector3(5, 0, 14);
        FramesUntil(() => Talk != null);
        Assert.InRange(Vector3.Distance(Own.GetPosition(), maud.GetPosition()), 0, 4);
        SkipTalks();
        Frames(60);
        // The talk fulfils the task but does not hand it in: the index stays 0 and the entry is
        // marked done until the next press.
        Assert.Equal(0, Global.DataManager.GameDataTable.quest[0].task_index);
        Assert.NotNull(Find(Tracker, "Done"));

        Hand.Press(Key.Q);
        Frames(60);
        Assert.Equal((1, false), (Global.DataManager.GameDataTable.quest[0].task_index, Walk.IsAutoMove));
        Assert.Contains("Chase Tide Crabs off the flats", Texts(Tracker));
        Assert.Null(Find(Tracker, "Done"));
    }

    [Fact]
    public void A_press_on_the_way_to_a_quest_stops_from_its_page_and_when_its_task_is_done_too()
    {
        Hand.Press(Key.Q);
        Tracker.Owner.GetComponentInChildren<UIQuestQuickContainer>()!.OnClick_ShowQuestInfo();
        Frames(2);
        // The page's button has the same double role as the key, and reads "Stop" while the walk
        // lasts.
        var press = Global.UIManager.GetUI<UIQuestViewerPopup>()!.Transform.Find("Box/Foot/BtnGo")!.GetComponent<Button>()!;
        Assert.Equal(["Stop"], Texts(press));
        press.OnClick.Invoke();
        Frames(2);
        Assert.False(Walk.IsAutoMove);

        Hand.Press(Key.Q);
        // The service counts the task as done during the walk. The next press still only stops the
        // walk, leaving the index at 0, and it takes one more to hand the task in.
        Await(Requests.Ask(static server => server.RequestActionAsync(1001, eObjectActionType.NPC_Conversation, Own.GetPosition())));
        Assert.True(Walk.IsAutoMove);
        Hand.Press(Key.Q);
        Frames(60);
        Assert.Equal((0, false), (Global.DataManager.GameDataTable.quest[0].task_index, Walk.IsAutoMove));
        Hand.Press(Key.Q);
        Frames(60);
        Assert.Equal(1, Global.DataManager.GameDataTable.quest[0].task_index);
    }

    /// <summary>His line would close half-written, and its next letters turn the pages.</summary>
    [Fact]
    public void Who_writes_on_the_way_to_somebody_is_spoken_to_when_he_has_finished()
    {
        var maud = Global.ObjectManager.FindByNID<NonPlayer>(1001)!;
        Hand.Press(Key.Q);
        Input.Writing = true;
        FramesUntil(maud.IsWithinReach);
        Frames(120);
        // He has arrived, yet the walk counts as running: it waits for the writing to end and then
        // opens the talk without another press.
        Assert.Equal((null, true, true), (Talk, Walk.IsAutoMove, maud.IsWithinReach()));
        Input.Writing = false;
        FramesUntil(() => Talk != null);
    }

    [Theory]
    [InlineData(QuestWidgetGroup.Progress)]
    [InlineData(QuestWidgetGroup.NotProgress)]
    public void Who_lies_there_is_led_to_no_quest(QuestWidgetGroup group)
    {
        // The baker's quest asks for level 2, so the second group also has an entry that could
        // lead somewhere. The press after he stands up proves that it does.
        Global.DataManager.GameDataTable.character.level = 2;
        Tracker.SelectQuestGroup(group);
        Frames(2);
        Own.AddAndRunQXComponent<Fallen>();
        Hand.Press(Key.Q);
        Assert.False(Walk.IsAutoMove);
        Own.ExitProcess<Fallen>();
        Hand.Press(Key.Q);
        Assert.True(Walk.IsAutoMove);
    }

    /// <summary>What the quest asks for is done where it leads, and not where he took the other body.</summary>
    [Fact]
    public void Who_becomes_his_guardian_on_the_way_to_a_quest_goes_on()
    {
        const int Nan = 104, WalkToNan = 1041, LittleWick = 305;
        Change(Row(Nan, 0, eDirtyFlag.INSERT));
        SkipTalks();
        Walk.SetAutoMoveQuest(WalkToNan);
        Frames(30);
        var now = NetworkDevice.Now;
        Own.GuardianUseActiveSkill(LittleWick, now.AddSeconds(60), now.AddSeconds(12), useAttack: false);
        Frames(30);
        // Measured after the change of body has had 30 frames, so the distance covered next
        // belongs to the guardian alone.
        var place = Own.GetPosition();
        Frames(60);
        Assert.Equal((true, true, WalkToNan), (Own.GetTransformState(), Walk.IsAutoMove, Walk.AutoMoveTargetId));
        Assert.True(Vector3.Distance(place, Own.GetPosition()) > 1);
    }

    [Fact]
    public void Quests_that_make_room_for_who_speaks_take_no_clicks()
    {
        var entry = Tracker.GetContainerRectTrans(Lamp)!;
        var narrow = entry.Size.X;
        var speaker = Global.UIManager.FindChildHUD<UIThumbnailConversationBox>(eHUDName.ThumbnailConversationBox)!;
        speaker.Init(1, null);
        // While the speaker has the room, a click leaves the entry as narrow as before. The same
        // click after FinalizeHUD widens it, which shows that the first one did hit the entry.
        Assert.Equal(narrow, WidthAfterClick());
        speaker.FinalizeHUD();
        Assert.True(WidthAfterClick() > narrow);

        float WidthAfterClick()
        {
            Frames(2);
            Hand.Click(Hand.MiddleOf(entry, "Icon"));
            Frames(20);
            return entry.Size.X;
        }
    }

    [Fact]
    public void In_a_battle_a_press_leads_nowhere_and_says_so()
    {
        const int TwoFloors = 219;
        Change(Row(TwoFloors, 0, eDirtyFlag.INSERT));
        SkipTalks();
        // Set after the first talk has been skipped, so that the talk itself is not held back by
        // the battle.
        Global.GameManager.IngameSetting.WorldType = eWorldType.Velmarch;
        Tracker.QuestAction(Tracker.questList.Find(static info => info.tblQuestGroup.QuestID == TwoFloors)!);
        Assert.Null(Global.UIManager.GetUI<UIVelmarchLobbyScene>());
        Assert.Equal((true, false), (Global.UIManager.HasMsgPopup, Walk.IsAutoMove));
    }

    [Fact]
    public void A_notice_tells_of_progress_and_not_that_the_player_has_looked_at_a_hunt()
    {
        const int Wicklings = 102;
        var notices = Global.UIManager.FindChildHUD<UIQuestNotice>(eHUDName.QuestNotice)!;
        Change(Row(Wicklings, 0, eDirtyFlag.INSERT));
        SkipTalks();
        // An update with the quantity still 0 is no progress, so no count may appear. The next row
        // raises it to 1 and gives " 1/10".
        Change(Row(Wicklings, 0, eDirtyFlag.UPDATE));
        Assert.DoesNotContain(Texts(notices), static text => text.EndsWith("/10"));
        var caught = Row(Wicklings, 0, eDirtyFlag.UPDATE);
        caught.quantity = 1;
        Change(caught);
        Assert.Contains(Texts(notices), static text => text.EndsWith(" 1/10"));
    }

    public override void Dispose()
    {
        // Takes off the listener that the constructor added; method and event type have to be the
        // same as there.
        Global.EventTriggerManager.DetachListener(OnLevelUp, QXEventTriggerType.PlayerLevelup);
        base.Dispose();
    }

    /// <summary>
    /// Quantity keeps its default of 0 unless the caller sets it on the returned row.
    /// </summary>
    private static t_quest Row(int id, int task, eDirtyFlag what, bool completed = false) =>
        new() { character_uid = Global.DataManager.GameDataTable.character_uid, id = id, task_index = task, eflag = what, completed = completed };

    /// <summary>The channel tells of changed quests.</summary>
    private void Change(params t_quest[] rows)
    {
        var changes = PCTables.Create();
        changes.quest.AddRange(rows);
        // The assignment merges rather than replaces: quests that the rows do not name, such as
        // Lamp, stay listed. The flag of a row decides whether it is added, updated or removed.
        Global.DataManager.GameDataTable = changes;
        Frames(2);
    }

    /// <summary>
    /// Announces the end of a quest without touching its row, so callers send the deletion
    /// themselves.
    /// </summary>
    private static void Complete(int quest, int levelUp = 0) =>
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.QuestClear, quest, new RewardInfo { levelUp = levelUp });

    private void SkipTalks()
    {
        // Closing one talk can let the next in line open within the two frames, so this goes on
        // until none is left.
        while (Talk is { } talk)
        {
            talk.OnSkip();
            Frames(2);
        }
    }

    private void OnLevelUp(object[] evt) => _levels += (int)evt[0];
}
