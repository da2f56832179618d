namespace TBL.CameraShakeInfo;

[TableFile(typeof(CameraShake))]
public sealed partial class Loader;
