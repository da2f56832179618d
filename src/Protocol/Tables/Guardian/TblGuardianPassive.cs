using TBL;
using TBL.Guardian;

public static class TblGuardianPassive
{
    private const int MostValues = 2;

    /// <summary>The description of a passive skill with its values.</summary>
    public static string GetDescText(this Passive tblPassive) =>
        TableHost.GetText(tblPassive.PassiveDesc, [.. tblPassive.StatValue.Take(MostValues).Cast<object>()]);
}
