namespace Game;

/// <summary>Cheers the guardians of a race on.</summary>
public partial class GuardianEncouragement : Component;
