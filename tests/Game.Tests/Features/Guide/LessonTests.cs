/*
 * Plays the forced lessons as a player meets them, with keys and clicks, against a server that
 * only notes what is saved. A test sets the saved progress and the quest, mostly through
 * BeginAfter, and Begin restarts the manager so that it chooses a lesson from them. From then on
 * the tests watch two things: whether a lesson is playing, and whether its overlay exists or is
 * shown. A lesson can be chosen without playing, so ForceTutorialInfo alone does not prove that
 * one is on the screen.
 */
using DB;
using DB.game;
using Engine.UI;
using Game.Tests.Features.Map;
using Game.Tests.Ui;
using Game.Tests.World.Commanders;
using Game.Tests.World.Stage;
using MultiGame;
using Protocol.Tests.Tables;
using Shared;
using TBL.PathInfoTable;
using TBL.Tutorial;

namespace Game.Tests.Features.Guide;

public sealed class LessonTests : MapHost
{
    private const string Page = "TutorialPrefabName=PotionLesson TutorialEndType=TouchTutorial";

    /// <summary>
    /// xUnit makes a new instance of the class for each test, so the list of saved steps starts
    /// empty.
    /// </summary>
    private readonly School _school = new();

    public LessonTests() => Finish(Connect());

    private static TutorialInfoManager Lessons => Global.TutorialManager;

    /// <summary>
    /// Looked up at each use, because the overlay comes and goes with the lesson; null means that
    /// none is there.
    /// </summary>
    private static UIForceTutorial? Overlay => Global.UIManager.GetUI<UIForceTutorial>();

    private static UIQuestQuickWidget Tracker => Global.UIManager.FindChildHUD<UIQuestQuickWidget>(eHUDName.QuestQuick)!;

    [Fact]
    public void The_first_lesson_lets_the_player_press_the_quest_and_nothing_else()
    {
        Begin();
        Assert.True(Lessons.IsPlaying() && !Widget.Owner.Active);
        // A running lesson refuses other pages. The same call gives a page in the next test, once
        // the lesson has been skipped.
        Assert.Null(Global.UIManager.OpenUI<UIInventoryEquipPage>(false));
        Click(Tracker, "Offered");
        Assert.Equal(QuestWidgetGroup.Progress, Tracker.GetQuestWidgetGroup());

        // The first press only shows what it is about.
        Click(Tracker, "Icon");
        Frames(10);
        Click(Tracker, "Talk to Maud Tallow");
        Assert.Equal((true, false, true, true), (Walk.IsAutoMove, Lessons.IsPlaying(), Overlay == null, Widget.Owner.Active));
        // Lesson 101 is saved twice: as begun, then as completed.
        Assert.Equal([(101, false), (101, true)], _school.Kept);
    }

    [Fact]
    public void Whoever_skips_a_lesson_is_asked_and_gets_the_next_at_its_own_time()
    {
        Begin();
        Hand.Press(Key.Escape);
        Click(Overlay!, "BtnStay");
        Assert.True(Lessons.IsPlaying());
        Hand.Press(Key.Escape);
        Click(Find(Overlay!, "Foot")!, "BtnSkip");
        // Skipping moves on to group 2 at once, but that lesson waits for its own start, so
        // nothing plays and the overlay is gone.
        Assert.Equal((false, 2, true), (Lessons.IsPlaying(), Lessons.ForceTutorialInfo!.TutorialGroup, Overlay == null));
        Assert.NotNull(Global.UIManager.OpenUI<UIInventoryEquipPage>(false));
    }

    [Fact]
    public void A_lesson_that_follows_a_skipped_one_at_once_can_be_ended()
    {
        // Neither lesson has a condition for its start, so the second begins in the moment the
        // first is skipped, while the first overlay is being taken away.
        Rows.Set<Tutorial>($"ID=1 TutorialGroup=1 TutorialStep=1 IsForceTutorialType=true TutorialContinueID=1 {Page}", $"ID=2 TutorialGroup=2 TutorialStep=1 TutorialContinueID=2 {Page}");
        Begin();
        Hand.Press(Key.Escape);
        Click(Find(Overlay!, "Foot")!, "BtnSkip");
        Click(Overlay!, "BtnTouch");
        // Counts the overlays in the scenes themselves, so that one left behind by the first
        // lesson would be found too.
        Assert.Equal((false, 0), (Lessons.IsPlaying(), Scenes.FindComponents<UIForceTutorial>().Count));
    }

    [Fact]
    public void A_lesson_stays_for_who_plays_on()
    {
        Begin();
        Own.SetPosition(Global.ObjectManager.FindByNID<NonPlayer>(1001)!.GetPosition() + new System.Numerics.Vector3(0, 0, -1.5f));
        Frames(30);
        Hand.Press(Key.F);
        var window = (Engine.Backend.Null.NullWindow)Host.Settings.Window;
        // The key has to stay down for 600 frames to walk out of the conversation, so it is
        // pressed and released separately.
        window.Press(Key.S);
        Frames(600);
        window.Release(Key.S);
        Assert.Equal((true, true), (Lessons.IsPlaying(), Global.UIManager.GetUI<UIConversationBox>() == null));
        // Walking away by hand left the lesson alone, but Q sets out for the quest, and that
        // completes it.
        Hand.Press(Key.Q);
        Assert.Equal((true, false), (Walk.IsAutoMove, Lessons.IsPlaying()));
    }

    [Fact]
    public void A_lesson_without_a_page_waits_and_locks_nobody()
    {
        Rows.Set<Tutorial>($"ID=1 TutorialGroup=1 TutorialStep=1 TutorialContinueID=1 {Page}",
            "ID=2 TutorialGroup=2 TutorialStep=1 TutorialContinueID=2 TutorialPrefabName=Nowhere TutorialEndType=TouchTutorial");
        Begin();
        Click(Overlay!, "BtnTouch");
        // Lesson 2 is chosen, but its page does not exist. It must stay without an overlay and
        // give the other widgets back, or the player could do nothing more.
        Assert.Equal((false, 2, true, true), (Lessons.IsPlaying(), Lessons.ForceTutorialInfo!.ID, Overlay == null, Widget.Owner.Active));
        // Lesson 2 was never shown, so nothing is saved for it.
        Assert.Equal([(1, false), (1, true)], _school.Kept);
    }

    /// <summary>
    /// Nothing saved begins with 1. Lesson 2 left unfinished goes back to 1, the start of its
    /// group. Lesson 2 completed would lead to 3, which can no longer start, so 4 is shown. After 4
    /// nothing is left, which the test writes as 0.
    /// </summary>
    [Theory]
    [InlineData(0, false, 1)]
    [InlineData(2, false, 1)]
    [InlineData(2, true, 4)]
    [InlineData(4, true, 0)]
    public void A_character_that_comes_back_goes_on_where_it_was(int kept, bool isCompleted, int shown)
    {
        // The third waits for a quest that is over.
        Rows.Set<Tutorial>($"ID=1 TutorialGroup=1 TutorialStep=1 TutorialContinueID=1 {Page}", $"ID=2 TutorialGroup=1 TutorialStep=2 TutorialContinueID=1 {Page}",
            $"ID=3 TutorialGroup=2 TutorialStep=1 TutorialContinueID=3 TutorialStartType=QuestActive TutorialStartID=1011 {Page}", $"ID=4 TutorialGroup=3 TutorialStep=1 TutorialContinueID=4 {Page}");
        RecordHost.Player.quest_clear.Add(new t_quest_clear { quest_id = [101] });
        (RecordHost.Player.tutorial_force.tutorial_id, RecordHost.Player.tutorial_force.is_completed) = (kept, isCompleted);
        Begin();
        // The chosen lesson counts only while it plays, since one that merely waits is chosen as
        // well.
        Assert.Equal(shown, Lessons.IsPlaying() ? Lessons.ForceTutorialInfo!.ID : 0);
    }

    /// <summary>Presses wherever the lesson points, or anywhere when it only has to be read.</summary>
    [Theory]
    [InlineData(401, 102, 1, nameof(UISkillPage))]
    [InlineData(454, 104, 0, nameof(UIUsePortalMsgPopup))]
    [InlineData(505, 104, 1, nameof(UIGuardianScene))]
    public void A_lesson_leads_step_by_step_to_where_it_says(int before, int quest, int task, string end)
    {
        RecordHost.Player.quest_clear.Add(new t_quest_clear { quest_id = [103] });
        RecordHost.Player.guardianList = [new t_guardian { guardian_uid = 1, id = 301, level = 1, passive_level = new byte[2] }];
        BeginAfter(before, quest, task);
        Assert.True(Lessons.IsPlaying());
        // The limit of eight steps lets a lesson that is stuck fail below instead of running
        // forever.
        for (var step = 0; step < 8 && Lessons.IsPlaying(); step++)
        {
            // Somebody may walk into another zone at any step.
            Lessons.Initialize();
            // An enabled cutout with a target means that this very thing has to be pressed;
            // otherwise the page only wants a touch.
            var target = Overlay!.GetComponentInChildren<CutOut>() is { Enabled: true, Target: { } pointed } ? pointed : Find(Overlay!, "BtnTouch")!;
            Click(OnScreen(target));
            Frames(30);
        }
        Assert.Equal((false, true), (Lessons.IsPlaying(), Global.UIManager.GetUI(end) != null));
    }

    [Fact]
    public void Keys_open_what_a_lesson_asks_for_and_nothing_else()
    {
        BeginAfter(101, quest: 100, task: 2);
        Assert.Equal((true, 201), (Lessons.IsPlaying(), Lessons.ForceTutorialInfo!.ID));
        // K would open the skill page, but lesson 201 asks for the inventory, so only B may work.
        Hand.Press(Key.K);
        Assert.Null(Global.UIManager.GetUI(nameof(UISkillPage)));
        Hand.Press(Key.B);
        Assert.Equal((false, true), (Lessons.IsPlaying(), Global.UIManager.GetUI<UIInventoryEquipPage>() != null));
        Hand.Press(Key.B);

        BeginAfter(401, quest: 102, task: 1);
        Frames(90);
        // One key for each step, with frames between them for the next step to appear; the last
        // one opens the skill page and so ends the group.
        foreach (var key in (Key[])[Key.Space, Key.O, Key.K])
        {
            Hand.Press(key);
            Frames(30);
        }
        Assert.Equal((454, true), (Lessons.ForceTutorialInfo!.ID, Global.UIManager.GetUI(nameof(UISkillPage)) != null));
    }

    [Fact]
    public void A_lesson_whose_screen_was_closed_locks_nobody_and_begins_again()
    {
        BeginAfter(401, quest: 102, task: 1);
        // Goes on step by step until the lesson wants a skill slot chosen, which is the point
        // where its screen can be closed under it.
        while (Lessons.ForceTutorialInfo is { TutorialEndType: not eTutorialConditionType.SelectSkillSlot })
        {
            Click(OnScreen(Overlay!.GetComponentInChildren<CutOut>() is { Enabled: true, Target: { } pointed } ? pointed : Find(Overlay!, "BtnTouch")!));
            Frames(30);
        }
        Frames(90);
        Assert.Equal((true, true), (Lessons.IsPlaying(), Global.UIManager.GetUI(nameof(UISkillPage)) != null));
        Assert.Equal(1, Overlay!.GetComponentInChildren<CutOut>()!.Target!.GetComponentInParent<SkillSlot_Kesso>()!.Row!.SkillLearnLevel);

        // Closes the skill page the lesson points into. With its target gone the lesson has to
        // give way.
        Global.UIManager.MoveTopUI();
        Frames(90);
        Assert.Equal((false, true), (Lessons.IsPlaying(), Overlay == null));
        Lessons.Initialize();
        // It begins again at 451, the first step, and not at the one that was interrupted.
        Assert.Equal((true, 451), (Lessons.IsPlaying(), Lessons.ForceTutorialInfo!.ID));
    }

    [Fact]
    public void Who_falls_may_stand_up_before_he_goes_on_learning()
    {
        BeginAfter(401, quest: 102, task: 1);
        // Falling during the lesson must take the overlay away, since it would cover what the
        // player needs to stand up.
        OwnPlayer.Current!.AddAndRunQXComponent<Fallen>();
        Frames(90);
        Assert.Equal((false, true), (Lessons.IsPlaying(), Overlay == null));
        OwnPlayer.Current.ExitProcess<Fallen>();
        Frames(60);
        Assert.False(Lessons.IsPlaying(), "Whoever has just been struck down has other worries.");
        // The lesson returns by itself somewhere between 60 and 240 frames after the player has
        // stood up.
        Frames(180);
        Assert.Equal((true, 451), (Lessons.IsPlaying(), Lessons.ForceTutorialInfo!.ID));
    }

    [Fact]
    public void A_lesson_waits_for_somebody_who_looks()
    {
        PowerSaving.PowerSavingMode = true;
        BeginAfter(401, quest: 102, task: 1);
        Frames(90);
        Assert.Equal((false, true), (Lessons.IsPlaying(), Overlay == null));
        // Nothing starts the manager again here: the waiting lesson has to notice by itself that
        // power saving is over.
        PowerSaving.PowerSavingMode = false;
        Frames(90);
        Assert.Equal((true, 451), (Lessons.IsPlaying(), Lessons.ForceTutorialInfo!.ID));
    }

    [Fact]
    public void Potions_are_explained_where_one_sees_them()
    {
        BeginAfter(201, quest: 101, task: 2);
        Assert.False(Lessons.IsPlaying());
        // The lesson on potions does not begin where the test starts. It needs the hunting field,
        // and the manager looks again when it is initialized.
        Global.GameManager.IngameSetting.WorldType = eWorldType.HuntingField;
        Lessons.Initialize();
        Assert.Equal((true, 301), (Lessons.IsPlaying(), Lessons.ForceTutorialInfo!.ID));

        // The keys turn its page, but lead nobody away from it.
        Hand.Press(Key.Q);
        Assert.False(Walk.IsAutoMove);
        Frames(120);
        Hand.Press(Key.Space);
        Assert.Equal((true, 302), (Lessons.IsPlaying(), Lessons.ForceTutorialInfo!.ID));

        // Whoever leaves all the same is not held up by what points at nothing there.
        Global.GameManager.IngameSetting.WorldType = eWorldType.Town;
        Lessons.Initialize();
        // The choice falls back from 302 to 301, so the potions are explained from the beginning
        // on the next visit.
        Assert.Equal((false, 301, true), (Lessons.IsPlaying(), Lessons.ForceTutorialInfo!.ID, Overlay == null));
        Global.GameManager.IngameSetting.WorldType = eWorldType.HuntingField;
        Lessons.Initialize();
        Assert.True(Lessons.IsPlaying());
    }

    /// <summary>The film lets itself be skipped meanwhile, and takes the button along at its end.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_lesson_that_begins_during_a_film_is_alone_after_it(bool isSkipped)
    {
        // Started as a routine of its own, so that the film goes on while the lesson begins in the
        // middle of it.
        var film = Global.StartRoutine(Main.Instance._PlayCutScene(CutScenePath.Map_[1001], false, null))!;
        Frames(10);
        BeginAfter(401, quest: 102, task: 1);
        Assert.IsType<UISkipScene>(Global.UIManager.GetCurScene());
        if (isSkipped) Hand.Press(Key.Escape);
        else Main.Instance.StopCutScene(0.1f);
        Frames(20);
        // The routine itself must have come to its end, not only the picture.
        Assert.True(film.Done);
        Frames(60);
        // The lesson plays, no question is open, and the film's skip scene is gone.
        Assert.Equal((true, false, null), (Lessons.IsPlaying(), Global.UIManager.IsAsking, Global.UIManager.GetCurScene()));
    }

    /// <summary>Some bosses have a film of their own, which ends with the name; the others share one. A lesson may have begun before it, or begin at any moment of it.</summary>
    [Theory]
    [InlineData(2011, 0, 60)]
    [InlineData(2011, 0, 300)]
    [InlineData(2011, 270, 300)]
    [InlineData(2013, 0, 10)]
    [InlineData(2013, 0, 45)]
    [InlineData(2013, 0, 80)]
    [InlineData(2013, 40, 50)]
    [InlineData(2013, 80, 100)]
    [InlineData(2013, 180, 190)]
    public void Escape_ends_the_film_of_a_boss_and_leaves_the_lesson_behind_it(int boss, int lessonFrame, int escapeFrame)
    {
        // Frame 0 means that the lesson was there before the film; any other value lets it begin
        // that many frames into it.
        if (lessonFrame == 0) BeginAfter(401, quest: 102, task: 1);
        Films.Begin(boss);
        Frames(lessonFrame);
        if (lessonFrame > 0) BeginAfter(401, quest: 102, task: 1);
        // Both numbers count from the start of the film: 270 and 300 leave 30 frames between the
        // lesson and Escape.
        Frames(escapeFrame - lessonFrame);
        // The overlay exists during the film but stays hidden, so Escape can only reach the film.
        Assert.False(Overlay!.Owner.Active);
        Hand.Press(Key.Escape);
        // Whoever presses twice quickly means the film, and whoever strikes at once has not read the lesson.
        Hand.Press(Key.Escape);
        FramesUntil(() => !CutSceneTimeline.IsInFilm);
        Frames(30);
        Hand.Press(Key.Space);
        Assert.Equal((true, false, null), (Overlay!.Owner.Active, Global.UIManager.IsAsking, Global.UIManager.GetCurScene()));
    }

    /// <summary>Who wanted to skip the rest of the film was asked whether to skip the lesson, or had turned its page unread.</summary>
    [Theory]
    [InlineData(2011)]
    [InlineData(2013)]
    public void What_comes_too_late_for_a_film_does_nothing_to_the_lesson_behind_it(int boss)
    {
        BeginAfter(401, quest: 102, task: 1);
        Films.Begin(boss);
        // Waiting for the overlay to go and then to return finds the first frame in which the
        // lesson is back, where a late key would hit it.
        FramesUntil(() => !Overlay!.Owner.Active);
        FramesUntil(() => Overlay!.Owner.Active);
        Hand.Press(Key.Escape);
        Click(Overlay!, "BtnTouch");
        Frames(10);
        Hand.Press(Key.Escape);
        // Both presses of Escape and the click came within about ten frames of the return, and
        // none may turn the page or raise the question.
        Assert.Equal((true, 451, false), (Overlay!.Owner.Active, Lessons.ForceTutorialInfo!.ID, Global.UIManager.IsAsking));
        Frames(30);
        Hand.Press(Key.Escape);
        // Some 30 frames later Escape works again, so the protection is short.
        Assert.True(Global.UIManager.IsAsking);
    }

    [Theory]
    [InlineData(2010)]
    [InlineData(2011)]
    public void No_lesson_flashes_up_amid_the_film_of_a_boss(int boss)
    {
        BeginAfter(401, quest: 102, task: 1);
        var film = CutSceneTimeline.GetCutSceneTimeline(CutScenePath.Map_[boss].GameCutScenePath)!;
        film.StartCutScene(boss, null);
        // Looks at every frame up to five before the end, at 60 frames a second: a film of 3
        // seconds gives 3 * 60 - 5 = 175 looks.
        for (var left = (int)(film.GetPlayTime() * 60) - 5; left > 0; left--)
        {
            Frames(1);
            Assert.False(Overlay!.Owner.Active);
        }
    }

    /// <summary>
    /// Brings the player to the given quest and task as a change from the server would, then marks
    /// the lesson as completed. The progress must be written before Begin, which makes the manager
    /// read it.
    /// </summary>
    private void BeginAfter(int lesson, int quest, int task)
    {
        var changes = PCTables.Create();
        changes.quest.Add(new t_quest { character_uid = RecordHost.Player.character_uid, id = quest, task_index = task, eflag = ZozivuVIR.eDirtyFlag.INSERT });
        Global.DataManager.GameDataTable = changes;
        Frames(3);
        (RecordHost.Player.tutorial_force.tutorial_id, RecordHost.Player.tutorial_force.is_completed) = (lesson, true);
        Begin();
    }

    /// <summary>
    /// Shuts the manager down before starting it, so that it chooses from the saved progress and
    /// not from what it still holds.
    /// </summary>
    private void Begin()
    {
        Preferences.SetInt(TutorialInfoManager.PreferencesKey, 1);
        Lessons.UnInitialize();
        Lessons.Initialize();
        Frames(2);
    }

    private System.Collections.IEnumerator Connect()
    {
        yield return Global.NetworkDevice.SetGameChannelRoomPrx(_school, localServer: true);
    }

    private sealed class School() : LocalMultiGameServerPrx(null, RecordHost.Player, new(), new())
    {
        /// <summary>
        /// The lesson's ID and whether it was completed, in the order of the calls.
        /// </summary>
        public List<(int, bool)> Kept { get; } = [];

        /// <summary>
        /// Says yes without changing the record, which is enough for the lesson about guardians to
        /// go on.
        /// </summary>
        public override ValueTask<TwowayResponseObject_GuardianChange__> GuardianChange(GuardianUid guardianUid) =>
            ValueTask.FromResult(new TwowayResponseObject_GuardianChange__ { ret__ = eSERVER_ERROR.SUCCESS });

        public override ValueTask<TwowayResponseObject_SetForceTutorial__> SetForceTutorial(int tutorialID, bool isCompleted)
        {
            Kept.Add((tutorialID, isCompleted));
            return ValueTask.FromResult(new TwowayResponseObject_SetForceTutorial__ { ret__ = eSERVER_ERROR.SUCCESS });
        }
    }
}
