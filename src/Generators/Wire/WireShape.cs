/*
 * Tells whether a WireType describes one value, a list or an array.
 */
namespace Generators.Wire;

internal enum WireShape
{
    Single,
    List,
    Array,
}
