/*
 * Carries a target sorting rule between a tree's steps; a bare rule converts to a nameless
 * variable.
 */
namespace AI;

[Authored]
public sealed partial class SharedAIEnemyTargetSortingRule : SharedVariable
{
    public AIEnemyTargetSortingRule Value;

    public static implicit operator SharedAIEnemyTargetSortingRule(AIEnemyTargetSortingRule value) => new() { Value = value };

    public override string ToString() => Value.ToString();
}
