namespace Game;

/// <summary>Marks where the cameras are directed by itself.</summary>
public sealed partial class QXCameraDirectorAuto : Component;
