/*
 * Carries a vector between steps; a bare one converts to a nameless variable.
 */
using System.Numerics;

namespace AI;

[Authored]
public sealed partial class SharedVector3 : SharedVariable
{
    public Vector3 Value;

    public static implicit operator SharedVector3(Vector3 value) => new() { Value = value };
}
