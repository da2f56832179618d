namespace Game;

/// <summary>Marks where the cameras are directed in a raid.</summary>
public sealed partial class QXCameraDirectorRaid : Component;
