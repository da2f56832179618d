using Engine.UI;

namespace Game;

/// <summary>Sounds when its object is pressed, or once when it appears. The sound outlives the screen that it came from.</summary>
public sealed partial class UISound : UIComponent, IPointerDown
{
    public AudioClip? audioClip;

    /// <summary>Sounds in the first frame, and never on presses.</summary>
    public bool IsPlayAwake;

    public void PlaySound()
    {
        if (audioClip == null || GetComponent<Selectable>() is { Interactable: false }) return;
        var sound = new SceneObject($"{Name}'s {audioClip.Name}");
        sound.SurviveLoads();
        sound.AddComponent<UISoundObject>().Play(audioClip);
    }

    /// <summary>For a template to bind to a click.</summary>
    public void OnButtonClicked() => PlaySound();

    public void OnPointerDown(PointerEvent pointer)
    {
        if (!IsPlayAwake) PlaySound();
    }

    protected override void OnStarted()
    {
        if (IsPlayAwake) PlaySound();
    }
}
