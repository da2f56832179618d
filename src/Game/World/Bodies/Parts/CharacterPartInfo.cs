namespace Game;

/// <summary>What a body wears in one slot.</summary>
public sealed class CharacterPartInfo
{
    public string partName = "PartName";

    /// <summary>The key of the model; empty while nothing is worn there.</summary>
    public string partResourcePath = "";

    /// <summary>What was put on the body for it.</summary>
    public readonly List<SceneObject> partObjectList = [];

    /// <summary>What hangs on single bones for it.</summary>
    public readonly List<SceneObject> copyObjects = [];
}
