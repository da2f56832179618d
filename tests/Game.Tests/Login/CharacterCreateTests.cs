/*
 * Opens the screen on which a new character's class is chosen, with Own deciding beforehand which
 * classes are taken. Most checks read the scene's widgets by path. Those about presenters and the
 * staged fight need OpenBundles before the scene opens, and frames afterwards, since what a choice
 * shows appears only as frames run.
 */
using Engine.UI;

namespace Game.Tests.Login;

public class CharacterCreateTests : ScreenHost
{
    [Fact]
    public void The_first_class_that_is_not_taken_is_chosen_and_taken_ones_cannot_be()
    {
        Own(eCharacterClassType.Varnoth, eCharacterClassType.Ashvel);
        var scene = Manager.OpenUIScene<UICharacterCreateScene>()!;
        Assert.Equal("Quenlor", TextOf(scene, "Info/Name"));
        // Buttons 1 and 3 are off because their classes are taken, button 2 because its class is
        // the chosen one. Only the taken ones show char_Off, as the next check tells for 1 and 2.
        Assert.Equal([false, false, false, true, true, true], Enumerable.Range(1, 6).Select(i => ButtonOf(scene, i).Interactable));
        Assert.Equal((true, false), (IsShown(scene, "Row/char_01/char_Off"), IsShown(scene, "Row/char_02/char_Off")));
        Assert.Equal((true, false), (IsShown(scene, "BtnBack"), IsShown(scene, "BtnAccount")));

        ButtonOf(scene, 4).OnClick.Invoke();
        Assert.Equal("Nimsa", TextOf(scene, "Info/Name"));
        Assert.Equal(1, scene.Transform.Find("Info/Attack/Bar")!.Owner.GetComponent<Slider>()!.Value);
        Assert.Equal(4, scene.Transform.Find("Info/Difficulty/Pips")!.Children.Count(pip => pip.Owner.Active));
    }

    [Fact]
    public void Only_the_last_of_two_quick_choices_presents_itself()
    {
        Own();
        OpenBundles();
        var scene = Manager.OpenUIScene<UICharacterCreateScene>()!;
        // No frame runs between the two choices, so the second overtakes the first; a presenter of
        // Kesso left over would make the list longer than one.
        scene.OnClick_ChangeCharacter(eCharacterClassType.Kesso);
        scene.OnClick_ChangeCharacter(eCharacterClassType.Tovira);
        Frames(3);
        Assert.Equal([eCharacterClassType.Tovira], Scenes.FindComponents<ClassPresenter>().Select(presenter => presenter.ClassType));
    }

    /// <summary>Also for who watches a second time: the film begins anew by itself.</summary>
    [Theory]
    [InlineData(eCharacterClassType.Varnoth)]
    [InlineData(eCharacterClassType.Quenlor)]
    [InlineData(eCharacterClassType.Ashvel)]
    [InlineData(eCharacterClassType.Nimsa)]
    [InlineData(eCharacterClassType.Tovira)]
    [InlineData(eCharacterClassType.Kesso)]
    public void A_class_wins_the_fight_that_is_shown_before_it_is_chosen(eCharacterClassType classType)
    {
        Read<TBL.Skill.Loader>();
        Read<TBL.MonsterTable.Loader>();
        Own();
        OpenBundles();
        var scene = Manager.OpenUIScene<UICharacterCreateScene>()!;
        scene.SelectCharacter(classType);
        Click(scene, "BtnWatch");
        Frames(5);
        Assert.Equal([classType], Scenes.FindComponents<ClassPresenter>().Select(static presenter => presenter.ClassType));
        // Targets run out when the class has won and come back when the film starts over. Two
        // rounds prove that the restart leads to a fight that can be won again; a class that
        // cannot win fails when FramesUntil gives up after two minutes.
        for (var showing = 0; showing < 2; showing++)
        {
            Assert.NotEmpty(Blows.Targets);
            FramesUntil(() => Blows.Targets.Count == 0);
            FramesUntil(() => Blows.Targets.Count > 0);
        }

        // Leaving the film must take its stage away and leave exactly one presenter, that of the
        // class watched.
        Manager.GetUI<UIVideoPopup>()!.OnTapExit();
        Frames(3);
        Assert.Empty(Scenes.FindComponents<FilmStage>());
        Assert.Equal([classType], Scenes.FindComponents<ClassPresenter>().Select(static presenter => presenter.ClassType));
        Assert.DoesNotContain(Logged, static entry => entry.Kind is LogKind.Error or LogKind.Exception);
    }

    /// <summary>
    /// Sought anew at each use, so the loop does not hold on to a stage that a new showing may have
    /// replaced.
    /// </summary>
    private static StagedBlows Blows => Scenes.FindComponent<StagedBlows>()!;

    [Fact]
    public void With_every_class_taken_there_is_only_the_way_back()
    {
        Own(eCharacterClassType.Varnoth, eCharacterClassType.Quenlor, eCharacterClassType.Ashvel, eCharacterClassType.Nimsa, eCharacterClassType.Tovira, eCharacterClassType.Kesso);
        var scene = Manager.OpenUIScene<UICharacterCreateScene>()!;
        // With no free class nothing can be chosen, so the way on is barred while the way back
        // stays.
        Assert.False(scene.Transform.Find("Info/BtnNext")!.Owner.GetComponent<Button>()!.Interactable);
        Assert.True(IsShown(scene, "BtnBack"));
    }

    [Fact]
    public void Graphics_are_as_before_when_the_screen_is_left()
    {
        (DrawQuality.ShadowResolution, DrawQuality.PixelLights, Clock.TargetFrameRate) = (512, 2, 30);
        var scene = Manager.OpenUIScene<UICharacterCreateScene>()!;
        // The screen has raised the rate from 30 to 60. Without this check the comparison at the
        // end would also pass if nothing had ever been changed.
        Assert.Equal(60, Clock.TargetFrameRate);
        Manager.CloseScene(false, false);
        Frames(2);
        Assert.True(scene == null);
        Assert.Equal((512, 2, 30), (DrawQuality.ShadowResolution, DrawQuality.PixelLights, Clock.TargetFrameRate));
    }

    /// <summary>
    /// Takes numbers from 1 to 9 only, because the zero is part of the name: 4 gives Row/char_04.
    /// </summary>
    private static Button ButtonOf(UIScene scene, int number) => scene.Transform.Find($"Row/char_0{number}")!.Owner.GetComponent<Button>()!;
}
