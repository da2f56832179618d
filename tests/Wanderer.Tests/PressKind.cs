namespace Game.Tests.Wandering;

/// <summary>What can be done.</summary>
internal enum PressKind
{
    /// <summary>Clicks something by its name.</summary>
    Click,

    /// <summary>Twice, as quickly as one can.</summary>
    Twice,

    /// <summary>Pulls something by its name to the other side of the screen.</summary>
    Drag,

    /// <summary>Presses a key.</summary>
    Key,

    /// <summary>Keeps a key down for a second.</summary>
    Hold,

    /// <summary>Writes a word, wherever that goes.</summary>
    Type,

    /// <summary>Turns the wheel over something by its name.</summary>
    Wheel,

    /// <summary>Looks into the shop from an open page, and comes back.</summary>
    Shop,

    /// <summary>Something happens meanwhile: the name of one of the <see cref="Happenings"/>.</summary>
    Meanwhile,
}
