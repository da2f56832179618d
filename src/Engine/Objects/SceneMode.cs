namespace Engine;

public enum SceneMode
{
    /// <summary>Takes the place of all loaded scenes.</summary>
    Single,

    /// <summary>Joins them; new objects still go to the active one.</summary>
    Additive,
}
