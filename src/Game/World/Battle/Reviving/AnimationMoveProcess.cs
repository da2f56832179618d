/*
 * Collects the animator's movement between physics ticks and hands the sum to the character once
 * per tick, then starts again from zero. AnimatorMove may therefore run several times, or not at
 * all, before a FixedUpdate. Apart from that, it loads the sprint effect when added and shows or
 * stops it.
 */
using System.Numerics;

namespace Game;

/// <summary>Gathers the steps of the animation and takes them with the physics; some skills slide along the way instead.</summary>
public partial class AnimationMoveProcess : QXComponent
{
    private const string sprintResource = "FX_A_Sprint_PS";
    private const float SlideSpeed = 3.3f;

    private Vector3 _deltaPositionByAnimator;
    private Quaternion _deltaRotationByAnimator = Quaternion.Identity;
    private SceneObject? sprintEffectResource;
    private SceneObject? sprintEffect;

    /// <summary>
    /// Needs all three: the class, skill index 6 or 7, and either a running character or an enabled
    /// AI controller.
    /// </summary>
    private bool Slides => Owner.Live() is { characterClass: eCharacterClassType.Varnoth } owner
        && owner.Anim?.GetAnimatorInteger(CharacterAnimatorHash.SkillTriggerIndex) is 6 or 7
        && (owner.Movement.IsMoving == CharacterMovement.eMoveType.Run || owner.AiController.Live() is { Enabled: true });

    public override void OnAdd()
    {
        base.OnAdd();
        SetSprint();
    }

    public void SetSprint() => sprintEffectResource = Global.AssetBundleManager.LoadAssetByKey<SceneObject>(sprintResource);

    public void AnimatorMove(Vector3 deltaPos, Quaternion deltaRot)
    {
        _deltaPositionByAnimator += deltaPos;
        // The newer turn stands on the left, so it applies after those already gathered.
        _deltaRotationByAnimator = deltaRot * _deltaRotationByAnimator;
    }

    public override void FixedUpdate(float deltaTime)
    {
        base.FixedUpdate(deltaTime);
        // Leaving here keeps what was gathered, to be added to the next tick that gets through.
        if (!Global.IsInGame || Owner.Live() is not { } owner) return;
        // Replaces the animation's steps but keeps its rotation.
        if (Slides) _deltaPositionByAnimator = owner.Movement.ControlSpeed(SlideSpeed);
        owner.UpdateDelta(_deltaPositionByAnimator, _deltaRotationByAnimator);
        (_deltaPositionByAnimator, _deltaRotationByAnimator) = (Vector3.Zero, Quaternion.Identity);
    }

    /// <summary>Shows the wind of a sprint, or lets it end.</summary>
    public void Sprint(bool IsSprint)
    {
        if (IsSprint) sprintEffect = Owner.Live()?.ShowEffect(sprintEffectResource);
        else
        {
            // The effect may already be gone by now, hence the live check.
            sprintEffect.Live()?.GetComponent<FxRoot>()?.Stop();
            sprintEffect = null;
        }
    }
}
