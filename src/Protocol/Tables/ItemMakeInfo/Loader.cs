/*
 * Loads the ItemMakeInfo table as an older, GZip-compressed file; Init makes its own loader the
 * shared Instance.
 */
namespace TBL.ItemMakeInfo;

[TableFile(typeof(ItemMakeInfo))]
public sealed partial class Loader
{
    public static Loader Instance { get; private set; } = new();

    protected override bool IsOlder => true;
    private protected override TableCompression Compression => TableCompression.GZip;

    public void Init() => Instance = this;
}
