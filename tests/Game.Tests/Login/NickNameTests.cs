/*
 * Checks the popup in which a new character is named: which names are refused and with what words,
 * when the check happens, how long a name may be and how suggestions fill the field. Each test
 * opens the popup anew, finds its input field by path and presses the popup's buttons. The outcome
 * is read from the message popups that are open afterwards and from the field.
 */
using Engine.UI;
using Game.Tests.Ui;

namespace Game.Tests.Login;

public class NickNameTests : ScreenHost
{
    [Theory]
    [InlineData("  ", "enter a name")]
    [InlineData("Lamp-lit", "not allowed")]
    [InlineData("Lamp<b>", "not allowed")]
    [InlineData(" Wicks ", null)]
    [InlineData("등대지기", null)]
    public void A_refused_name_is_told_why_and_may_be_changed(string name, string? refusal)
    {
        var popup = Manager.OpenUI<UICreateNickNamePopup>(false)!;
        var input = popup.Transform.Find("Box/Content/Line/Name")!.Owner.GetComponent<InputField>()!;
        input.Text = name;
        Click(popup, "Box/Foot/BtnRight");
        // Fails as well if one press opens two messages.
        var message = Scenes.FindComponents<UIMsgPopupSimple>().SingleOrDefault();
        if (refusal is null) Assert.Null(message);
        else Assert.Contains(refusal, TextOf(message!, "Box/Content/Text"));
        // The field keeps the text exactly as typed in all cases; even the accepted " Wicks "
        // still has its blanks.
        Assert.True(popup.Owner.Active && input.Text == name);
    }

    /// <summary>The press that leaves the field ends the writing before it does what it is meant for.</summary>
    [Theory]
    [InlineData("Box/Content/Line/BtnDice", false, false)]
    [InlineData("Box/Foot/BtnLeft", false, false)]
    [InlineData("Box/TitleBar/Title", true, false)]
    [InlineData("Box/Foot/BtnRight", true, true)]
    public void A_name_is_refused_only_while_it_stands_there(string pressed, bool isRefused, bool writesOn)
    {
        var popup = Manager.OpenUI<UICreateNickNamePopup>(false)!;
        var input = popup.Transform.Find("Box/Content/Line/Name")!.Owner.GetComponent<InputField>()!;
        Frames(2);
        input.Text = "Sir Tom";
        // The field must be in use before the press, or leaving it would prove nothing.
        Assert.True(input.IsEditing);
        Hand.Click(Hand.MiddleOf(popup, pressed));
        Assert.Equal(isRefused ? 1 : 0, Scenes.FindComponents<UIMsgPopupSimple>().Count);
        if (!isRefused) return;
        Click(Scenes.FindComponents<UIMsgPopupSimple>()[0], "Box/Foot/BtnLeft");
        // Once the message is closed, writing goes on only if the confirming button was pressed;
        // after a press on the title it stays ended.
        Assert.Equal(writesOn, input.IsEditing);
    }

    [Fact]
    public void A_name_ends_with_its_last_letter_that_has_room()
    {
        var popup = Manager.OpenUI<UICreateNickNamePopup>(false)!;
        var input = popup.Transform.Find("Box/Content/Line/Name")!.Owner.GetComponent<InputField>()!;
        // Nine letters into a field for eight: the last one is dropped.
        input.Text = "Lampwick9";
        Assert.Equal("Lampwick", input.Text);
    }

    [Fact]
    public void A_name_beside_the_suggested_ones_is_asked_about()
    {
        var popup = Manager.OpenUI<UICreateNickNamePopup>(false)!;
        popup.SetUsableNickNameList(["Ember", "Tide"]);
        // Two suggestions for three places leave the third hidden.
        Assert.Equal((true, true, false), (IsShown(popup, "Box/Content/Free/Name1"), IsShown(popup, "Box/Content/Free/Name2"), IsShown(popup, "Box/Content/Free/Name3")));
        var input = popup.Transform.Find("Box/Content/Line/Name")!.Owner.GetComponent<InputField>()!;
        var suggestion = popup.Transform.Find("Box/Content/Free/Name2")!.Owner.GetComponent<Toggle>()!;
        suggestion.IsOn = true;
        Assert.Equal("Tide", input.Text);
        // "Tide" was suggested and passes without a question, while "Wick" below, typed by hand,
        // brings one up.
        Click(popup, "Box/Foot/BtnRight");
        Assert.False(Manager.HasMsgPopup);
        suggestion.IsOn = false;
        Assert.Equal("", input.Text);
        input.Text = "Wick";
        Click(popup, "Box/Foot/BtnRight");
        Assert.True(Manager.HasMsgPopup);
    }
}
