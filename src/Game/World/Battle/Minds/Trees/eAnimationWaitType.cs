/*
 * Names three kinds of wait by fixed numbers, None being the default.
 */
namespace AI;

public enum eAnimationWaitType
{
    None = 0,
    Idle = 1,
    Relax = 2,
}
