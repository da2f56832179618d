namespace Service;

/// <summary>Somebody who was sent into a match: whether he is there, and what he has done.</summary>
internal sealed class Participant(FieldSession session)
{
    public FieldSession Session => session;

    public Player Player => session.Player;

    /// <summary>Kept for the match: his player may have left the character.</summary>
    public Character Character { get; } = session.Player.Character;

    /// <summary>He has loaded the channel.</summary>
    public bool HasCome { get; set; }

    /// <summary>His client asks to begin.</summary>
    public bool IsReady { get; set; }

    public bool HasLeft { get; set; }

    public bool IsPresent => HasCome && !HasLeft;

    public int Damage { get; set; }

    /// <summary>How often he helped a companion up.</summary>
    public int Helps { get; set; }

    public short LevelAtStart { get; } = session.Player.Character.Tables.character.level;
}
