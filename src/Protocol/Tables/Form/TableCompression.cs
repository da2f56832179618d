/*
 * Chooses the codec with which TableContainer packs and unpacks.
 */
namespace TBL;

internal enum TableCompression
{
    BZip2,
    GZip,
}
