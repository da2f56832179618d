using OutGame;

namespace Service;

/// <summary>What a guardian brought back.</summary>
internal sealed record Finds(RewardInfo Usual, RewardInfo Special);
