using System.Numerics;

namespace Game;

/// <summary>For a part of a skill the character passes through enemies, and can follow somebody or glide to a place meanwhile.</summary>
public partial class IgnoreAndTrackSkillProcess : QXComponent
{
    private const float LongestSkill = 5;
    private const float ShortestWay = 0.1f;

    /// <summary>Whom it follows, and how fast.</summary>
    public Commander? trackingTarget;
    public float moveSpeed;

    /// <summary>Where it glides to without anybody to follow.</summary>
    public Vector3? trackingPosition;

    private Vector3 moveVector;
    private float skillTimer;

    public override int StateID => IgnoreEnemyState;

    public void IngoreCollider(bool isCollider)
    {
        if (isCollider) Process();
        else ExitProcess();
    }

    public void IgnoreEnemy(bool IsIgnore) => Movement?.UpdateMoveLayer(!IsIgnore);

    public override void OnEnterProcess()
    {
        skillTimer = LongestSkill;
        moveVector = trackingPosition is { } place ? (place - Owner!.TF.Position) / LongestSkill : Vector3.Zero;
        IgnoreEnemy(true);
    }

    public override void LateUpdate(float deltaTime)
    {
        if (skillTimer <= 0) return;
        skillTimer -= deltaTime;
        if (trackingTarget) Glide((trackingTarget.TF.Position - Owner!.TF.Position).Unit() * moveSpeed * deltaTime);
        else if (moveVector.Length() > ShortestWay) Glide(moveVector * deltaTime);
        if (skillTimer <= 0) SetAnimatorTrigger(CharacterAnimatorHash.SkillNext, isPassAuth: false);
    }

    public override void OnExitProcess()
    {
        (trackingTarget, trackingPosition) = (null, null);
        IgnoreEnemy(false);
    }

    private void Glide(Vector3 step) => Owner!.UpdateDelta(step, Quaternion.Identity);
}
