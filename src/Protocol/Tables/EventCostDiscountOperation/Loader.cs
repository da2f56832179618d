namespace TBL.EventCostDiscountOperation;

[TableFile(typeof(EventCostDiscount))]
public sealed partial class Loader;
