/*
 * Opens the screen for a new character's looks, with Nimsa selected by the constructor, and works
 * its lists, sliders and outfit buttons. Results are read back from the widgets through Shown,
 * Chosen and Face, or from the parts of the body on the stage through Worn. Only the outfit test
 * opens the bundles and therefore selects the class again.
 */
using Engine.UI;

namespace Game.Tests.Login;

public class CustomizingTests : ScreenHost
{
    private readonly UICharacterCreateCustomizingScene _scene;

    public CustomizingTests()
    {
        _scene = Manager.OpenUIScene<UICharacterCreateCustomizingScene>()!;
        _scene.SelectCharacter(eCharacterClassType.Nimsa);
    }

    [Fact]
    public void Lists_show_what_the_class_has_and_the_choice_in_it()
    {
        Assert.Equal((3, 8), (Shown("Left/Hair/Styles"), Shown("Left/Hair/Colors")));
        _scene.Transform.Find("Left/Hair/SkinColor")!.Owner.GetComponent<Toggle>()!.IsOn = true;
        // The same list serves hair and skin: the toggle replaces its eight colours by six.
        Assert.Equal(6, Shown("Left/Hair/Colors"));
        _scene.Transform.Find("Left/Hair/Colors")!.GetChild(4).Owner.GetComponent<Button>()!.OnClick.Invoke();
        Assert.Equal([4], Chosen("Left/Hair/Colors"));
    }

    [Fact]
    public void Chance_stays_within_bounds_and_starting_over_forgets_it()
    {
        for (var i = 0; i < 40; i++)
        {
            // Forty throws, because a single one could land within the bounds by luck. Starting
            // over puts each weight at 50.
            _scene.OnClick_Random();
            Assert.All(Face(), weight => Assert.InRange(weight, 30, 65));
        }
        _scene.OnClick_Reset();
        Assert.All(Face(), weight => Assert.Equal(50, weight));
        Assert.Equal([0], Chosen("Left/Hair/Styles"));
    }

    [Fact]
    public void A_slider_counts_whole_steps()
    {
        _scene.Transform.Find("Left/Face/Nose/Slider")!.Owner.GetComponent<Slider>()!.Value = 49.9f;
        // The fraction is cut off, not rounded: 49.9 shows 49.
        Assert.Equal("49", TextOf(_scene, "Left/Face/Nose/Value"));
    }

    [Fact]
    public void The_character_comes_dressed_and_changes_with_every_choice()
    {
        OpenBundles();
        _scene.SelectCharacter(eCharacterClassType.Nimsa);
        FramesUntil(() => Body is { IsChangeSkin: false });
        Assert.Contains("Nimsa_Body01", Worn());
        // Counts from 0, so 2 is Outfit3 and the part Nimsa_Body03.
        _scene.OnClick_EquipView(2);
        Assert.Equal((true, false, true), (IsShown(_scene, "Right/Outfit3/On"), IsShown(_scene, "Right/Outfit3/Off"), IsShown(_scene, "Right/Outfit1/Off")));
        // Both conditions are needed: the part's name alone does not tell that the change of skin
        // is over.
        FramesUntil(() => Worn().Contains("Nimsa_Body03") && !Body!.IsChangeSkin);
        Manager.CloseScene(false, false);
        Frames(2);
        Assert.Empty(Scenes.FindComponents<ActorObject>());
    }

    [Fact]
    public void The_wheel_brings_the_character_closer()
    {
        _scene.GetComponentInChildren<UIDragComponent>()!.OnScroll(new PointerEvent { Scroll = new(0, 60) });
        Assert.InRange(Scenes.FindComponent<UICharacterCreatePlayerSlot>()!.ZoomValue, 0.5f, 0.95f);
    }

    private static ActorObject? Body => Scenes.FindComponent<UICharacterCreatePlayerSlot>()?.actorObject;

    /// <summary>
    /// Needs a body with its parts module, so wait for Body first.
    /// </summary>
    private static string Worn() => string.Join(" ", Body!._partsModule!.CharacterPartInfos.Select(part => part.partResourcePath));

    private int Shown(string list) => _scene.Transform.Find(list)!.Children.Count(entry => entry.Owner.Active);

    /// <summary>
    /// Positions count from 0 and include hidden entries, so they match GetChild.
    /// </summary>
    private IEnumerable<int> Chosen(string list) =>
        _scene.Transform.Find(list)!.Children.Index().Where(entry => IsShown(entry.Item, "link_Selected")).Select(entry => entry.Index);

    /// <summary>
    /// Each row under Left/Face must have a Value holding a whole number, or the parsing throws.
    /// </summary>
    private int[] Face() => [.. _scene.Transform.Find("Left/Face")!.Children.Select(row => int.Parse(TextOf(row, "Value")))];
}
