namespace Game;

/// <summary>A screen in the history.</summary>
public sealed record UISceneData(UIScene SceneWidget);
