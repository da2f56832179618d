using System.Numerics;
using MultiGame;
using TBL.Skill;

namespace Game;

// What others do to the character's body, against its will.
public partial class CharacterBattle
{
    /// <summary>Seconds for which a mind that was interrupted does nothing.</summary>
    private const float MindPause = 0.5f;
    private const float StrongestDamping = 1000;
    private const float ShortestPull = 0.1f;

    /// <summary>How much faster hits wear the character out in its present motion.</summary>
    public float TakeGroggyDamageIncreaseRatioByMotion { get; set; }

    /// <summary>How this attack would throw the character, which is the victim.</summary>
    public bool GetCalcKnockBack(AttackCollider attackCollider, AttackInfo attackInfo, out KnockBackData knockBackData)
    {
        knockBackData = default;
        if (attackInfo._tblReaction is not { } reaction || reaction is { knockBackMotionType: eKnockBackMotionType.None, knockBackPower: 0 }) return false;
        if (_owner == null || IsKnockBackImmune || _owner.Movement.IsFixture || IsDeathState) return false;

        knockBackData.knockBackMotionType = reaction.knockBackMotionType;
        knockBackData.knockBackPowerTimeRemain = reaction.knockBackPowerTime;
        knockBackData.knockBackDamping = MathF.Min(StrongestDamping, reaction.knockBackDamping);
        switch (reaction.knockBackMotionType)
        {
            case eKnockBackMotionType.KnockBack or eKnockBackMotionType.AirBorne or eKnockBackMotionType.KnockDown:
                PushAway(attackCollider, reaction, ref knockBackData);
                break;
            case eKnockBackMotionType.Pulling:
                PullNear(attackCollider.OwnerCharacter, reaction, ref knockBackData);
                break;
        }
        return true;
    }

    /// <summary>Throws the character, unless something stronger holds it or it flies already.</summary>
    public void KnockBack(Commander? attacker, KnockBackData data)
    {
        if (data.knockBackMotionType == eKnockBackMotionType.None) return;
        CallOff();
        if (IsKnockBackMotionState || IsKnockBackState) return;
        if (_owner.Live()?.FindQXComponent<QXCharActionKnockback>() is { } knockback && _owner!.stateMgr.SetAction(knockback))
            knockback.KnockBack(attacker, data);
    }

    /// <summary>What the character was about to do does not come: nothing warns of it any more.</summary>
    public void CallOff()
    {
        if (_owner.Live() is not { } owner) return;
        owner.StopIndicator(onlyWarnings: true);
        foreach (var info in bareHandAttackColliderInfos) (info.attackCollider.Live() as TargetGround)?.CallOff();
        if (!owner.Stat.HasAuthority) ClearCurrentUsingSkills();
    }

    /// <summary>Ends whatever the character does, and lets its mind wait before it begins something new.</summary>
    public void Interrupt()
    {
        CallOff();
        StopAllActions(verifyingSkill, gotoIdle: true, skillCancel: true);
        PauseMind();
    }

    /// <summary>Others end what the character does.</summary>
    public void BreakOff()
    {
        if (IsChargingState || IsSkillMotionState && _owner.Live()?.FindQXComponent<SkillProcess>() is { HasStruck: false }) TellOfLostSkill();
        Interrupt();
    }

    public void PauseMind()
    {
        if (_owner.Live()?.AiController.Live() is { } mind) mind.pauseTime = MindPause;
    }

    /// <summary>Shows what is done to the body. Ends of earlier reactions that no motion has heard count no more.</summary>
    public void PlayReaction(int damageTriggerIndex)
    {
        if (_owner == null) return;
        _owner.SetResetActingTrigger(CharacterAnimatorHash.Trigger_DamageEnd);
        _owner.SetResetActingTrigger(CharacterAnimatorHash.Trigger_HighPoint);
        _owner.SetActingInteger(CharacterAnimatorHash.DamageTriggerIndex, damageTriggerIndex, sendToNetworkImmediately: false, isPassAuth: false);
        _owner.SetActingTrigger(CharacterAnimatorHash.Trigger_Damage, isPassAuth: false);
    }

    private void PushAway(AttackCollider attackCollider, Reaction reaction, ref KnockBackData data)
    {
        var center = attackCollider.GetComponent<Collider>() is { } body ? body.Bounds.Center : attackCollider.Transform.Position;
        var away = ((_owner!.TF.Position - center) with { Y = 0 }).Unit();
        data.colliderCenter = center;
        data.knockBackVelocity = away * reaction.knockBackPower / _owner.Weight;
        data.YAcc = MathF.Sqrt(2 * reaction.UPBackPower / QXCharActionKnockback.downGravity) * QXCharActionKnockback.downGravity / _owner.Weight;
    }

    /// <summary>Slows down so that the character comes to rest at who pulls it.</summary>
    private void PullNear(Commander? attacker, Reaction reaction, ref KnockBackData data)
    {
        var seconds = MathF.Max(ShortestPull, reaction.knockBackPower);
        var way = attacker ? (attacker.TF.Position - _owner!.TF.Position) with { Y = 0 } : Vector3.Zero;
        var speed = 2 * way.Length() / seconds;
        data.knockBackVelocity = way.Unit() * speed;
        data.knockBackDamping = speed / seconds;
    }
}
