namespace Game;

/// <summary>Makes one anchor count more or less than it would by itself.</summary>
public readonly record struct QXAnchorWeight(int anchorNameHash, float weight);
