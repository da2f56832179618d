using TBL;
using TBL.Guardian;

public static class TblGuardianActive
{
    private const int MostValues = 4;

    /// <summary>The description of an active skill with its duration and values, as far as it has any.</summary>
    public static string GetDescText(this Active tblActive)
    {
        var values = tblActive.StatValue.Prepend(tblActive.DurationTime).Where(value => value > 0).Take(MostValues);
        return TableHost.GetText(tblActive.ActiveDesc, [.. values.Cast<object>()]);
    }
}
