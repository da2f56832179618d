/*
 * Checks which hold on a character ActorCCViewer names, how full its gauge is and when it hides.
 * Hold puts an entry straight into the character's buff list, UpdateCC chooses from that list, and
 * the network clock then drains the gauge from frame to frame.
 */
using Engine.Text;
using Engine.UI;
using Game.Tests.World.Commanders;
using MultiGame;
using Protocol.Tests.Tables;
using TBL.EnumCrowdControl;

namespace Game.Tests.World.Screens;

public sealed class ActorCCViewerTests : CharacterHost
{
    private const int TideCrab = 2001;

    private readonly ActorCCViewer _viewer;

    public ActorCCViewerTests()
    {
        // Stun has an earlier row than Silent here, and the first test expects Stun to win.
        Rows.Set<Info>("Type=Freezing", "Type=Stun", "Type=Knockback", "Type=Silent");
        var root = new SceneObject("Canvas").AddComponent<Canvas>().Rect;
        _viewer = root.Add<ActorCCViewer>("Viewer");
        (_viewer.txtName, _viewer.imgGauge) = (_viewer.Rect.Add<RichText>("Name"), _viewer.Rect.Add<Image>("Gauge"));
    }

    [Fact]
    public void The_strongest_hold_is_shown_with_the_time_that_it_has_left()
    {
        var player = new Meadow(eWorldType.HuntingField).EnterOwn();
        Hold(player, eActiveBuffType.Silent, "Silence", seconds: 800);
        // Added later and half as long as the silence, yet it is the one shown, so neither order
        // of arrival nor time left decides.
        Hold(player, eActiveBuffType.Stun, "Stun", seconds: 400);
        _viewer.UpdateCC(player);
        Assert.Equal((true, "Stun"), (_viewer.actvie, _viewer.txtName!.Text));
        Assert.Equal(1, _viewer.imgGauge!.FillAmount, 0.02f);
        // 300 of the 400 seconds pass, which leaves 100 / 400 = 0.25. One frame is enough to
        // refresh the gauge, without another UpdateCC.
        NetworkDevice.SetNow(NetworkDevice.Now.AddSeconds(300));
        Frames(1);
        Assert.Equal(0.25f, _viewer.imgGauge.FillAmount, 0.02f);

        player.Battle.BuffList.Clear();
        _viewer.UpdateCC(player);
        Assert.False(_viewer.actvie);
    }

    [Fact]
    public void Of_monsters_only_what_the_own_player_did_is_shown()
    {
        var meadow = new Meadow(eWorldType.HuntingField);
        var (own, crab) = (meadow.EnterOwn(), meadow.Enter<Monster>(meadow.MonsterOf(TideCrab)));
        var hold = Hold(crab, eActiveBuffType.Stun, "Stun", seconds: 4);
        // The stun has no caster yet, so the viewer stays hidden for a monster. Naming the own
        // player as caster is all that changes before the second call.
        _viewer.UpdateCC(crab);
        Assert.False(_viewer.actvie);
        hold.caster = own;
        _viewer.UpdateCC(crab);
        Assert.True(_viewer.actvie);
    }

    private static BuffInfo Hold(Commander character, eActiveBuffType type, string name, float seconds)
    {
        // The end is set on the network clock, the same one that the test moves. The info returned
        // is the one in the list, so a caster set later reaches the viewer.
        var info = new BuffInfo { buffName = name, activeBuffInfo = new ActiveBuffInfo { type = type }, endTime = NetworkDevice.Now.AddSeconds(seconds) };
        character.Battle.BuffList.Add(new(info, new Buff { Info = info, remainTime = seconds }));
        return info;
    }
}
