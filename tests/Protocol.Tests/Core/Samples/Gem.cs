/*
 * Gives the samples an enumeration that travels as one byte.
 */
namespace Samples;

public enum Gem : byte
{
    None,
    Red,
    Blue,
}
