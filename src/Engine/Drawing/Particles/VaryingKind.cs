/*
 * Names how a Varying gets its number; Constant must stay first, as the one-value constructor
 * leaves Kind at its default.
 */
namespace Engine;

public enum VaryingKind
{
    Constant,
    BetweenConstants,
    Curve,
    BetweenCurves,
}
