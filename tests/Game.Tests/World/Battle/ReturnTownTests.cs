/*
 * Follows `QXReturnTownComponent` through its stages, counted in frames at 60 to the second: half
 * a second in it still casts, and one second later the picture is dark. The tests break in at one
 * of these moments and check state, input and the alpha of `FadeInOut`.
 */
namespace Game.Tests.World.Battle;

/// <summary>The way to another zone, from the cast to the dark picture; here no server leads on.</summary>
public sealed class ReturnTownTests : PlayHost
{
    private const int SaltFlats = 1101, NoZone = 9, Second = 60;

    private readonly QXReturnTownComponent _return;

    public ReturnTownTests()
    {
        Begin(eWorldType.HuntingField, SaltFlats);
        _return = Player.FindQXComponent<QXReturnTownComponent>()!;
    }

    private bool HasInput => Level.GetGameMgr<BaseGameManager>()!.PlayerController!.IsEnableInput;

    [Fact]
    public void Whoever_is_led_nowhere_plays_on_and_sees_again()
    {
        _return.ReturnTown(NoZone);
        Frames(Second / 2);
        Assert.Equal((true, false), (_return.IsOnState(), HasInput));
        // Now 90 frames in, the picture is dark and `Interrupt` must change nothing. By 150 frames
        // input and sight have to be back.
        Frames(Second);
        // In the dark nothing stops it any more.
        _return.Interrupt();
        Assert.True(_return.IsOnState() && FadeInOut.current.alpha == 1);
        Frames(Second);
        Assert.Equal((false, true, 0f), (_return.IsOnState(), HasInput, FadeInOut.current.alpha));
    }

    [Fact]
    public void Who_falls_while_he_casts_stays()
    {
        _return.ReturnTown(NoZone);
        Frames(Second / 2);
        Player.Battle.Die(-1);
        Assert.Equal((false, true), (_return.IsOnState(), HasInput));
        // Long enough for an uninterrupted cast to have darkened the picture.
        Frames(2 * Second);
        Assert.Equal(0, FadeInOut.current.alpha);
        _return.ReturnTown(NoZone);
        Assert.False(_return.IsOnState());
    }

    [Fact]
    public void Who_comes_into_another_channel_while_he_casts_stays_there()
    {
        Global.UIManager.OpenHUD<UIHuntFieldHUD>();
        Global.UIManager.hud!.Init();
        var gauge = Global.UIManager.FindChildHUD<UIReturnTownHud>(eHUDName.ReturnTown)!.Owner;
        _return.ReturnTown(NoZone);
        Frames(Second / 2);
        Assert.True(gauge.Active);
        // Clears the objects in the middle of the cast, as a change of channel does. Neither gauge
        // nor darkness may outlast it.
        Global.ObjectManager.AllDestroy();
        Frames(Second);
        Assert.Equal((false, 0f), (gauge.Active, FadeInOut.current.alpha));
    }
}
