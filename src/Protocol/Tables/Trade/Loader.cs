namespace TBL.Trade;

[TableFile(typeof(BasicInfo), typeof(MainCategory), typeof(SubCategory))]
public sealed partial class Loader;
