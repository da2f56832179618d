using DB;
using TBL.ItemConvert;
using TBL.ItemTable;

namespace Game;

/// <summary>An offer of the barter with all that it takes.</summary>
public sealed class ItemConvertData
{
    public ItemConvertData(ConvertInfo row, Item item, ItemTotalCounts held)
    {
        (tblConvertInfo, tblItem) = (row, item);
        for (var i = 0; i < row.MaterialCostType.Length; i++)
            if (row.MaterialCostType[i] != eCostType.None) needCostDataList.Add((row.MaterialCostType[i], row.CostValue[i]));
        for (var i = 0; i < row.MaterialContentsUseLinkID.Length; i++)
            if (ContentsUseLink.Map_.TryGetValue(row.MaterialContentsUseLinkID[i], out var link)) needMaterialDataList.Add(new ItemMakeNeedMaterialData(link, row.ItemCount[i], held));
    }

    public ConvertInfo tblConvertInfo { get; }

    public Item tblItem { get; }

    /// <summary>How often all players together have taken the offer.</summary>
    public int serverConvertCount { get; set; }

    public List<(eCostType Type, int Need)> needCostDataList { get; } = [];

    public List<ItemMakeNeedMaterialData> needMaterialDataList { get; } = [];

    /// <summary>There are only so many for everybody.</summary>
    public bool IsLimited => tblConvertInfo.ServerConvertLimitCount > 0;

    /// <summary>It may fail, and then gives a part back.</summary>
    public bool IsRisky => tblConvertInfo.DefaultProb != tblConvertInfo.SuccessProb;

    /// <summary>Whether some are left.</summary>
    public bool CheckServerLimitCount() => !IsLimited || serverConvertCount < tblConvertInfo.ServerConvertLimitCount;

    /// <summary>For how often money and material suffice; a material that is asked for twice has to suffice for both.</summary>
    public int GetCanMakeCount()
    {
        var least = int.MaxValue;
        foreach (var (type, need) in needCostDataList) least = Math.Min(least, need > 0 ? (int)Math.Min(int.MaxValue, Math.Max(0, RecordHost.Player.GetCostType(type)) / need) : 0);
        foreach (var same in needMaterialDataList.GroupBy(static need => need.Link))
            least = Math.Min(least, same.Sum(static need => need.needCount) is > 0 and var needs ? same.First().totalCount / needs : 0);
        return least == int.MaxValue ? 0 : least;
    }

    public bool IsCanConvert() => CheckServerLimitCount() && GetCanMakeCount() > 0;
}
