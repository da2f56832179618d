/*
 * Plays the action widget of the town page against persons and chests. The constructor brings in
 * the own player, opens the page and keeps all its buttons; a test then offers something through
 * Init or ShowInteract and presses the key or taps. Results are read from the buttons, from the
 * conversation box, or from the chest, which records each interaction it receives.
 */
using Engine.Backend.Null;

namespace Game.Tests.World.Commanders;

/// <summary>What the page over a town offers beside people and things.</summary>
public sealed class ActionButtonTests : CharacterHost
{
    private const int Chandler = 1005;
    private const int OpenChest = 5102;

    private readonly Meadow _meadow;
    private readonly Player _own;
    private readonly UIActionControlWidget _actions;
    private readonly UIActionControlButton[] _buttons;

    public ActionButtonTests()
    {
        _meadow = new Meadow();
        _own = _meadow.EnterOwn();
        Global.UIManager.OpenHUD<UITownHUD>();
        Global.UIManager.GetHUD()!.Init();
        Frames(2);
        _actions = Global.UIManager.FindChildHUD<UIActionControlWidget>(eHUDName.ActionControl)!;
        // Inactive buttons are included because those without an offer are switched off, and tests
        // need to see which become active.
        _buttons = [.. _actions.Owner.GetComponentsInChildren<UIActionControlButton>(includeInactive: true)];
    }

    [Theory]
    [InlineData("UI_New/Widgets/UINoticePopup", "Talk", "Shop", "Potions")]
    [InlineData("", "Talk", "Potions")]
    public void A_person_offers_each_action_that_leads_somewhere_on_a_button_of_its_own(string shop, params string[] offers)
    {
        // The path of the shop's page decides whether Shop is offered: with an empty one the
        // action leads nowhere and gets no button.
        Global.UIManager.GetWidgetData("UIShopScene")!.widgetPath = shop;
        Assert.False(_actions.Owner.Active);
        _actions.Init(_meadow.Enter<NonPlayer>(_meadow.PersonOf(Chandler)));
        Assert.Equal(offers, _buttons.Where(button => button.Owner.Active)
            .Select(button => button.Transform.Find("Label")!.Owner.GetComponent<Engine.UI.TextGraphic>()!.Text));
        // Something nearer takes the first button, and has no use for the others.
        _actions.ShowInteract(new Chest(), OpenChest);
        // Potions had a later button, which must have been cleared along with the first being
        // taken over.
        Assert.Null(_actions.FindButtonTo("UIPotionShopWidget"));
    }

    [Fact]
    public void Who_stands_in_somebody_steps_back_to_talk()
    {
        // Only 0.2 away, so the player has to back off to about 1.5.
        var person = _meadow.Enter<NonPlayer>(_meadow.PersonOf(Chandler, new(0.2f, 0, 0)));
        _actions.Init(person);
        Global.QuestManager.OpenConversationBox(Chandler, null);
        Frames(30);
        var way = person.TF.Position - _own.TF.Position;
        Assert.InRange(way.Length(), 1.3f, 1.7f);
        // The way is about 1.5 long, so a product above 1.2 means that the player looks towards
        // the person and has not just turned to walk away.
        Assert.True(System.Numerics.Vector3.Dot(_own.TF.Forward, way) > 1.2f);
    }

    [Fact]
    public void The_press_that_ends_a_talk_begins_no_other()
    {
        _actions.Init(_meadow.Enter<NonPlayer>(_meadow.PersonOf(Chandler, new(1, 0, 0))));
        Frames(1);
        Tap();
        // Each press moves the talk on until its box is gone. If the closing press opened a new
        // talk, the box would still be there and the limit of 20 would fail the test.
        for (var taps = 0; Global.UIManager.GetUI<UIConversationBox>(); taps++)
        {
            Assert.True(taps < 20);
            Tap();
        }
        Tap();
        // A fresh press, after the key was released, must be able to start the talk again.
        Assert.NotNull(Global.UIManager.GetUI<UIConversationBox>());

        void Tap()
        {
            // The key is held for two frames and left up for five, so that each call counts as a
            // separate press.
            var window = (NullWindow)Host.Settings.Window;
            window.Press(Key.F);
            Frames(2);
            window.Release(Key.F);
            Frames(5);
        }
    }

    [Fact]
    public void What_takes_time_happens_once_when_the_gauge_is_full()
    {
        var chest = new Chest();
        _actions.ShowInteract(chest, OpenChest);
        Frames(1);
        ((NullWindow)Host.Settings.Window).Press(Key.F);
        Frames(1);
        Assert.True(_actions.IsInteractPrgoress());
        Frames(80);
        // A tap while the gauge runs neither completes the action nor counts as one.
        _actions.OnTap();
        Assert.Empty(chest.Reactions);
        Frames(60);
        _actions.OnTap();
        Frames(100);
        // One entry after all the taps and waiting shows that the action is not repeated.
        Assert.Equal([OpenChest], chest.Reactions);
    }

    [Fact]
    public void Only_what_is_offered_takes_its_offer_back()
    {
        // Both chests answer with the same scene id, so only the object itself can tell them
        // apart.
        var (chest, other) = (new Chest(), new Chest());
        _actions.ShowInteract(chest, OpenChest);
        _actions.InteractTriggerExit(other);
        Assert.True(_actions.IsShowInteractButton());
        _actions.InteractTriggerExit(chest);
        Assert.False(_actions.IsShowInteractButton());
    }

    [Fact]
    public void The_fallen_are_offered_nothing()
    {
        _actions.ShowInteract(new Chest(), OpenChest);
        Frames(1);
        Assert.True(_actions.IsShow);
        // The component goes onto the own player while the chest is still on offer; the next frame
        // has to withdraw it.
        _own.AddAndRunQXComponent<Fallen>();
        Frames(1);
        Assert.False(_actions.IsShow);
    }

    [Fact]
    public void Who_keeps_a_shop_says_his_line_each_time()
    {
        const int OpenShop = 1105;
        DB.RecordHost.Player.character.level = 30;
        var person = _meadow.Enter<NonPlayer>(_meadow.PersonOf(Chandler));
        // The second visit would fail if the line were remembered as already said. Everything is
        // closed in between, so the box found is a new one.
        for (var visit = 0; visit < 2; visit++)
        {
            person.OnInteract(OpenShop);
            Assert.NotNull(Global.UIManager.GetUI<UIConversationBox>());
            Global.UIManager.CloseAllUI(true);
            Frames(5);
        }
    }

    private sealed class Chest : IInteract
    {
        public List<int> Reactions { get; } = [];

        public int GetNetworkSceneID() => 0;

        public void OnInteract(int ID) => Reactions.Add(ID);
    }
}
