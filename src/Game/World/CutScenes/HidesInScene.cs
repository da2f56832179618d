namespace Game;

/// <summary>Hides an object of the scene's root as long as this is switched on: what only comes about in the cut scene.</summary>
public sealed partial class HidesInScene : Component
{
    [Authored] private string _rootName = "";

    private SceneObject? _hidden;

    protected override void OnEnabled()
    {
        _hidden = Scenes.GetRootObjects().Find(root => root.Name == _rootName);
        if (_hidden) _hidden.SetActive(false);
    }

    protected override void OnDisabled()
    {
        if (_hidden) _hidden.SetActive(true);
        _hidden = null;
    }
}
