namespace TBL.GameModeTable;

[TableFile(typeof(GameMode), typeof(DefaultCameraView))]
public sealed partial class Loader;
