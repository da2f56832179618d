using TBL.CostTable;

namespace Game;

/// <summary>A currency in the shape of an item. It has no row among the items, so its name and description come from <see cref="tbl_cost"/>.</summary>
public partial class t_local_cost_item(eCostType cost_type) : t_local_item(0)
{
    public readonly eCostType costType = cost_type;

    public Cost? tbl_cost => Cost.Map_.GetValueOrDefault(costType);

    public override int GetID() => 0;

    public override int GetName() => 0;

    public override short GetGrade() => 0;

    public override string GetIconName() => tbl_cost?.IconName ?? "";
}
