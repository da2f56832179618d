using TBL.ItemTable;

namespace Game;

/// <summary>Something that can be traded: an item or a guardian, at which price it is to be had, and how often.</summary>
/// <param name="LowCost">Of a stack, for one piece.</param>
internal readonly record struct TradeKind(Item? Item, TBL.Guardian.Guardian? Guardian, float LowCost, int Count);
