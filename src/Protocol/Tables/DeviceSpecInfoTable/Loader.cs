namespace TBL.DeviceSpecInfoTable;

[TableFile(typeof(DeviceSpecInfo))]
public sealed partial class Loader;
