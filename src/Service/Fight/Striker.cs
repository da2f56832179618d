namespace Service;

/// <summary>Hits for somebody else, who answers for it.</summary>
internal sealed record Striker(NetworkSceneId SceneId, StatCalculator Stats);
