namespace TBL.Mercenary;

[TableFile(typeof(Mercenary), typeof(MercenaryLevelType), typeof(EmploymentAmount))]
public sealed partial class Loader;
