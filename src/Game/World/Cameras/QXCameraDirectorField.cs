namespace Game;

/// <summary>Marks where the cameras are directed in a hunting field.</summary>
[Waiting("For scenes; none needs it yet.")]
public sealed partial class QXCameraDirectorField : Component;
