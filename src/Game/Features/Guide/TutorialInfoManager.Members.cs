namespace Game;

public sealed partial class TutorialInfoManager
{
    public void UnInitialize() => Unbuilt.Tell();
}
