using TBL.VIP;

namespace TBL.PotionTable;

/// <summary>How long one has to wait after a health potion.</summary>
public static class PotionRest
{
    /// <summary>VIP levels shorten it; one without a row does not.</summary>
    public static float Seconds(int vipLevel) =>
        eConstValue.HEALTHPOTION_COOLTIME.GetConstFloatValue() * (Array.Find(VIPInfo.Array_, row => row.VIPLevel == vipLevel)?.ConstHealthpotion_CooltimeRatio ?? 1);
}
