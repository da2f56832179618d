namespace Game;

/// <summary>What an event of a movement starts. Assets are copied from the pools; instances are part of the body.</summary>
public enum AniEventType
{
    None = 0,
    Callback = 1,
    FxAsset = 2,
    FxInstance = 3,
    SoundAsset = 4,
    SoundInstance = 5,
    ObjectAsset = 6,
    ObjectInstance = 7,
}
