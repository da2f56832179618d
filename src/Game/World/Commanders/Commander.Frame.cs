/*
 * Drives the character through each frame: the state manager first, then the modules, in the
 * normal, late and fixed update alike. A pause stops all three. The normal update then drops a
 * target that can no longer be targeted and refreshes animator speed and scale, while the late
 * update measures how far the character moved.
 */
using System.Numerics;

namespace Game;

// What a character does with every frame.
public partial class Commander
{
    /// <summary>The world scale that <see cref="QXPawn.ScaleFactor"/> was worked out from.</summary>
    private Vector3 _prevLossyScale = Vector3.One;

    public override void OnUpdate(float deltaTime)
    {
        if (IsPause) return;
        stateMgr.Update();
        // An index loop has no enumerator that would throw if a module changes the list during its
        // update.
        for (var i = 0; i < CharacterModules.Count; i++) CharacterModules[i].Update(deltaTime);
        if (TargetCharacter.Live()?.Battle.IsTargetDisableState == true) SetTargetCharacter(null, false, false);
        UpdateAnimatorSpeed();
        UpdateScaleFactor();
    }

    public override void OnLateUpdate()
    {
        if (IsPause) return;
        stateMgr.LastUpdate();
        for (var i = 0; i < CharacterModules.Count; i++) CharacterModules[i].LateUpdate(Clock.Delta);
        // Read after the modules' late update, so that their moves count in this frame.
        var position = TF.Position;
        Movement.MoveDelta = position - Movement.PrevPosition;
        // A step of 0.1 in 0.02 seconds gives a speed of 5. With a delta of zero the last speed
        // stays, which avoids a division by zero.
        if (Clock.Delta > 0) Movement.MoveSpeed = Movement.MoveDelta / Clock.Delta;
        Movement.PrevPosition = position;
    }

    public override void OnFixedUpdate()
    {
        if (IsPause) return;
        stateMgr.FixedUpdate();
        for (var i = 0; i < CharacterModules.Count; i++) CharacterModules[i].FixedUpdate();
    }

    /// <summary>Follows the scale of the character's object, when that changes.</summary>
    public void UpdateScaleFactor()
    {
        var scale = TF.WorldScale;
        // Compares with the last scale taken over, not with that of the last frame, so slow growth
        // adds up until it counts.
        if (scale.Near(_prevLossyScale)) return;
        _prevLossyScale = scale;
        // The mean of the three axes: a scale of (1, 2, 3) gives 2.
        ScaleFactor = (scale.X + scale.Y + scale.Z) / 3;
        if (Anim is { } animation) animation.ScaleFactor = ScaleFactor;
    }

    public void UpdateAnimatorSpeed()
    {
        // The first match wins: a frozen character stands still even in the middle of an attack,
        // and an attack on the move runs at attack speed.
        if (Battle.IsFreezingState) AnimatorSpeed = 0;
        else if (Battle.IsAttackMotionState || Battle.IsSkillMotionState) AnimatorSpeed = AttackMotionSpeed;
        else if (Battle.IsMovingState()) AnimatorSpeed = baseMotionSpeed * Stat.MovingSpeedRatio;
        else AnimatorSpeed = baseMotionSpeed;
    }
}
