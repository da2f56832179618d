namespace Game;

/// <summary>Lets code switch some objects of a template by number.</summary>
public sealed partial class UIObjectUsable : Component
{
    [Authored] private SceneObject[] _objects = [];

    public void ActiveObj(int index, bool active)
    {
        if ((uint)index < (uint)_objects.Length && _objects[index]) _objects[index].SetActive(active);
    }
}
