/*
 * Tests an equipment listing against the ranges that a client sent, reading only its first piece;
 * a minimum above its maximum takes nothing.
 */
namespace Service;

/// <summary>Which pieces of equipment somebody looks for. Each bound is itself inside.</summary>
internal sealed record EquipmentFilter(byte SocketsMin, byte SocketsMax, byte EnchantMin, byte EnchantMax, byte OptionsMin, byte OptionsMax)
{
    public bool Takes(Listing listing)
    {
        var piece = listing.equipment[0];
        // Only values above zero count, so 3, 0, 7 makes two options.
        var options = piece.option_open_value_id.Count(static option => option > 0);
        return piece.GetSocketCount() >= SocketsMin && piece.GetSocketCount() <= SocketsMax && piece.enchant_level >= EnchantMin && piece.enchant_level <= EnchantMax
            && options >= OptionsMin && options <= OptionsMax;
    }
}
