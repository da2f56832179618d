/*
 * Picks the targets of trace and ground hits while UseSkill runs, before the attack looks for its
 * own. ChooseTargets reads the attack's hit row, Choose turns the apply row into commanders, and
 * the result is stored in Battle and sent over the network.
 */
using System.Numerics;
using MultiGame;
using TBL.Skill;
using TBL.TargetApplyTable;

namespace Game;

// Skills that follow somebody, or fall on the place where he stands: whom they mean is chosen when they begin, and told to the others.
public sealed partial class SkillProcess
{
    private void ChooseTargets(Skill skill)
    {
        if (skill.Attack?.Info._tblAttack is not { } attack || !TargetHit.Map_.TryGetValue(attack.hitTypeID, out var hit)) return;
        if (hit.TargetHitType is not (eTargetHitType.TraceHit or eTargetHitType.GroundHit)) return;
        // Without an apply row the list is empty, yet it is still stored and sent.
        var targets = TargetApplyInfo.Map_.TryGetValue(hit.TargetApplyID, out var apply) ? Choose(apply) : [];
        var channel = Level.Instance.Live()?.GetNetworkMgr<BattleNetworkManager>().Live();
        if (hit.TargetHitType == eTargetHitType.GroundHit)
        {
            // Positions are taken now, so a target that walks away later does not move the blow.
            // Targets on the same point yield one place.
            List<Vector3> places = [.. targets.Select(static target => target.TF.Position).Distinct()];
            Battle!.SetTargetGround(skill, places);
            channel?.SendTargetGround(Owner!, skill.Info.TableIDX, places);
        }
        else
        {
            Battle!.SetTargetCharacter(skill, targets);
            channel?.SendTargetCommander(Owner!, skill.Info.TableIDX, [.. targets.Select(static target => (NetworkSceneId)target.NetworkSceneId).Distinct()]);
        }
    }

    private List<Commander> Choose(TargetApplyInfo apply)
    {
        switch (apply.TargetType)
        {
            case eTargetType.TARGET:
                // Without a valid target the skill falls on its owner.
                return [Owner!.IsValidTarget ? Owner.TargetCharacter! : Owner];
            case eTargetType.MULTITARGET:
                var enemies = Level.Instance.Live()?.CommanderMgr.Live()?.GetContainer(QXCommanderManager.GetReverseKind(Owner!)) ?? [];
                // The random order makes Take a draw: with five enemies in range and a count of 2,
                // any two may be chosen. A count of 0 takes all five.
                var near = enemies.Where(enemy => enemy && !enemy.Battle.IsDeathState && IsWithin(enemy, apply.TargetRange)).OrderBy(static _ => Dice.Value());
                return [.. apply.TargetCount == 0 ? near : near.Take(apply.TargetCount)];
            default:
                return [];
        }
    }

    private bool IsWithin(Commander enemy, float range) => Vector3.Distance(enemy.TF.Position, Owner!.TF.Position) < range;
}
