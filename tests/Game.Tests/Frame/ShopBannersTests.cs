/*
 * Opens the shop from the town and follows which banners its strip shows, first while it moves by
 * itself and then while the mouse draws it. Draw leaves the button pressed and Release lets go and
 * waits for the glide to end, so each Draw needs its Release. The steps build on one another: each
 * starts from the banner at which the one before it came to rest.
 */
using System.Numerics;
using Engine.Backend.Null;
using Engine.UI;
using Game.Tests.Ui;

namespace Game.Tests.Frame;

/// <summary>What the service recommends on top of the shop: three banners, each for ten seconds.</summary>
public sealed class ShopBannersTests() : ProgramHost("--level", "60", "--quest", "124")
{
    /// <summary>
    /// Counted in frames, 60 to the second: 605 for a stay, five of them to spare, and 60 for a
    /// glide.
    /// </summary>
    private const int Stay = 10 * 60 + 5, Glide = 60;

    private const string Strip = "Body/Content/Welcome/Banners";

    private ListView _strip = null!;

    [Fact]
    public void Banners_glide_past_and_follow_the_hand_that_draws_them()
    {
        WaitForSignIn();
        SignIn();
        EnterTown();
        _strip = Global.UIManager.OpenUIScene<UIShopScene>()!.Transform.Find(Strip)!.Owner.GetComponent<ListView>()!;
        FramesUntil(() => _strip.Count > 0);
        Assert.Equal(3, _strip.Count);
        Assert.Equal([0], Seen());
        FramesUntil(() => !IsAnyEmpty());

        // Two indices at once mean that the strip is in the middle of a glide.
        FramesUntil(() => Seen().Count() > 1);
        Assert.Equal([0, 1], Seen());
        Assert.False(IsAnyEmpty());
        Frames(Glide);
        Assert.Equal([1], Seen());

        // A short draw is none, and who holds the banner keeps it.
        Draw(-60);
        Assert.Equal([1, 2], Seen());
        // Held for 665 frames, longer than a banner stays, the strip must not move on. Let go
        // after a way of only 60, it falls back to banner 1, while 120 is enough to reach the
        // next.
        Frames(Stay + Glide);
        Release();
        Assert.Equal([1], Seen());
        Draw(-120);
        Release();
        Assert.Equal([2], Seen());
        // There is none behind the last, from which the strip returns by itself.
        Draw(-200);
        Release();
        Assert.Equal([2], Seen());
        Frames(Stay);
        Frames(Glide);
        Assert.Equal([0], Seen());
        Frames(Stay + Glide);
        Assert.Equal([1], Seen());
        Draw(200);
        Release();
        Assert.Equal([0], Seen());
        Assert.IsType<UIShopScene>(Global.UIManager.GetCurScene());
        AssertNothingWentWrong();
    }

    private IEnumerable<int> Seen() => _strip.Shown.Select(static item => item.Index);

    /// <summary>Its picture is still on its way.</summary>
    private bool IsAnyEmpty() => _strip.Shown.Any(static item => item.Transform.Find("Ring")!.Owner.ActiveSelf);

    /// <summary>
    /// A negative way draws to the left, towards higher indices. The hand moves in ten steps of one
    /// frame each, so -120 goes 12 further per frame.
    /// </summary>
    private void Draw(int way)
    {
        var place = Hand.MiddleOf(Global.UIManager.GetCurScene()!, Strip);
        Hand.Point(place);
        ((NullWindow)Host.Settings.Window).Press(MouseButton.Left);
        Frames(1);
        for (var i = 1; i <= 10; i++)
        {
            Hand.Point(place + new Vector2(way * i / 10f, 0));
            Frames(1);
        }
    }

    private void Release()
    {
        ((NullWindow)Host.Settings.Window).Release(MouseButton.Left);
        Frames(Glide);
    }
}
