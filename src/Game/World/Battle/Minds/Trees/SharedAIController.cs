/*
 * Carries an AI controller between a tree's steps and prints "null" when it isn't live.
 */
namespace AI;

[Authored]
public sealed partial class SharedAIController : SharedVariable
{
    public AIController? Value;

    public static implicit operator SharedAIController(AIController? value) => new() { Value = value };

    public override string ToString() => Value.Live()?.ToString() ?? "null";
}
