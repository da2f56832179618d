/*
 * Keeps the on-screen gauges of build-up skills in step with the character, refreshed from the
 * controller's late frame. UpdateChargingSkill draws the bar of a charge in progress and places
 * one sign per stage through ShowStage. UpdateChargingStackSkill goes through the slots, swaps the
 * skill on a button once its points are full, and lets ShowPoints and ShowTicks draw the count. It
 * reads _skillLinks by slot, so that list must have been rebuilt since Skills last changed in
 * length or order.
 */
using System.Numerics;
using Engine.UI;
using UIExtension;

namespace Game;

// What the screen shows of skills that build up: charges, and those for which other skills gather points.
public partial class PlayerController
{
    private const int NoStageFull = 120178;

    private static readonly Color s_stageToCome = new(0.5f, 0.5f, 0.5f);

    private static string NoStageText => TextExtension.GetText(NoStageFull, out var text) ? text : "";

    /// <summary>
    /// Also runs in frames in which the character may not act, so that the gauge of a broken charge
    /// still disappears.
    /// </summary>
    private void UpdateChargingSkill()
    {
        if (IngameControl.Live() is not { ChargingGuage: { } gauge } control) return;
        var charge = _playerCharacter.Live()?.FindQXComponentInStack<ChargingSkillProcess>();
        gauge.Show(charge is not null);
        if (charge is null) return;
        control.ChargingProgress.Live()?.Owner.SetActive(true);
        if (control.ChargingProgress) control.ChargingProgress.Value = charge.GetCurrentChargingProgress();
        if (control.ChargingName) control.ChargingName.Text = charge.GetCurrentFireSkill()?.Info.skillName ?? NoStageText;
        for (var stage = 0; stage < control.ChargingIcons.Count; stage++) ShowStage(control, charge, stage);
    }

    /// <summary>Each stage has its sign at the place of the bar that is reached when it is full.</summary>
    private static void ShowStage(IngameControlWidget control, ChargingSkillProcess charge, int stage)
    {
        // The widget may hold more icons than the skill has stages; those left over are hidden.
        var isPart = stage < charge.Skills.Count;
        control.ChargingIconObjs[stage].Owner.SetActive(isPart);
        if (!isPart) return;
        var seconds = charge.SecondsOf(stage + 1);
        var isFull = charge.GetCurrentChargingTime() >= seconds;
        var (sign, icon) = (control.ChargingIconObjs[stage], control.ChargingIcons[stage]);
        var width = (control.ChargingProgress.Live()?.Transform as Rect)?.Width ?? 0;
        // With a bar 200 wide, a stage full after 2 of 4 seconds gets its sign at X = 100.
        sign.AnchoredPosition = sign.AnchoredPosition with { X = seconds / charge.GetFullChargingTime() * width };
        icon.Sprite = charge.Skills[stage].Info.skillIcon;
        icon.Color = isFull ? Color.White : s_stageToCome;
        control.ChargingEffects[stage].SetActive(isFull);
    }

    private void UpdateChargingStackSkill()
    {
        for (var slot = 0; slot < Skills.Count && slot < Buttons.Length; slot++)
        {
            if (FindButton(slot) is not { } button) continue;
            var links = _skillLinks[slot];
            // links[0] always exists, since GetSkillLink puts the skill itself into its list.
            var keeper = links[0].Info._tblPlayerSkill is { SkillUseType: eSkillUseType.ChargingStack } ? links.Find(static skill => skill.IsUsingStackPoint()) : null;
            button.chargingStackSkillObj.Show(keeper is not null);
            if (keeper is null) continue;
            var isFull = keeper.CheckStackPoint();
            var shown = isFull ? keeper : links[0];
            if (button.Skill != shown)
            {
                // The slot must change along with the button, as later rebuilds of the links start
                // from Skills.
                Skills[slot] = shown;
                button.ChangeSkillInfo(shown, showFx: false);
            }
            ShowPoints(button, keeper, isFull);
        }
    }

    private static void ShowPoints(SkillButtonInfo button, Skill keeper, bool isFull)
    {
        var needed = keeper.Info._tblPlayerSkill!.StackPoint;
        button.chargingStackSkillPointFull.Show(isFull);
        button.chargingStackSkillPointGauge.Owner.SetActive(!isFull);
        // The cast keeps the fraction: 3 of 4 points fill 0.75, where whole numbers would give 0.
        if (!isFull) button.chargingStackSkillPointGauge.FillAmount = (float)keeper.StackPoint / needed;
        // A count of 0 hides all ticks once the points are full.
        ShowTicks(button.chargingStackGraduation.Transform, isFull ? 0 : needed, keeper.StackPoint);
    }

    /// <summary>One tick for each point, around the button; all are copies of the first, and stay for the next time.</summary>
    private static void ShowTicks(Transform ring, int count, int points)
    {
        while (ring.ChildCount < count) ring.GetChild(0).Owner.Copy(ring);
        for (var i = 0; i < ring.ChildCount; i++)
        {
            var tick = ring.GetChild(i);
            tick.Owner.SetActive(i < count);
            if (i >= count) continue;
            // Four ticks stand at 0, -90, -180 and -270 degrees.
            tick.LocalRotation = Rotation.AroundAxis(Vector3.UnitZ, -360f / count * i);
            // The first tick marks the start and never lights; with 2 points, ticks 1 and 2 do.
            if (tick.ChildCount > 0) tick.GetChild(0).Owner.SetActive(i != 0 && i <= points);
        }
    }
}
