namespace Game;

/// <summary>Marks where the cameras are directed in a raid.</summary>
[Waiting("For scenes; none needs it yet.")]
public sealed partial class QXCameraDirectorRaid : Component;
