/*
 * Checks the first skill button of the HUD in each of its states: empty, banned, cooling, held by
 * a buff, part of a chain, and turning to a new icon. It also checks the switch between two sets
 * of skills. A test builds a Skill from its table row with SkillOf, gives it to the button, and
 * lets a frame run before it reads BlocksHits, IsSkillEnableState and the child objects. These are
 * separate answers: a button can take touches and still not be ready for a press.
 */
using UIExtension;
using Engine.UI;

namespace Game.Tests.Ui.Hud;

/// <summary>What the buttons of skills show, and when they take presses.</summary>
public sealed class SkillButtonTests : FightHost
{
    private readonly SkillButtonInfo _button;

    public SkillButtonTests() => _button = Global.UIManager.hud!.GetIngameControlWidget()!.skillButtonInfos[0];

    [Fact]
    public void An_empty_or_forbidden_slot_takes_no_touches_and_a_cooling_one_no_presses()
    {
        var group = _button.GetComponent<CanvasGroup>()!;
        // No skills at all leaves the slot empty: it shows its empty sign and takes no touches,
        // without waiting for a frame.
        Global.UIManager.hud!.GetIngameControlWidget()!.ChangeSkillButtons(null, eCharacterPostureType.None, changeFx: false);
        Assert.Equal((false, false, true), (group.BlocksHits, _button.IsSkillEnableState, IsShown("Empty")));
        var skill = SkillOf(104);
        _button.ChangeSkillInfo(skill, false);
        Frames(1);
        Assert.Equal((true, true, false), (group.BlocksHits, _button.IsSkillEnableState, IsShown("Empty")));

        (skill.RemainCoolTime, skill.coolTime) = (9, 18);
        // The skill is cooling already, but the ban comes first and blocks touches as well.
        _button.SetBanSlot(true);
        Frames(1);
        Assert.Equal((false, false, true), (group.BlocksHits, _button.IsSkillEnableState, IsShown("Ban")));
        _button.SetBanSlot(false);
        Frames(1);
        // Without the ban the slot takes touches again, yet it is not enabled while it cools. With
        // 9 left the number reads 10, not 9.
        Assert.Equal((true, false, "10"), (group.BlocksHits, _button.IsSkillEnableState, _button.Transform.Find("Seconds")!.Owner.GetComponent<TextGraphic>()!.Text));
        // 9 of 18 left fills half of the cover. The tolerance of 0.02 allows for 0.36 of cooling
        // that may pass in the frames before.
        Assert.Equal(0.5f, _button.Transform.Find("Face/Cooling")!.Owner.GetComponent<Image>()!.FillAmount, 0.02f);
    }

    [Theory]
    [InlineData(4, eActiveBuffType.Silent, "You are silenced: no skills for a moment.")]
    [InlineData(1, eActiveBuffType.Stun, "You are stunned: wait a moment.")]
    public void Who_is_kept_from_skills_hears_why(int row, eActiveBuffType hold, string reason)
    {
        // The character gets the parts that handle being silenced and stunned before the buff is
        // added.
        Own.AddQXComponent<QXCharActionCCSilent>();
        Own.AddQXComponent<QXCharActionCCStun>();
        var skill = SkillOf(104);
        _button.ChangeSkillInfo(skill, false);
        var buff = BuffInfoHelper.Create(Own, row)!;
        buff.activeBuffInfo = new ActiveBuffInfo { type = hold };
        Own.Battle.AddBuff(buff, isNew: true);
        Frames(1);
        // The button itself stays ready and enabled under such a buff. The hold shows only in the
        // reason that WhyNotSkill gives for the skill.
        Assert.Equal((true, false, true), (IsShown("Ready"), IsShown("Face/Cooling"), _button.IsSkillEnableState));
        Assert.Equal(reason, TextExtension.GetMessageText(Own.Battle.WhyNotSkill(skill)));
    }

    /// <summary>
    /// One learned link is no chain and shows nothing. Two, with ids 101 and 102, show P1 and P2,
    /// and P1 is lit.
    /// </summary>
    [Theory]
    [InlineData(1, "")]
    [InlineData(2, "P1 P2")]
    public void A_chain_shows_the_links_that_were_learned(int learned, string expected)
    {
        var records = Global.DataManager.GameDataTable.skillList;
        // Skills already in the records would count as learned links, so the list is emptied
        // first.
        records.Clear();
        for (var i = 0; i < learned; i++) records.Add(new DB.game.t_skill_info { id = 101 + i, level = 1 });
        _button.ChangeSkillInfo(SkillOf(101), false);
        Assert.Equal(expected, string.Join(' ', _button.Transform.Find("Links")!.Children.ToArray().Where(pip => pip.Owner.ActiveSelf).Select(pip => pip.Owner.Name)));
        Assert.Equal(learned > 1, IsShown("Links/P1/On"));
    }

    [Fact]
    public void An_icon_that_is_stopped_while_it_turns_leaves_a_button_that_works()
    {
        _button.ChangeSkillInfo(SkillOf(104), showFx: true);
        Frames(3);
        // While the icon turns the button is not enabled, so a turn that never ended would leave
        // it dead.
        Assert.Equal((true, false), (_button.IsChanging, _button.IsSkillEnableState));
        _button.StopChangeFX();
        // Stopping the turn must give the button back within one frame, and a turn left alone must
        // do so by itself within 60.
        Frames(1);
        Assert.Equal((false, true), (_button.IsChanging, _button.IsSkillEnableState));

        _button.ChangeSkillInfo(SkillOf(101), showFx: true);
        Frames(60);
        Assert.Equal((false, true), (_button.IsChanging, _button.IsSkillEnableState));
    }

    [Theory]
    [InlineData(eCharacterClassType.Varnoth, 1)]
    [InlineData(eCharacterClassType.Kesso, 0)]
    public void Who_has_two_sets_of_skills_changes_them_with_a_key(eCharacterClassType type, int changes)
    {
        var controls = Global.UIManager.hud!.GetIngameControlWidget()!;
        var set = controls.Transform.Find("Set")!.Owner.GetComponent<Toggle>()!;
        var changed = 0;
        controls.OnClickSwitchSkillSetEvent = () => changed++;
        Global.DataManager.GameDataTable.character.class_type = type;
        controls.Initialize();
        controls.RefreshSkillSetUI(eCharacterPostureType.Attack);
        // Setting the toggle from the posture must not count as a switch by the player, so no
        // change has been reported before the key is pressed.
        Assert.Equal((true, 0), (set.IsOn, changed));
        Hand.Press(Key.X);
        // Only the class with two sets reports a change. For the other one the same key does
        // nothing.
        Assert.Equal(changes, changed);
    }

    [Fact]
    public void The_sign_on_the_attack_button_tells_the_set_also_when_the_buttons_were_away_while_it_flipped()
    {
        var controls = Global.UIManager.hud!.GetIngameControlWidget()!;
        var sign = controls.Transform.Find("Attack/Icon")!.Owner.GetComponent<Image>()!;
        Global.DataManager.GameDataTable.character.class_type = eCharacterClassType.Varnoth;
        Own.characterPosture = eCharacterPostureType.Defence;
        controls.RefreshSkillSetUI(eCharacterPostureType.Defence);
        Frames(4);
        // The buttons go away only four frames after the change of set, and coming back must not
        // leave the sign halfway. Initialize has to put the icon of the current posture there, in
        // full white.
        controls.Owner.SetActive(false);
        controls.Owner.SetActive(true);
        controls.Initialize();
        Assert.Equal(("Icon_Attack_PC01_002", Color.White), (sign.Sprite!.Name, sign.Color));
    }

    private bool IsShown(string path) => _button.Transform.Find(path)!.Owner.Active;

    /// <summary>
    /// Builds a skill without any record of the player: the table row is set first, and the skill
    /// is then tied to the own character.
    /// </summary>
    private Skill SkillOf(int id)
    {
        var skill = new Skill();
        skill.Info._tblPlayerSkill = TBL.PlayerSkill.Skill.Map_[id];
        skill.ApplyActionTask(Own);
        return skill;
    }
}
