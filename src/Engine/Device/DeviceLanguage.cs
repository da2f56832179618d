namespace Engine;

/// <summary>The languages that the game speaks; numbers and names stand in content paths, addresses and messages.</summary>
public enum DeviceLanguage
{
    English = 10,
    Korean = 23,
    ChineseSimplified = 40,
    ChineseTraditional = 41,
}
