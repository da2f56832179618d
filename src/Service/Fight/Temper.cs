namespace Service;

/// <summary>How a monster minds strangers, and how far it goes. 0 is the usual distance.</summary>
internal readonly record struct Temper(bool IsOffensive, float ActiveRange, float WanderRange, float SearchRange);
