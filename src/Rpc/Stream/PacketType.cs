/*
 * Gives the first byte of a Writer's message: System until StartMessage sets Custom.
 */
namespace ZozivuVIR.Stream;

public enum PacketType : byte
{
    System = 0,
    Custom = 1,
}
