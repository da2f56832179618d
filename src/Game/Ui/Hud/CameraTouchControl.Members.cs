namespace Game;

/// <summary>Turns the camera by dragging over the screen.</summary>
public partial class CameraTouchControl : Component;
