/*
 * Names six tests, each held in one byte, Set being 0.
 */
namespace Engine;

public enum Comparison : byte
{
    Set,
    NotSet,
    Above,
    Below,
    Equal,
    NotEqual,
}
