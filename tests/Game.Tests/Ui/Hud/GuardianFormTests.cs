/*
 * Checks which buttons the control widget shows for a player with a guardian or in a great form,
 * and when the guardian's skill is used or shown as ready. Walk puts a guardian into the records
 * and initialises the widget from them; Shown and IsShown read the buttons back. The cool-time
 * tests hide the whole widget for a while, to see that time passes for it all the same.
 */
using DB.game;
using Game.Tests.World.Battle;
using MultiGame;

namespace Game.Tests.Ui.Hud;

/// <summary>The buttons of who walks with a guardian, and of who has taken its great form.</summary>
public sealed class GuardianFormTests : FightHost
{
    private const int Common = 301, Great = 305;

    private readonly AtpControlWidget _controls;

    public GuardianFormTests() => _controls = Part<AtpControlWidget>(eHUDName.Controller);

    /// <summary>
    /// Only a great form with more than 2 seconds left takes over the buttons: 2.1 does, 2 does
    /// not.
    /// </summary>
    [Theory]
    [InlineData(Great, 12, true)]
    [InlineData(Great, 2.1, true)]
    [InlineData(Great, 2, false)]
    [InlineData(Common, 12, false)]
    public void A_great_form_that_lasts_has_one_button_to_fight_with(int guardian, float seconds, bool isForm)
    {
        _controls.UpdateGuardianTransform(eCharacterClassType.Varnoth, eCharacterPostureType.Defence, guardian, 60, seconds);
        Assert.Equal(isForm ? "TAttack" : "Attack Dodge Skills/S1 Set", Shown());
        // Guardian -1 ends the form, and the ordinary buttons return.
        _controls.UseGuardianTransform(eCharacterClassType.Varnoth, eCharacterPostureType.Defence, -1, false);
        Assert.Equal("Attack Dodge Skills/S1 Set", Shown());
        _controls.UseGuardianTransform(eCharacterClassType.Kesso, eCharacterPostureType.None, -1, false);
        // With this class and no posture the Set button is absent.
        Assert.Equal("Attack Dodge Skills/S1", Shown());
    }

    [Fact]
    public void The_guardians_button_comes_with_a_guardian_that_has_a_skill()
    {
        Walk(0);
        Assert.False(IsShown("Fury"));
        Walk(Common);
        Assert.True(IsShown("Fury"));
        Walk(0);
        Assert.False(IsShown("Fury"));
    }

    [Fact]
    public void The_guardian_uses_its_skill_by_itself_once_nobody_speaks_to_the_player_any_more()
    {
        const int Chandler = 1005;
        var channel = new SkillChannel();
        Await(Global.NetworkDevice.SetGameChannelRoomPrx(channel, localServer: true));
        Walk(Common);
        Global.QuestManager.OpenConversationBox(Chandler, null);
        _controls.SetAutoGuardian(true);
        Frames(60);
        // Automatic use is on, but the open conversation holds it back, so the channel has been
        // asked for nothing.
        Assert.Empty(channel.Asked);
        Global.UIManager.GetUI<UIConversationBox>()!.OnSkip();
        Frames(60);
        Assert.Contains("guardian", channel.Asked);
    }

    [Fact]
    public void The_guardians_skill_is_ready_in_time_also_when_its_button_was_hidden()
    {
        Walk(Common);
        _controls.GetComponentInChildren<FuryButtonInfo>()!.UseActiveGuardian(Common, coolTime: 3, duration: 1);
        _controls.Owner.SetActive(false);
        Frames(240);
        // The sign is not switched while the widget is hidden; it has to catch up within a few
        // frames of being shown.
        Assert.False(IsShown("Fury/Ready"));
        _controls.Owner.SetActive(true);
        Frames(5);
        Assert.True(IsShown("Fury/Ready"));
    }

    /// <summary>Between two levels of the tower the skill ends, and the channel tells of it, while nobody sees the button.</summary>
    [Fact]
    public void The_guardians_skill_is_not_shown_ready_too_early_because_its_end_was_told_while_its_button_was_hidden()
    {
        Walk(Common);
        _controls.GetComponentInChildren<FuryButtonInfo>()!.UseActiveGuardian(Common, coolTime: 60, duration: 1);
        _controls.Owner.SetActive(false);
        Frames(240);
        // The channel reports the skill as ended and 3 seconds of cool time left, which replaces
        // the 60 set above. Taking the end for readiness would fail the first check below, keeping
        // the 60 the second.
        _controls.InitGuardian(Own, new GuardianLastActiveInfo { GuardianID = Common, EndTime = NetworkDevice.Now }, [new GuardianCoolTimeInfo { group_id = 1, cool_time = NetworkDevice.Now.AddSeconds(3) }]);
        _controls.Owner.SetActive(true);
        Frames(5);
        Assert.False(IsShown("Fury/Ready"));
        Frames(200);
        Assert.True(IsShown("Fury/Ready"));
    }

    /// <summary>With this one at the side; 0 for none.</summary>
    private void Walk(int guardian)
    {
        var records = Global.DataManager.GameDataTable;
        // The equipped uid stays 7 either way, so an empty list means that it matches no guardian.
        records.guardianList = guardian == 0 ? [] : [new t_guardian { guardian_uid = 7, id = guardian, level = 1 }];
        records.guardianInfo.equip_guardian_uid = 7;
        _controls.InitGuardian(Own, new GuardianLastActiveInfo(), []);
    }

    /// <summary>
    /// Names come in this fixed order, whatever the order in the widget, and the expected strings
    /// rely on it.
    /// </summary>
    private string Shown() => string.Join(' ', ((string[])["Attack", "TAttack", "Dodge", "Skills/S1", "Set"]).Where(IsShown));

    /// <summary>
    /// Reads the part's own switch, so the answer does not depend on whether the controls above it
    /// are hidden.
    /// </summary>
    private bool IsShown(string part) => _controls.Transform.Find(part)!.Owner.ActiveSelf;
}
