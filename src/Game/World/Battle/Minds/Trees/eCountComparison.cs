/*
 * Names six ways to compare counts by fixed numbers, LessThan being the default.
 */
namespace AI;

public enum eCountComparison
{
    LessThan = 0,
    LessThanOrEqualTo = 1,
    EqualTo = 2,
    NotEqualTo = 3,
    GreaterThanOrEqualTo = 4,
    GreaterThan = 5,
}
