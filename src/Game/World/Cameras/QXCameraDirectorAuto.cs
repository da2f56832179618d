namespace Game;

/// <summary>Marks where the cameras are directed by itself.</summary>
[Waiting("For scenes; none needs it yet.")]
public sealed partial class QXCameraDirectorAuto : Component;
