namespace Game;

/// <summary>Which result a display of the guardians' page opens.</summary>
public enum GuardianResultType
{
    None = 0,
    Growth = 1,
    Enchant = 2,
    Compose = 3,
    Awaken = 4,
}
