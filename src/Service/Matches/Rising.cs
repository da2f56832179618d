using MultiGame;

namespace Service;

/// <summary>How somebody who has fallen stands up again.</summary>
/// <param name="Place">Null on the spot.</param>
internal readonly record struct Rising(Position? Place, int Price);
