namespace Game;

public sealed partial class TutorialInfoManager
{
    public void Initialize() => Unbuilt.Tell();

    public void UnInitialize() => Unbuilt.Tell();

    /// <summary>Lets the present step begin as soon as what it waits for has happened.</summary>
    public void SetTutorialStartCondition() => Unbuilt.Tell();
}
