namespace Game;

public partial class Operate : Component
{
    /// <summary>Carries out everything that is set up here; <paramref name="calledByCutscenePre"/> is for the cut scene that comes first.</summary>
    public void Do(Component? trigger, Commander? actor, bool calledByCutscenePre) => Unbuilt.Tell();
}
