/*
 * Redraws a skill button each frame from the running values of its skill: cooldown, time for the
 * next link, charge stages, channel count and stack points. OnFrame blanks the button while it has
 * no skill with a live owner or its icon is turning, and puts an expired chain back to its first
 * link before it draws the rest. ShowTimes also sets IsSkillEnableState, so what is shown and
 * whether presses count are settled in the same pass. ShowTimes must run before the channel count
 * is drawn, because both can write the channel gauge and the count has to win.
 */
using System.Numerics;
using Engine.UI;
using PlayerSkill = TBL.PlayerSkill.Skill;

namespace Game;

// What changes from frame to frame.
public partial class SkillButtonInfo
{
    private static readonly Color s_empty = new(1, 0, 0);
    private static readonly Color s_full = new(0, 1, 0);

    protected override void OnFrame()
    {
        // In town nothing is refreshed, so the button keeps what it last showed.
        if (Global.GameManager.IngameSetting.WorldType == eWorldType.Town) return;
        if (!IsEnabled || Skill is not { } skill || skill.Owner.Live() is not { Battle: { } battle } owner)
        {
            ShowNothing();
            return;
        }
        if (skill.IsChangeSkill && !BeginChainAnew(ref skill, battle)) return;
        ShowCharge(skill, owner);
        var row = skill.Info._tblPlayerSkill;
        ShowTimes(skill, row);
        if (skill.RemainChannelingCount > 0 && row is not null)
        {
            // CheckTime01 is the whole here: 3 left of 4 gives 0.75, so the ring fills to 0.25 and
            // the colour lies three quarters of the way from red to green.
            var left = Share(skill.RemainChannelingCount, row.CheckTime01);
            ShowChannel(left, left / 3);
        }
        skillActiveObj.SetActive(skill.RemainCoolTime <= 0);
        ShowStackPoints(skill, row);
    }

    private void ShowNothing()
    {
        coolTimeGaugeImage.Owner.SetActive(false);
        inputGaugeImage.Owner.SetActive(false);
        skillActiveObj.SetActive(false);
        skillCooltimeText.Owner.SetActive(false);
        stackPointObject.SetActive(false);
        chargingStackSkillObj.SetActive(false);
        IsSkillEnableState = false;
    }

    /// <summary>Nobody went on with the chain in time, so its first link comes back.</summary>
    private bool BeginChainAnew(ref Skill skill, CharacterBattle battle)
    {
        // GetFirstSkillIndex reads the Skill property, so it is asked before ChangeSkillInfo
        // replaces that. Without a first link the slot is emptied and false ends the frame;
        // otherwise the ref parameter lets OnFrame draw the first link at once.
        var first = battle.FindSkill(GetFirstSkillIndex());
        if (first is not null) skill.ResetValue();
        ChangeSkillInfo(first, false);
        if (first is null) return false;
        skill = first;
        return true;
    }

    /// <summary>Full stages of a running charge are filled, and the icon is that of the stage that fills now.</summary>
    private void ShowCharge(Skill skill, Commander owner)
    {
        var charge = owner.Battle.IsChargingState ? owner.stateMgr.Find<ChargingSkillProcess>() : null;
        var isCharged = charge?.IsInCurrentChargingSkillList(skill) == true;
        skillIconImage.Sprite = (isCharged ? charge!.GetCurrentSkill() ?? skill : skill).Info.skillIcon;
        // With three stages and a ChargingIdx of 1, the first gauge is full, the second shows the
        // progress and the third is empty. Gauges beyond the charge's skills stay at 0.
        for (var i = 0; i < chargingGauge.Length; i++)
            chargingGauge[i].FillAmount = !isCharged || i >= charge!.Skills.Count || i > charge.ChargingIdx ? 0
                : i < charge.ChargingIdx ? 1 : charge.GetCurrentSkillChargingProgress();
    }

    /// <summary>What lies in the way of the next press, if anything does; what is not spoken of stays as it was.</summary>
    private void ShowTimes(Skill skill, PlayerSkill? row)
    {
        var size = 1f;
        if (skill.RemainActiveCoolTIme > 0)
        {
            // With 0.5 left of 2 the icon stands at 0.75 of its size, and it grows back to full as
            // the time runs out.
            if (row is { CheckTime01: > 0 }) size = 1 - Share(skill.RemainActiveCoolTIme, row.CheckTime01);
            inputGaugeImage.Owner.SetActive(false);
        }
        else if (skill.RemainInputCoolTime > 0)
        {
            // Without a row, or with a CheckTime02 of 0, Share answers 1 and the gauge stays full.
            inputGaugeImage.FillAmount = Share(skill.RemainInputCoolTime, row?.CheckTime02 ?? 0);
            inputGaugeImage.Owner.SetActive(true);
            IsSkillEnableState = true;
        }
        else
        {
            var isCooling = skill.RemainCoolTime > 0;
            inputGaugeImage.Owner.SetActive(false);
            coolTimeGaugeImage.Owner.SetActive(isCooling);
            skillCooltimeText.Owner.SetActive(isCooling);
            IsSkillEnableState = !isCooling;
            if (isCooling) ShowCooling(skill);
        }
        skillIconImage.Transform.LocalScale = new Vector3(size);
    }

    private void ShowCooling(Skill skill)
    {
        // With 2 of 8 left the cooldown gauge is 0.25 full, and the channel gauge holds 0.75 of
        // ChannelArc, which is 0.255.
        var left = Share(skill.RemainCoolTime, skill.coolTime);
        coolTimeGaugeImage.FillAmount = left;
        skillCooltimeText.Text = GetSkillCoolTime(skill.RemainCoolTime);
        ShowChannel(1 - left, (1 - left) * ChannelArc);
    }

    private void ShowChannel(float readiness, float fill)
    {
        channelingGauge.Color = Color.Lerp(s_empty, s_full, readiness);
        channelingGauge.FillAmount = fill;
    }

    private void ShowStackPoints(Skill skill, PlayerSkill? row)
    {
        // A missing row makes this false, which is why the row can be used without a test further
        // down.
        var counts = row?.SkillUseType == eSkillUseType.Charging && skill.IsUsingStackPoint();
        stackPointObject.SetActive(counts);
        if (!counts) return;
        var isFull = skill.CheckStackPoint();
        stackPointFull.SetActive(isFull);
        stackPointDisabled.SetActive(!isFull);
        stackPointValue.FillAmount = Share(skill.StackPoint, row!.StackPoint);
    }

    /// <summary>All of it where the tables name no whole.</summary>
    private static float Share(float part, float whole) => whole > 0 ? Math.Clamp(part / whole, 0, 1) : 1;
}
