/*
 * Runs the whole program from sign-in to a dungeon and holds the service's answers back at chosen
 * moments, to see what the screens offer while a request is under way. Each test signs in, enters
 * the town, calls Service.Hold, acts, notes what is shown, and calls Service.GoOn before it waits
 * for the outcome.
 */
using Channel;
using Game.Tests.Frame;

namespace Game.Tests.Features.Dungeon;

public sealed class SettingOutTests() : ProgramHost("--level", "30")
{
    private const int Belfry = 201;

    private static readonly string[] s_buttons = ["BtnStart", "BtnCall", "BtnRepeat"];

    [Fact]
    public void Whoever_looks_into_the_shop_on_his_way_sets_out_once()
    {
        WaitForSignIn();
        SignIn();
        EnterTown();
        Assert.True(Await(Global.PartyManager.RequestCreatePartyAsync(eWorldType.Dungeon, eWaitingRoomMode.Invite, Belfry, 0)));
        Global.PartyManager.OpenLobby(eWorldType.Dungeon);
        // The buttons have to be pressable first, otherwise finding none of them pressable later
        // would prove nothing.
        FramesUntil(static () => Array.TrueForAll(s_buttons, CanBePressed));

        // Nobody answers before he is back.
        Service.Hold();
        Press("BtnStart");
        Press("BtnRight");
        Assert.NotNull(Global.UIManager.OpenUIScene<UIShopScene>());
        Frames(10);
        Global.UIManager.CloseScene(false, false);
        Frames(10);
        // ToArray fixes the result while the service is still held; a lazy query would look at the
        // buttons only after GoOn. The assertion comes after GoOn, so a failure does not leave the
        // service holding.
        var offered = s_buttons.Where(CanBePressed).ToArray();
        Service.GoOn();
        Assert.Empty(offered);
        FramesUntil(static () => Global.GameManager.IngameSetting.IngameID == Belfry && !Global.IsTransitionScene);
        AssertNothingWentWrong();
    }

    [Fact]
    public void Who_opens_a_room_sees_no_dungeon_before_the_service_has_answered()
    {
        WaitForSignIn();
        SignIn();
        EnterTown();
        Service.Hold();
        Global.UIManager.OpenUIScene<UIDungeonLobbyScene>()!.SetTab(0);
        Frames(10);
        // Noted as a plain value now, because the button is expected to appear once the service
        // has answered.
        var isDungeonShown = (bool)FindButton("BtnDetails");
        Service.GoOn();
        Assert.False(isDungeonShown);
        FramesUntil(static () => Global.UIManager.GetUI<UISelectDungeonPopup>());
        Press("BtnGo");
        FramesUntil(static () => CanBePressed("BtnDetails"));
        AssertNothingWentWrong();
    }

    private static bool CanBePressed(string button) => FindButton(button).Live() is { IsInteractable: true };
}
