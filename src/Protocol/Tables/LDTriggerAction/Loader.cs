namespace TBL.LDTriggerAction;

[TableFile(typeof(LDTriggerInfo))]
public sealed partial class Loader;
