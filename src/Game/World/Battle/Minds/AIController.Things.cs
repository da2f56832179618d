using System.Collections;
using System.Numerics;
using Game;

namespace AI;

// What is to be done with things, when nobody is there to fight.
public sealed partial class AIController
{
    private const float LongestWay = 10;

    private QXProp? NextThing => IsLocalPlayer ? Level.Instance.Live()?.GetGameMgr<BattleGameManager>().Live()?.NextThing : null;

    /// <summary>Walks up to a thing and breaks or uses it, unless somebody comes between.</summary>
    private IEnumerator State_Work()
    {
        if (NextThing is not { } thing) yield break;
        var place = thing.Transform.Position;
        owner!.Movement.UpdateMoveLayer(false);
        for (var elapsed = 0f; MayAct && thing && !HasTarget && DistanceTo(place) > BareReach && elapsed < LongestWay; elapsed += Clock.Delta)
        {
            FindTarget(1);
            StepTowards(place);
            yield return null;
        }
        if (owner == null) yield break;
        owner.Movement.UpdateMoveLayer(true);
        owner.Movement.StopMoving();
        if (!MayAct || HasTarget || !thing) yield break;
        if (thing is QXInteractProp usable) yield return Use(usable);
        else yield return Break(thing);
    }

    /// <summary>Presses the button that the thing offers.</summary>
    private IEnumerator Use(QXInteractProp thing)
    {
        thing.Offer();
        Global.UIManager.FindChildHUD<UIActionControlWidget>(eHUDName.ActionControl).Live()?.OnTap();
        do yield return null;
        while (owner && owner.IsOnState(QXComponent.InteractState));
    }

    private IEnumerator Break(QXProp thing)
    {
        var battle = owner!.Battle;
        // Strokes without a target go straight ahead, and those from afar are narrow.
        var way = (thing.Transform.Position - owner.TF.Position) with { Y = 0 };
        if (way != Vector3.Zero) owner.SetRotation(Rotation.Look(way));
        battle.PlayAttack();
        for (var elapsed = 0f; elapsed < ShortBreath || elapsed < LongestRound && IsOwnerAttackState && NextThing == thing; elapsed += Clock.Delta)
        {
            yield return null;
            if (!MayStrikeOn()) break;
        }
        if (owner == null) yield break;
        if (owner.PlayerController.Live() is not { IsPressingAttackButton: true }) battle.StopAttack(false);
        battle.StopAttackDirecting();
    }
}
