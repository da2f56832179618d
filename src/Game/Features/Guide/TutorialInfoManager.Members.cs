namespace Game;

public sealed partial class TutorialInfoManager
{
    public void Initialize() => Unbuilt.Tell();

    public void UnInitialize() => Unbuilt.Tell();
}
