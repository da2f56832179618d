namespace Game;

/// <summary>What a button stands for, which its colours tell.</summary>
public enum ButtonKind
{
    /// <summary>Gold: what the screen is about. One is enough.</summary>
    Main,

    Secondary,

    /// <summary>Red: what cannot be taken back.</summary>
    Danger,
}
