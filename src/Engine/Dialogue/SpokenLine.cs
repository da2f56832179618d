namespace Engine.Dialogue;

/// <summary>What a <see cref="TypingWriter"/> is to write, and how.</summary>
public sealed record SpokenLine(string Text)
{
    /// <summary>Goes on after the text that stands there.</summary>
    public bool Extends { get; init; }

    /// <summary>Stays until the player taps.</summary>
    public bool WaitsForTap { get; init; } = true;

    public AudioClip? Voice { get; init; }

    /// <summary>Stays until the voice has ended.</summary>
    public bool WaitsForVoice { get; init; }

    /// <summary>Cuts off a voice that still speaks the line before.</summary>
    public bool StopsVoice { get; init; } = true;

    /// <summary>Repeated while the letters appear, unless a voice speaks.</summary>
    public AudioClip? TypingSound { get; init; }
}
