namespace Game;

/// <summary>Which equipment is looked for, both ends included.</summary>
internal readonly record struct TradeBounds(byte MinSockets, byte MaxSockets, byte MinEnchant, byte MaxEnchant, byte MinOptions, byte MaxOptions);
