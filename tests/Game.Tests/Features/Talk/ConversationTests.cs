/*
 * Exercises the conversation boxes over a live HUD: the full box that QuestManager opens by group
 * number, and the small one that sits in the HUD itself. The constructor names the player and
 * opens the town HUD, so that a test can see the HUD's canvas go off during a talk and come back
 * after it. A test then opens a talk, lets some frames pass and acts by tap, key or back button.
 * Box and Line look the open box up anew at each use, so Line works only while a talk is open.
 */
using Engine.Text;
using Engine.UI;
using Game.Tests.Ui;
using Game.Tests.World.Commanders;
using TBL.Quest;

namespace Game.Tests.Features.Talk;

/// <summary>How people talk with the player, and over whose play.</summary>
public sealed class ConversationTests : CharacterHost
{
    private const int Lamp = 100, Maud = 1001, Nobody = 7;

    /// <summary>
    /// Counts calls of the end callback. xUnit makes a new instance for each case, so it starts at
    /// zero every time, and comparing with exactly 1 also catches a callback that runs twice.
    /// </summary>
    private int _ended;

    public ConversationTests()
    {
        // The name holds an opening tag, and the tests expect the box to show what Markup.Plain
        // makes of it.
        Global.DataManager.GameDataTable.character_name.name = "<b>Lis";
        Global.UIManager.OpenHUD<UITownHUD>();
        Global.UIManager.hud!.Init();
        Frames(1);
    }

    /// <summary>
    /// Null once the talk is over, which the tests take as the sign that the box has gone.
    /// </summary>
    private static UIConversationBox? Box => Global.UIManager.GetUI<UIConversationBox>();

    private static string Line => TextOf("SayDialog/Text").Text;

    /// <summary>
    /// Looks at the canvas and not at the object, because a talk hides the HUD by switching its
    /// canvas off.
    /// </summary>
    private static bool IsPageShown => Global.UIManager.hud!.GetComponent<Canvas>()!.Enabled;

    [Fact]
    public void Lines_follow_each_other_by_taps_until_the_last()
    {
        Global.QuestManager.OpenConversationBox(Lamp, () => _ended++);
        Frames(2);
        Assert.False(IsPageShown);
        Assert.StartsWith("You have just come off the boat", Line);
        Assert.Equal("Maud Tallow", Box!.sayDialog!.NameText);
        // The text already holds the whole line, while the visible characters grow with the
        // frames. After two frames no more than 20 may show.
        Assert.InRange(TextOf("SayDialog/Text").VisibleCharacters, 0, 20);

        // The first tap only completes the line, which sets the visible characters to
        // int.MaxValue. The second one moves on.
        Box.OnTap();
        Assert.Equal(int.MaxValue, TextOf("SayDialog/Text").VisibleCharacters);
        Box.OnTap();
        Assert.Equal("Perhaps it needs oil?", Line);
        Assert.Equal(Markup.Plain("<b>Lis"), Box.sayDialog.NameText);
        // The count is checked before each tap, so the end may come with the fourth of these and
        // no sooner: the sixth tap of the whole talk.
        for (var tap = 0; tap < 4; tap++)
        {
            Assert.Equal(0, _ended);
            Box.OnTap();
        }
        Frames(1);
        Assert.Equal((1, true, true), (_ended, Box == null, IsPageShown));
    }

    [Fact]
    public void A_screen_that_one_has_just_left_brings_nothing_back_over_the_talk()
    {
        Global.UIManager.OpenUIScene("UIPetScene");
        Global.UIManager.CloseScene(false, true);
        Frames(5);
        Global.QuestManager.OpenConversationBox(Lamp, null);
        // A second's worth of frames gives anything still pending from the closed scene the time
        // to show the HUD again, which a check straight after opening would miss.
        Frames(60);
        Assert.False(IsPageShown);
    }

    [Theory]
    [InlineData(Key.Return)]
    [InlineData(Key.Space)]
    [InlineData(Key.F)]
    public void An_answer_to_a_question_over_the_talk_skips_no_words(Key key)
    {
        const int Question = 9000020;
        Global.QuestManager.OpenConversationBox(Lamp, null);
        Frames(2);
        // Completes the line first. Otherwise a key that slipped through to the talk would only
        // complete it, the text would stay the same and the test would not notice.
        Box!.OnTap();
        Global.UIManager.OpenMsgPopup(Question, null, null);
        Frames(60);
        var line = Line;
        Hand.Press(key);
        Frames(2);
        Assert.Equal(line, Line);
        // With the question gone the same key must move the talk on, which proves that it was the
        // popup that held the key back.
        Global.UIManager.CloseAllMsgPopups(true);
        Frames(2);
        Hand.Press(key);
        Assert.NotEqual(line, Line);
    }

    /// <summary>Whoever comes back to a dark screen presses something first.</summary>
    [Theory]
    [InlineData(Key.Return)]
    [InlineData(Key.Space)]
    public void A_resting_screen_skips_no_words(Key key)
    {
        Global.QuestManager.OpenConversationBox(Lamp, null);
        Frames(60);
        // Completes the line, so that a key that got through would change the text and be seen.
        Box!.OnTap();
        var line = Line;
        Global.UIManager.TogglePowerSavingMode(true);
        Hand.Press(key);
        Frames(2);
        Assert.Equal(line, Line);
        Global.UIManager.ClosePowerSaveMode();
        Hand.Press(key);
        Assert.NotEqual(line, Line);
    }

    [Fact]
    public void A_stroke_after_the_last_crab_skips_no_words()
    {
        Global.QuestManager.OpenConversationBox(Lamp, null);
        Frames(2);
        // Pressed two frames after the talk opens, this key must not complete the line. The same
        // key does so 40 frames later.
        Hand.Press(Key.Space);
        Assert.InRange(TextOf("SayDialog/Text").VisibleCharacters, 0, 30);
        Frames(40);
        Hand.Press(Key.Space);
        Assert.Equal(int.MaxValue, TextOf("SayDialog/Text").VisibleCharacters);
    }

    [Theory]
    [InlineData(false, "Ninety-one lamps")]
    [InlineData(true, "Ninety-two lamps")]
    public void People_know_when_the_story_is_told(bool isTold, string words)
    {
        // With the story told, every main quest counts as cleared. Otherwise just the last one in
        // table order is left out, so a single missing quest must change what Maud says.
        var quests = QuestGroup.Array_.Where(static quest => quest.QuestType == eQuestType.Main).Select(static quest => quest.QuestID);
        Global.DataManager.GameDataTable.quest_clear.Add(new DB.game.t_quest_clear { quest_id = [.. isTold ? quests : quests.SkipLast(1)] });
        Global.QuestManager.OpenConversationBox(Maud, null);
        Frames(2);
        Assert.StartsWith(words, Line);
    }

    /// <summary>A script may bring speakers of its own.</summary>
    [Fact]
    public void Who_speaks_is_named_and_the_others_stand_back()
    {
        Global.QuestManager.OpenConversationBox(Lamp, null);
        var box = Box!.sayDialog;
        var stage = new SceneObject("stage").AddComponent<Engine.Dialogue.SpeakerStage>();
        // The second speaker has an empty title and the object name player, and the box must show
        // the player's own name for it.
        var (tobb, own) = (Speaker("Tobb", "Tobb Netter"), Speaker("player", ""));
        box.SetCharacter(tobb);
        // Only the one who speaks is undimmed. The other is dimmed even before it has had a turn.
        Assert.Equal(("Tobb Netter", false, true), (box.NameText, tobb.Dimmed, own.Dimmed));
        box.SetCharacter(own);
        Assert.Equal((Markup.Plain("<b>Lis"), true, false), (box.NameText, tobb.Dimmed, own.Dimmed));
        box.SetCharacter(null);
        Assert.Equal("", box.NameText);

        // Puts the speaker below the stage's transform, so that it belongs to that stage.
        Engine.Dialogue.Speaker Speaker(string name, string title)
        {
            var speaker = new SceneObject(name, stage.Transform).AddComponent<Engine.Dialogue.Speaker>();
            speaker.Title = title;
            return speaker;
        }
    }

    [Theory]
    [InlineData(Lamp)]
    [InlineData(Nobody)]
    public void The_back_key_leaves_any_conversation(int group)
    {
        Global.QuestManager.OpenConversationBox(group, () => _ended++);
        Frames(40);
        // The talk must still be open after 40 frames, so that the end seen below comes from the
        // back key alone.
        Assert.Equal((0, false), (_ended, IsPageShown));
        Global.UIManager.OnBackButton();
        Frames(2);
        Assert.Equal((1, true, true), (_ended, Box == null, IsPageShown));
    }

    [Fact]
    public void Beside_the_play_lines_come_by_themselves()
    {
        var row = ThumnailConversation.Map_[2];
        var box = Global.UIManager.FindChildHUD<UIThumbnailConversationBox>(eHUDName.ThumbnailConversationBox)!;
        var line = box.Transform.Find("Line")!.Owner.GetComponent<TextGraphic>()!;
        Assert.False(box.Owner.Active);

        // Adds 1 plus the argument, so a final count of 1 means one call with 0. A call with 1
        // would make it 2.
        box.Init(2, told => _ended += 1 + told);
        Frames(6);
        Assert.Equal(Global.DataManager.GetMessageFromID(row.ScriptID[0]), line.Text);
        Assert.InRange(line.VisibleCharacters, 2, 6);
        // A tap completes the line but does not move on. The next line has to come by itself.
        box.OnTap();
        Frames(1);
        Assert.True(line.VisibleCharacters >= line.CharacterCount);
        // Shortens the wait for the lines that come by themselves. The scale is put back to 1 once
        // the box has closed, before anything else is measured.
        Clock.TimeScale = 10;
        FramesUntil(() => line.Text == Global.DataManager.GetMessageFromID(row.ScriptID[1]));
        Assert.Equal(0, _ended);
        FramesUntil(() => !box.Owner.Active);
        Clock.TimeScale = 1;
        Assert.Equal(1, _ended);

        // For a number with no conversation the box stays closed and the callback is not called,
        // so the count remains 1.
        box.Init(12345, told => _ended++);
        Assert.Equal((1, false), (_ended, box.Owner.Active));
    }

    /// <summary>
    /// Needs an open box and an existing path, and fails with a null reference without them.
    /// </summary>
    private static TextGraphic TextOf(string path) => Box!.Transform.Find(path)!.Owner.GetComponent<TextGraphic>()!;
}
