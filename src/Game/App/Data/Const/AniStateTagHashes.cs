/*
 * Computes the hash of each tag once, when the type is initialised; the tag texts are lower case,
 * unlike the field names.
 */
namespace Const;

/// <summary>Tags of animator states.</summary>
public static class AniStateTagHashes
{
    public static readonly int CAN_MOVE = TextHash.Of("canmove");
    public static readonly int ATTACK = TextHash.Of("attack");
    public static readonly int REVERSAL = TextHash.Of("reversal");
    public static readonly int DAMAGED = TextHash.Of("damaged");
}
