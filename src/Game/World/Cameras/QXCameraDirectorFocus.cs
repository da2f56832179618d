namespace Game;

/// <summary>Marks where the cameras are directed when somebody is focused.</summary>
public sealed partial class QXCameraDirectorFocus : Component;
