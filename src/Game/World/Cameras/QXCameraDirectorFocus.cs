namespace Game;

/// <summary>Marks where the cameras are directed when somebody is focused.</summary>
[Waiting("For scenes; none needs it yet.")]
public sealed partial class QXCameraDirectorFocus : Component;
