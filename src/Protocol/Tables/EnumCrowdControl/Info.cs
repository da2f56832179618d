/*
 * Gives each crowd-control type six switches, for move, skill and attack once as input and once as
 * action, plus a byte priority.
 */
namespace TBL.EnumCrowdControl;

/// <summary>A crowd-control state, the most important first.</summary>
[Sheet]
public sealed partial class Info
{
    [Key] public readonly eCrowdControlType Type;
    public readonly bool InputMove;
    public readonly bool InputSkill;
    public readonly bool InputAttack;
    public readonly bool ActionMove;
    public readonly bool ActionSkill;
    public readonly bool ActionAttack;
    public readonly byte StatePriority;
}
