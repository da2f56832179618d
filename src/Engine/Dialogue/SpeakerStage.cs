namespace Engine.Dialogue;

/// <summary>The speakers below its object, of whom the one who speaks stands out.</summary>
public sealed partial class SpeakerStage : Component
{
    public bool DimsOthers { get; set; } = true;

    public Speaker? Speaking { get; private set; }

    public void LetSpeak(Speaker? speaker)
    {
        Speaking = speaker;
        if (!DimsOthers) return;
        foreach (var other in Owner.GetComponentsInChildren<Speaker>()) other.Dimmed = speaker != null && other != speaker;
    }
}
