using TBL.VIP;

namespace DB.game;

// A level without a row grants nothing: costs stay as they are.
public partial class t_vip_info
{
    private VIPInfo? _tblVipInfo;

    public VIPInfo? tblVipInfo => VIPInfo.Find(level, ref _tblVipInfo);

    public float EnchantSuccessRateAddValue => tblVipInfo?.EnchantSuccessRateAddValue ?? 0;
    public float EnchantRequireGoldRatio => tblVipInfo?.EnchantRequireGoldRatio ?? 1;
    public float ItemMakeRequireGoldRatio => tblVipInfo?.ItemMakeRequireGoldRatio ?? 1;
    public int ShopMileageMax => tblVipInfo?.ShopMileageMax ?? 0;
    public int RaidEntryCount => tblVipInfo?.RaidEntryCount ?? 0;
}
