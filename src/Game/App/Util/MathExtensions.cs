/*
 * Limits a long to a range, both bounds included, without throwing when min exceeds max.
 */
namespace Extensions;

public static class MathExtensions
{
    public static long Clamp(this long value, long min, long max) => value < min ? min : value > max ? max : value;
}
