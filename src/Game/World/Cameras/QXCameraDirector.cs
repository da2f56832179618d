namespace Game;

/// <summary>Stands for whoever directs the cameras of a scene.</summary>
public class QXCameraDirector;
