/*
 * Gives the samples a two-byte enumeration with a negative member; the default is Calm.
 */
namespace Samples;

public enum Mood : short
{
    Angry = -1,
    Calm,
    Happy,
}
