namespace Game;

public partial class BaseGameManager
{
    /// <summary>True while every character's actions are frozen.</summary>
    public bool IsStopAllAction { get; set; }

    /// <summary>The camera rig.</summary>
    public Component? cameraMan => null;
}
