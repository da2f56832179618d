namespace Game;

/// <summary>Somebody whom this client plays, and when he may get up again.</summary>
public readonly record struct PVPHonorBotReviver(DateTime reviveTime, Player player);
