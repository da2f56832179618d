/*
 * Shows the posture on the controls: RefreshSkillSetUI sets the switch and its picture, then
 * starts FlipAttackIcon, a routine that swings the attack icon out, changes its sprite on the way
 * and brings it home. changeIconRoutine tells whether a flip is under way, and
 * isChangingAttackIcon makes the normal attack button ignore the pointer meanwhile. A flip that is
 * cut short needs StopAttackChangeFX, which clears that flag in place of the routine's end.
 * ShowAttackIcon sets the icon at once, without a flip.
 */
using System.Collections;
using System.Numerics;
using DB;
using Engine.Tweens;
using Engine.UI;
using TBL.GuardianTransform;
using TBL.PlayerTable;

namespace Game;

// The sign on the attack button, which flips over when the posture changes.
public partial class IngameControlWidget
{
    protected const string AttackPostureIcon = "Icon_Attack_PC01_001";
    protected const string DefencePostureIcon = "Icon_Attack_PC01_002";
    private const float FlipSeconds = 0.2f;
    private const float FlipDegrees = 180;

    /// <summary>From here on the sign is seen from its other side.</summary>
    private const float OtherSideDegrees = 50;

    /// <summary>
    /// The offset at which the icon stands when the curve gives 1.
    /// </summary>
    private static readonly Vector3 s_flipWay = new(-15, 15, 0);
    /// <summary>
    /// As the left factor of the product it acts after the turn about X, so the sign lies 45
    /// degrees askew during the flip and is set upright after it.
    /// </summary>
    private static readonly Quaternion s_flipTilt = Rotation.AroundAxis(Vector3.UnitZ, 45);

    /// <summary>The attack button rests while its sign flips.</summary>
    private bool isChangingAttackIcon;
    private Routine? changeIconRoutine;

    /// <summary>Shows which set of skills is in force.</summary>
    public void RefreshSkillSetUI(eCharacterPostureType poseType)
    {
        if (imgSkillSetValue == null || !Owner.Active) return;
        if (imgSkillSetValue.GetComponent<TweenPosition>() is { } tween)
        {
            tween.ResetFactor();
            tween.Play();
        }
        // The tween above plays for None, too; the rest needs an actual posture.
        if (poseType == eCharacterPostureType.None) return;
        var attacks = poseType == eCharacterPostureType.Attack;
        // A press may have been refused, and the automatic fight changes the set by itself.
        if (switchSkillSet) switchSkillSet.SetSilently(attacks);
        // A flip under way is not begun anew; the switch has been set all the same.
        if (changeIconRoutine is { Done: false }) return;
        imgSkillSetValue.Sprite = HudSprite(attacks ? "Icon_SwitchAttack01" : "Icon_SwitchDefense01");
        if (attackIconImage)
            changeIconRoutine = StartRoutine(FlipAttackIcon(attackIconImage, HudSprite(attacks ? AttackPostureIcon : DefencePostureIcon), FlipSeconds));
    }

    /// <summary>Puts the sign back where it belongs. It is grey only while it flips.</summary>
    public void StopAttackChangeFX()
    {
        // The routine has to stop first, or it would go on moving the icon after the reset.
        StopRoutine(changeIconRoutine);
        changeIconRoutine = null;
        if (attackIconImage)
        {
            if (isChangingAttackIcon) attackIconImage.Color = Color.White;
            attackIconImage.Transform.SetLocal(Vector3.Zero, Quaternion.Identity, attackIconImage.Transform.LocalScale);
        }
        isChangingAttackIcon = false;
    }

    protected static Sprite? HudSprite(string name) => Global.UIManager.GetIconSpriteAtlas(Const.Atlas.Hud, name, pooling: true);

    /// <summary>
    /// Later choices overrule earlier ones: the row of the class, then the posture for Varnoth,
    /// then the form of the equipped guardian. A choice that finds no row leaves the one before it
    /// in place.
    /// </summary>
    private static void ShowAttackIcon(Image image, eCharacterClassType classType, bool transformed)
    {
        if (Array.Find(Character.Array_, row => row.ClassType == classType) is { } row) image.Sprite = HudSprite(row.AttackIcon);
        var defends = OwnPlayer.Current is { characterPosture: eCharacterPostureType.Defence };
        if (classType == eCharacterClassType.Varnoth) image.Sprite = HudSprite(defends ? DefencePostureIcon : AttackPostureIcon);
        if (transformed && FindTransformation() is { } form) image.Sprite = HudSprite(form.AttackIcon);
    }

    /// <summary>What the equipped guardian lets the player become.</summary>
    private static GuardianTransform? FindTransformation()
    {
        var records = RecordHost.Player;
        var guardian = records.guardianList.Find(guardian => guardian.guardian_uid == records.guardianInfo.equip_guardian_uid);
        return guardian?.tblGuardian is { } row ? GuardianTransform.Map_.GetValueOrDefault(row.GuardianTransformID) : null;
    }

    private IEnumerator FlipAttackIcon(Image icon, Sprite? target, float duration)
    {
        yield return Wait.EndOfFrame;
        // Set only after the wait: a flip stopped before this has not greyed the icon, and
        // StopAttackChangeFX then leaves its colour alone.
        isChangingAttackIcon = true;
        icon.Color = new Color(0.5f, 0.5f, 0.5f);
        for (var time = 0f; time <= duration; time += Clock.Delta)
        {
            // With a duration of 0.2, 0.05 seconds give 45 degrees and still the old sprite; 0.06
            // seconds give 54, which is past 50, and the new one.
            var degrees = time / duration * FlipDegrees;
            icon.Transform.LocalPosition = s_flipWay * Eased(time / duration);
            icon.Transform.LocalRotation = s_flipTilt * Rotation.AroundAxis(-Vector3.UnitX, degrees);
            if (degrees > OtherSideDegrees) icon.Sprite = target;
            yield return null;
        }
        // A long frame can end the loop before 50 degrees are passed, so the sprite is set here in
        // any case.
        icon.Sprite = target;
        icon.Transform.LocalRotation = Quaternion.Identity;
        yield return Wait.Seconds(duration * 0.1f);

        // The way back starts where the last frame left the icon and takes half the time, 0.1 of
        // 0.2 seconds.
        var from = icon.Transform.LocalPosition;
        for (var time = 0f; time <= duration / 2; time += Clock.Delta)
        {
            icon.Transform.LocalPosition = Vector3.Lerp(from, Vector3.Zero, Eased(time / (duration / 2)));
            yield return null;
        }
        icon.Color = Color.White;
        // The last step of the loop may fall short of the end, so the exact place is set here.
        icon.Transform.LocalPosition = Vector3.Zero;
        isChangingAttackIcon = false;
    }

    /// <summary>
    /// Where the curve leaves the range from 0 to 1, the clamp keeps the icon from overshooting
    /// either end of its way.
    /// </summary>
    private float Eased(float time) => Math.Clamp(attackChangeCurve.At(time), 0, 1);
}
