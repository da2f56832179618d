namespace Game;

/// <summary>The panel on which a widget stands; later ones cover earlier ones.</summary>
public enum EUILayer
{
    /// <summary>Opened where it stands, below no panel.</summary>
    None = 0,

    /// <summary>The page over a world.</summary>
    HUD = 1,

    /// <summary>Screens that fill the window; only they enter the history.</summary>
    Scene = 2,

    /// <summary>Windows over a screen.</summary>
    Widgets = 3,
    Popup = 4,

    /// <summary>Messages; they outlive the screens below them.</summary>
    Notices = 5,

    /// <summary>The tutorial that leads the player by the hand.</summary>
    Tutorial = 6,
    Max = 7,
}
