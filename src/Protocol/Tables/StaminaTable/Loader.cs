/*
 * Declares the Stamina table file; Init makes its receiver the shared Instance.
 */
namespace TBL.StaminaTable;

[TableFile(typeof(Stamina))]
public sealed partial class Loader
{
    public static Loader Instance { get; private set; } = new();

    protected override bool IsOlder => true;

    public void Init() => Instance = this;
}
