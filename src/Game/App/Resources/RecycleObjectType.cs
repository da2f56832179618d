namespace Game;

/// <summary>What a pooled object is, and so how long it lives.</summary>
public enum RecycleObjectType
{
    None = 0,

    /// <summary>An effect; lives as long as it plays.</summary>
    FxAsset = 1,

    /// <summary>A sound; lives as long as its clip.</summary>
    SoundInstance = 2,
    SceneObjectInstance = 3,
}
