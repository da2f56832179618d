namespace Engine;

/// <summary>An asset whose parts load by path too: "UI_New/Atlas/AT_Common:Panel".</summary>
internal interface IAssetParts
{
    object? Find(string name);
}
