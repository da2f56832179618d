using MultiGame;

namespace Game;

/// <summary>What a body is made from.</summary>
public sealed class ActorObjectInfo : IObjectInfo
{
    public eObjectType _objectType;

    /// <summary>The row of <see cref="TBL.PathInfoTable.CharacterPath"/>.</summary>
    public int _resourceID;

    /// <summary>The animation controller's key, or empty for the one that the row names.</summary>
    public string _controllerPath;

    /// <summary>The model comes from the pool and goes back to it.</summary>
    public bool _isCache;

    public eObjectLayer _layer;

    /// <summary>What the body wears; none for one without parts.</summary>
    public CharacterAppearanceInfo? _appearInfo;

    public bool _useOptimize;

    /// <summary>Dresses over frames instead of at once.</summary>
    public bool _partsLoadAsync;

    /// <param name="networkSceneID">Of the character; the body itself has none.</param>
    public ActorObjectInfo(
        int networkSceneID, eObjectType objectType, eObjectLayer layer, int resourceID, string? controllerPath, CharacterAppearanceInfo? appearInfo,
        bool isCache, bool useOptimize, bool partsLoadAsync)
    {
        _ = networkSceneID;
        (_objectType, _layer, _resourceID, _controllerPath) = (objectType, layer, resourceID, controllerPath ?? "");
        (_appearInfo, _isCache, _useOptimize, _partsLoadAsync) = (appearInfo, isCache, useOptimize, partsLoadAsync);
    }

    /// <summary>Bodies are not known to the servers; their characters are.</summary>
    public int GetNetworkSceneID() => -1;

    public eObjectType GetObjectType() => _objectType;

    public int GetTblID() => _resourceID;

    public string GetControllerPath() => _controllerPath;
}
