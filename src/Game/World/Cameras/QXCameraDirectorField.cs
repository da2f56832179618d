namespace Game;

/// <summary>Marks where the cameras are directed in a hunting field.</summary>
public sealed partial class QXCameraDirectorField : Component;
