using TBL.VIP;

namespace Service;

// What buying earns beside the goods.
internal sealed partial class Hand
{
    /// <summary>What is more than the VIP level lets one collect is lost.</summary>
    public void GiveStamps(int stamps)
    {
        if (stamps > 0) Give(eCostType.ShopMileage, (int)Math.Clamp(Tables.vipInfo.ShopMileageMax - Tables.GetCostType(eCostType.ShopMileage), 0, stamps));
    }

    public void GiveVipPoints(int points)
    {
        if (points <= 0) return;
        var vip = Tables.vipInfo;
        vip.point += points;
        vip.level = (byte)VIPInfo.Array_.Where(row => row.Payment <= vip.point).Max(static row => row.VIPLevel);
    }

    public bool HasRoomForGuardians(int count) => count == 0 || Tables.guardianInfo.MaxInventoryCount is var size && (size == 0 || Tables.guardianList.Count + count <= size);
}
