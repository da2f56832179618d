/*
 * Checks the button that drinks health potions, by a press or by itself. The constructor sets the
 * condition in the static PotionSetting and loads the button from its template. The tests then
 * send health events with Hurt, let Frames pass so that the answer of the channel arrives, and
 * read Channel.Asked for the stacks drunk from and Count for the number shown. Choose takes a test
 * through the settings window and back.
 */
using DB;
using Engine.UI;

namespace Game.Tests.Features.Potions;

public sealed class PotionButtonTests : PotionHost
{
    private const int Rest = 8 * 60 + 2;

    private readonly PotionButtonInfo _button;

    public PotionButtonTests()
    {
        PotionSetting.Condition = 1;
        _button = Put<PotionButtonInfo>("Potions/PotionButton");
        _button.Initialize();
    }

    private string Count => _button.Transform.Find("Count")!.Owner.GetComponent<TextGraphic>()!.Text;

    [Fact]
    public void It_drinks_by_itself_when_health_falls_to_the_threshold_and_it_has_rested()
    {
        Hurt(0.6f);
        Assert.Empty(Channel.Asked);
        // At condition 1 a health of 0.6 drinks nothing and 0.3 does. The drop to 0.2 comes while
        // the button rests, so it adds no entry.
        Hurt(0.3f);
        Hurt(0.2f);
        Frames(5);
        Assert.Equal([2], Channel.Asked);
        // Stacks of 7 and 3 broths make 10, less the one drunk. It came from stack 2, the smaller.
        Assert.Equal("9", Count);
        Frames(Rest);
        // The end of the rest alone drinks nothing, though health is still at 0.2; it takes the
        // next health event.
        Assert.Equal([2], Channel.Asked);
        Hurt(0.1f);
        Assert.Equal([2, 2], Channel.Asked);
    }

    /// <summary>As after a fall.</summary>
    [Fact]
    public void It_rests_no_longer_because_it_was_hidden_meanwhile()
    {
        Hurt(0.6f);
        _button.OnUsePotion();
        _button.Owner.SetActive(false);
        Frames(Rest);
        _button.Owner.SetActive(true);
        Frames(2);
        Assert.True(_button.GetComponent<Button>()!.Interactable);
        _button.OnUsePotion();
        Assert.Equal([2, 2], Channel.Asked);
    }

    [Theory]
    [InlineData(0.6f, true, 1, "")]
    [InlineData(1f, true, 0, "perfect health")]
    [InlineData(0f, true, 0, "")]
    [InlineData(0.6f, false, 0, "no potion of this kind left")]
    public void A_press_drinks_when_that_makes_sense(float health, bool hasPotions, int drunk, string told)
    {
        if (!hasPotions) Bag.Clear();
        Hurt(health);
        _button.CheckPotionCount();
        _button.OnUsePotion();
        // The second press comes during the rest, so a row expects one drink at most.
        _button.OnUsePotion();
        Frames(5);
        Assert.Equal(drunk, Channel.Asked.Count);
        Assert.Equal(told.Length > 0, Tells(told.Length > 0 ? told : "no potion"));
    }

    [Fact]
    public void The_player_chooses_another_potion_and_when_it_is_drunk()
    {
        var changes = 0;
        Global.EventTriggerManager.AddListener(_ => changes++, QXEventTriggerType.ChangeEnvironmentOption);
        Choose(_ => { });
        Assert.Equal((0, 0, 1), (changes, PotionSetting.Potion, PotionSetting.Condition));
        Choose(popup =>
        {
            Click(popup, "Box/Content/Auto/BtnMore");
            popup.Owner.GetComponentsInChildren<PotionSlot>()[1].GetComponent<Button>()!.OnClick.Invoke();
        });
        // Two choices in one visit raise one event. Potion 1 is the bitters, of which the bag
        // holds one, and at condition 2 a health of 0.6 is low enough.
        Assert.Equal((1, 1, 2), (changes, PotionSetting.Potion, PotionSetting.Condition));
        Assert.Equal("1", Count);
        Hurt(0.6f);
        Frames(5);
        Assert.Equal([3], Channel.Asked);
        Assert.Equal("0", Count);
        Assert.True(Global.UIManager.HasMsgPopup);
    }

    [Fact]
    public void A_choice_counts_only_once_the_player_closes_the_window()
    {
        Click(_button, "BtnSetting");
        Click(Global.UIManager.GetUI<UIPotionSettingPopup>()!, "Box/Content/Auto/BtnMore");
        // The conversation box takes the window away without its back button, so the new condition
        // is dropped and 1 remains.
        Global.QuestManager.OpenConversationBox(1, null);
        Assert.Null(Global.UIManager.GetUI<UIPotionSettingPopup>());
        Assert.Equal(1, PotionSetting.Condition);
    }

    private static void Hurt(float health) => Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.PlayerChangeHP, health);

    private static void Click(Component widget, string path) => widget.Transform.Find(path)!.Owner.GetComponent<Button>()!.OnClick.Invoke();

    private void Choose(Action<UIPotionSettingPopup> choose)
    {
        Click(_button, "BtnSetting");
        var popup = Global.UIManager.GetUI<UIPotionSettingPopup>()!;
        choose(popup);
        popup.SetEventBackButton();
        Frames(1);
        Assert.Null(Global.UIManager.GetUI<UIPotionSettingPopup>());
    }
}
